/*
 * Lets the player pick favourite mice from all that they have caught, most catches first. A tap
 * puts the mouse's id into a queue, from which one request at a time goes to the server; the
 * answer is written into the profile's extra_data, and the owner is told through changed. The list
 * is drawn in portions of 100 as the player scrolls, and a search narrows it. Every redraw reads
 * the queue, the favourites and the found mice anew, so these must be updated before render is
 * called.
 */
import { getPlayer } from "#core/player/getPlayer";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { type FavouriteMice, type HunterProfile, readFavouriteMice } from "#models/HunterProfile";
import type { UserMouseModel } from "#models/UserMouseModel";
import { miceCrowns } from "#templates/views/social/MessageMiceCrownsView";
import { fillSearchInput, searchInput } from "#ui/searchBar";
import { View } from "#ui/View";
import { whenNear } from "#ui/whenNear";
import { markup, plainText } from "#utils/markup";
import { matchesSearchTerm } from "#utils/SearchUtil";
import { HiddenEggView } from "#views/HiddenEggView";

interface Options {
  model: HunterProfile;
  /** Runs when the profile has other favourites. */
  changed: () => void;
}

const ROWS_AT_ONCE = 100;
/** Milliseconds after the last key until the search begins. */
const PAUSE = 200;
const CENTURY_EGG = {
  type: "century_egg_convertible",
  story: markup(
    "<i>The Century Egg is unlocked by earning at least 100 Silver Crowns for mice!</i>",
  ),
};

/** The choice of the mice that the player's profile shows, from all that they have caught. */
export class MessageMiceCrownsView extends View {
  protected override taps = {
    "[data-mouse]": ({ dataset }: HTMLElement) => this.toggle(Number(dataset.mouse)),
    ".clearBtn": () => {
      fillSearchInput(this.element, "");
      this.search();
    },
    ".okButton": () => this.close(),
  };
  protected override inputs = {
    ".searchTermInput": () => {
      // Each key cancels the wait begun by the one before, so a quickly typed word causes one
      // search instead of one for each letter.
      this.endPause();
      this.endPause = this.later(PAUSE, () => this.search());
    },
  };

  private readonly caught: readonly UserMouseModel[];
  /**
   * The mice that match the search, in the order of caught. Without a search term it is caught
   * itself.
   */
  private found: readonly UserMouseModel[];
  /**
   * How many of the found mice may be drawn. It can exceed their number, since slice stops at the
   * end of the list.
   */
  private numDrawn = ROWS_AT_ONCE;
  /** Ids of mice whose change hasn't been answered yet. The requests go out one after the other. */
  private readonly changing: number[] = [];
  private endPause = () => {};
  private endWaiting = () => {};
  private readonly egg = this.addChild(new HiddenEggView({ model: getPlayer(), ...CENTURY_EGG }));

  constructor(private readonly options: Options) {
    super("messageMiceCrownsView");
    // The filter makes a new array, so reverse and sort leave the collection's own order alone.
    // The sort is stable: mice with equal catches stay in reversed collection order.
    this.caught = getPlayer()
      .getUserMouseCollection()
      .models.filter(mouse => mouse.getNumCatches() > 0)
      .reverse()
      .sort((a, b) => b.getNumCatches() - a.getNumCatches());
    this.found = this.caught;
  }

  protected override content() {
    const { max_num_favorite_crowns: length, favorite_mice_data: favourites } =
      this.options.model.extra_data;
    // Favourites are stored by type, while the queue and the taps use ids.
    const types = new Set(favourites.map(({ type }) => type));
    const { objectFactory } = globals;
    return miceCrowns({
      slots: Array.from({ length }, (_, index) => {
        const mouse = objectFactory.getMouseByType(favourites[index]?.type ?? "");
        // A lookup without a result leaves the slot undefined, and the template draws it as empty.
        return mouse && { ...mouse.attributes, isChanging: this.isChanging(mouse.get("mouse_id")) };
      }),
      egg: this.egg.render().element,
      rows: this.found.slice(0, this.numDrawn).flatMap(caught => {
        const mouse = objectFactory.getMouse(caught.get("mouse_id"))?.attributes;
        // A caught mouse without a general record gets no row, so fewer rows than numDrawn may
        // appear.
        if (!mouse) return [];
        return {
          ...mouse,
          catches: caught.getNumCatches(),
          badge: caught.getBadgeType(),
          isFavourite: types.has(mouse.type ?? ""),
          isChanging: this.isChanging(mouse.mouse_id),
        };
      }),
    });
  }

