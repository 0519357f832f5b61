/*
 * Gathers what the loot popup shows, from a flight log passed in and the airship in the current
 * stats. After it appears, the list of gains is scrolled briefly by two timers.
 */
import { globals } from "#globals";
import {
  type FloatingIslandsFlightLog,
  readFloatingIslands,
} from "#models/locationStats/floating_islands";
import { GOLD } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { lootSummary } from "#templates/views/environment_stat/MessageFloatingIslandsLootSummaryView";
import { rewardsOf } from "#ui/rewards";
import { View } from "#ui/View";

/** The loot of the last expedition. */
export class MessageFloatingIslandsLootSummaryView extends View {
  protected override taps = {
    ".continueButton": () => this.close(),
  };

  constructor(
    private readonly options: { model: UserModel; flight_log: FloatingIslandsFlightLog },
  ) {
    super("flightLog");
  }

  /**
   * The airship is the present one, since the log is not asked for it. Without an enemy type no
   * mouse is looked up, and the template shows that none was detected. Gold and points come before
   * the loot.
   */
  protected override content() {
    const { model, flight_log: log } = this.options;
    const { airship } = model.read("location_stats", readFloatingIslands);
    return lootSummary({
      log,
      airship,
      enemy: log.enemy_type
        ? globals.objectFactory.getMouse(log.enemy_type)?.attributes
        : undefined,
      gains: rewardsOf([
        [GOLD, log.gold],
        ["point_stat_item", log.points],
        ...Object.entries(log.loot),
      ]),
    });
  }

  /** The list moves a little, to show that there is more below. */
  protected override onDOM(): void {
    // Players who ask for little motion get no scrolling at all.
    if (matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    // Returns a function, so the list is searched for when the timer fires rather than when it is
    // set.
    const scrollTo = (top: number) => () =>
      this.element.querySelector(".gains")?.scrollTo({ top, behavior: "smooth" });
    // Scrolls down 30 pixels after 250 milliseconds and is sent back to the top at 600, both
    // counted from the same moment.
    this.later(250, scrollTo(30));
    this.later(600, scrollTo(0));
  }
}
