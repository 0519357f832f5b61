import { globals } from "#globals";
import type {
  FloatingIslandsFlightLog,
  FloatingIslandsLocationStats,
} from "#models/locationStats/floating_islands";
import { GOLD } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { lootSummary } from "#templates/views/environment_stat/MessageFloatingIslandsLootSummaryView";
import { rewardsOf } from "#ui/rewards";
import { View } from "#ui/View";
import { readRecord } from "#utils/ObjectUtil";
import { guess } from "#utils/read";

/** The loot of the last expedition. */
export class MessageFloatingIslandsLootSummaryView extends View {
  protected override taps = {
    ".continueButton": () => {
      this.close();
    },
  };

  constructor(
    private readonly options: { model: UserModel; flight_log: FloatingIslandsFlightLog },
  ) {
    super("flightLog");
  }

  protected override content() {
    const { model, flight_log } = this.options;
    const log = readRecord(flight_log);
    const { airship } = model.read("location_stats", guess<FloatingIslandsLocationStats>());
    return lootSummary({
      log,
      airship,
      enemy: log.enemy_type
        ? globals.objectFactory.getMouse(log.enemy_type)?.attributes
        : undefined,
      gains: rewardsOf([
        [GOLD, Number(log.gold ?? 0)],
        ["point_stat_item", Number(log.points ?? 0)],
        ...Object.entries(log.loot ?? {}),
      ]),
    });
  }

  /** The list moves a little, to show that there is more below. */
  protected override onDOM(): void {
    if (matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    const scrollTo = (top: number) => () =>
      this.element.querySelector(".gains")?.scrollTo({ top, behavior: "smooth" });
    this.later(250, scrollTo(30));
    this.later(600, scrollTo(0));
  }
}