  protected override onDOM(): void {
    this.drawMoreInTime();
  }

  protected override onClose(): void {
    this.endWaiting();
  }

  private isChanging(mouseId: number | undefined): boolean {
    return mouseId !== undefined && this.changing.includes(mouseId);
  }

  private toggle(mouseId: number): void {
    // A mouse that still waits for its answer ignores further taps.
    if (this.isChanging(mouseId)) return;
    this.changing.push(mouseId);
    this.render();
    // Only the first entry starts the loop. If mouse 5 is tapped and then mouse 8, the queue grows
    // from [5] to [5, 8], and the loop already running takes 8 after 5.
    if (this.changing.length === 1) this.sendChanges();
  }

  /** Sends the changes, also those that are left when the popup closes. */
  private async sendChanges(): Promise<void> {
    for (;;) {
      const [mouse_id] = this.changing;
      if (mouse_id === undefined) return;
      // The id stays at the head of the queue during the request. Were it removed sooner, the
      // mouse would stop looking busy, and a tap on an emptied queue would start a second loop
      // beside this one.
      await this.change(mouse_id);
      this.changing.shift();
      this.render();
    }
  }

  private change(mouse_id: number): Promise<boolean> {
    const { extra_data } = this.options.model;
    const type = globals.objectFactory.getMouse(mouse_id)?.get("type");
    const isFavourite = ({ favorite_mice_data: favourites = [] }: FavouriteMice) =>
      favourites.some(favourite => favourite.type === type);
    // Read when the request goes out and kept, because take replaces the list in extra_data. It
    // decides the direction of the change and is what the proof compares with.
    const wasFavourite = isFavourite(extra_data);
    const take = ({ favorite_mice_data }: FavouriteMice) => {
      // A reply without a list leaves the present favourites as they are.
      if (!favorite_mice_data) return;
      extra_data.favorite_mice_data = favorite_mice_data;
      // Both fields describe the same favourites and must change together.
      extra_data.favorite_mice_types = favorite_mice_data.map(mouse => mouse.type);
      this.options.changed();
    };
    let found: FavouriteMice | undefined;
    return runAction("action/mousefavorite", {
      read: readFavouriteMice,
      data: { mouse_id, action: wasFavourite ? "unfavorite" : "favorite" },
      refusal: "Favourite Mice",
      isOnTop: true,
      success: take,
      withoutReply: () => found && take(found),
      // Reads the profile again and takes the change as done if the mouse's state has flipped. The
      // profile is kept in found, so that withoutReply can use it.
      proof: async () => {
        const sn_user_id = getPlayer().get("sn_user_id");
        found = await lookUp("get/profile", readFavouriteMice, { sn_user_id });
        return found && isFavourite(found) !== wasFavourite;
      },
    });
  }

  /** Searches the list. All that match are drawn at once. */
  private search(): void {
    const term = searchInput(this.element)?.value.toLowerCase() ?? "";
    this.found = term
      ? this.caught.filter(mouse => matchesSearchTerm(nameOf(mouse), term))
      : this.caught;
    this.numDrawn = term ? this.found.length : ROWS_AT_ONCE;
    this.render();
    this.getList()?.scrollTo({ top: 0 });
    this.drawMoreInTime();
  }

  private drawMoreInTime(): void {
    // Ends the earlier watch first, so that there is never more than one.
    this.endWaiting();
    const end = this.element.querySelector<HTMLElement>(".endOfMice");
    if (!end || this.numDrawn >= this.found.length) return;
    // With 250 mice the limit goes from 100 to 200 and then 300, after which no new watch begins.
    const draw = () => {
      this.numDrawn += ROWS_AT_ONCE;
      this.render();
      this.drawMoreInTime();
    };
    this.endWaiting = whenNear(end, draw, this.getList());
  }

  private getList(): HTMLElement | null {
    return this.element.querySelector(".caughtMice");
  }
}

/**
 * In lower case, like the search term with which it is compared.
 */
const nameOf = (caught: UserMouseModel): string =>
  plainText(
    globals.objectFactory.getMouse(caught.get("mouse_id"))?.get("name") ?? "",
  ).toLowerCase();
