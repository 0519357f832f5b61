/*
 * Feeds the train station's templates and posts the player's work for the train. A player who
 * isn't on a train gets the timetable, one who is gets the journey with the charms of its current
 * phase. Times in the stats are as old as the record, so both branches subtract its age before
 * drawing.
 */
import {
  look,
  readTrainStation,
  type TroubleArea,
  type VurazeduExpressLocationStats,
} from "#models/locationStats/train_station";
import { express, schedule } from "#templates/views/environment_stat/VurazeduExpressView";
import { time } from "#utils/DateUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

/**
 * The type is the key for the player's item, for its count in the minigame and for the comparison
 * with the armed trinket, so it has to match in all three.
 */
interface Charm {
  type: string;
  /** The area where the charm helps. Undefined: everywhere. */
  area?: TroubleArea;
}

/** Charms for each phase of the journey. */
const CHARMS: Record<string, Charm[]> = {
  supplies: [{ type: "book_warmer_trinket" }],
  boarding: [
    { type: "trouble_area_roof_trinket", area: "roof" },
    { type: "trouble_area_door_trinket", area: "door" },
    { type: "trouble_area_rails_trinket", area: "rails" },
  ],
  bridge_jump: [
    { type: "train_coal_trinket" },
    { type: "train_black_powder_trinket" },
    { type: "train_magmatic_crystal_trinket" },
  ],
};

/** A train that all teams load, defend and stoke together. */
export class VurazeduExpressView extends HeadsUpDisplayView<VurazeduExpressLocationStats> {
  protected override readStats = readTrainStation;
  protected override taps = {
    ".loadSupplyButton": () => this.post("loadSupply", "Loading Suppies..."),
    ".mouseRepellentButton": () => this.post("mouseRepellent", "Repelling Mouse..."),
    ".fuelNuggetButton": () => this.post("fuelNuggets", "Stoking..."),
  };

  protected override content() {
    // The age of the record is subtracted on copies, leaving the stats as they came; changing them
    // in place would subtract it again at the next drawing. With a record 30 seconds old, 90
    // seconds left become 60, and a departure in 20 becomes -10, which the timetable shows as
    // "Departing".
    const { train, schedule: departures } = this.stats;
    // The record may have come long ago.
    const elapsed = time() - this.model.localStatsTimestamp;
    if (!train.on_train)
      return schedule(
        look(this.stats),
        departures?.map(each => ({ ...each, starts_in: each.starts_in - elapsed })),
      );
    // The empty object covers a train without a minigame: no trinket is armed then and the counts
    // fall back to 0.
    const { trinket, trinkets, trouble_area } = train.minigame ?? {};
    // The spread comes first so that the minigame's count and armed trinket replace those of the
    // owned item. If trouble_area is "door" in the boarding phase, the door charm is of use and
    // the roof and rails charms aren't; charms without an area are of use throughout. An unknown
    // phase gives an empty list.
    return express(
      look(this.stats),
      { ...train, phase_seconds_remaining: train.phase_seconds_remaining - elapsed },
      (CHARMS[train.current_phase ?? ""] ?? []).map(({ type, area }) => ({
        ...this.owned(type),
        quantity: trinkets?.[type] ?? 0,
        isArmed: type === trinket,
        area,
        isOfUse: !area || area === trouble_area,
      })),
    );
  }

  /**
   * Sends no extra data and handles no reply of its own; the three buttons differ in action and
   * message alone.
   */
  private post(action: string, message: string): void {
    this.postActionQuest(action, "train_station", { message });
  }
}
