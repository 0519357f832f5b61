/*
 * Loads the calendar's state from the server, shows its windows and opens them one by one. The
 * loaded state is never changed afterwards: what happens while the box is up lives in the found
 * gifts and the loading days, and each drawing combines these with the loaded state. A tap marks
 * its day as loading, asks the server, stores the gifts and draws again.
 */
import { askHere } from "#core/screen/currentScreen";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import type { Found } from "#models/OpenedItem";
import { type AdventWindows, readAdventGifts, readAdventWindows } from "#models/Prizes";
import picture from "#scenes/advent_calendar";
import { adventCalendar, type Window } from "#templates/views/MessageAdventCalendarView";
import { rewardsOf } from "#ui/rewards";
import { View } from "#ui/View";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { OPEN_GIFT_SUCCESS } from "#vars/AudioIdentifiers";

const PATH = "get/adventcalendar/me/";
const DECEMBER = 12;

/** Asks for the calendar, and shows it when it is there. */
export async function makeAdventCalendar(): Promise<View | undefined> {
  // Without an answer `stats` is undefined, and so is the result, so the caller has no view to
  // show.
  const stats = await askHere(PATH, { read: readAdventWindows, message: "Checking..." });
  return stats && new MessageAdventCalendarView(stats);
}

/** The advent calendar: one window for each day of December, up to Christmas Eve. */
class MessageAdventCalendarView extends View {
  protected override taps = {
    ".window.openable": ({ dataset }: HTMLElement) => this.open(Number(dataset.day)),
    ".giftPictures": ({ dataset }: HTMLElement) => this.list(Number(dataset.day)),
    ".rewardOkButton": () => this.list(undefined),
    ".earlyOkButton": () => this.close(),
  };
  /** The gifts of the windows that were opened just now, by their days. */
  private readonly found = new Map<number, Found[]>();
  /**
   * A set and not a single day, because other windows can be tapped while one still waits for its
   * answer.
   */
  private readonly loading = new Set<number>();
  /** The window whose gifts are listed. */
  private listed: number | undefined;
  /** The tapped window, if its day hasn't come. */
  private early: number | undefined;

  constructor(private readonly stats: AdventWindows) {
    super("adventCalendar twoColumnBox");
    preloadFX(OPEN_GIFT_SUCCESS, "audio/success_cue.mp3");
  }

  protected override content() {
    const { stats, early } = this;
    // The windows are described first because the "all claimed" flag also depends on them: the
    // loaded flag stays as it was when the last window is opened here. The length is checked as
    // well, since `every` is true for an empty list.
    const windows = stats.gifts.map(({ day, has_claimed }) => this.describe(day, has_claimed));
    return adventCalendar({
      early,
      picture: picture().address,
      hasClaimedAll:
        stats.has_claimed_all_gifts ||
        (windows.length > 0 && windows.every(({ state }) => state === "opened")),
      windows,
      gifts: this.listed === undefined ? [] : rewardsOf(this.found.get(this.listed) ?? []),
    });
  }

  protected override onClose(): void {
    unload(OPEN_GIFT_SUCCESS);
  }

  private describe(day: number, isClaimed: boolean): Window {
    const found = this.found.get(day);
    const isToday = this.isDue(day) && day === this.stats.today;
    // Gifts found just now come first, so a window counts as opened even while its day is still in
    // the loading set. A window claimed earlier has no gifts to list.
    if (found || isClaimed) return { day, isToday, state: "opened", gifts: rewardsOf(found ?? []) };
    if (this.loading.has(day)) return { day, isToday, state: "loading" };
    return { day, isToday, state: this.isDue(day) ? "openable" : "closed" };
  }

  private isDue(day: number): boolean {
    // On December 5 the days 1 to 5 are due and 6 is not; in any other month none is.
    return this.stats.month === DECEMBER && day <= this.stats.today;
  }

  /** Asks the server after a lost answer whether the player has opened a day's door. */
  private async isOpened(day: number): Promise<boolean | undefined> {
    const stats = await lookUp(PATH, readAdventWindows);
    // Stays undefined when the lookup brings nothing, which keeps "unknown" apart from a plain
    // "not opened".
    return stats?.gifts.some(each => each.day === day && each.has_claimed);
  }

  private list(day: number | undefined): void {
    this.listed = day;
    this.render();
  }

  private open(day: number): void {
    if (!this.isDue(day)) {
      this.early = day;
      this.render();
      return;
    }
    // Marked and drawn before the request, so the window is disabled while it waits and can't be
    // tapped twice.
    this.loading.add(day);
    this.render();
    // Shared by the normal answer and the case without a reply, so both end with the same sound
    // and the same stored gifts.
    const keep = (gifts: readonly Found[]) => {
      play(OPEN_GIFT_SUCCESS);
      this.found.set(day, [...gifts]);
    };
    runAction("action/adventcalendar", {
      read: readAdventGifts,
      data: { action: "open", day },
      success: ({ stats }) => keep(Object.entries(stats.gifts)),
      withoutReply: keep,
      refusal: "Oops!",
      isOnTop: true,
      proof: () => this.isOpened(day),
    }).then(() => {
      // With gifts stored the window is now drawn as opened; without them it becomes openable
      // again and the player can retry.
      this.loading.delete(day);
      this.redraw();
    });
  }
}
