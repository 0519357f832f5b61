/*
 * Gathers what the iceberg's template needs and runs the two actions of the place, drilling and
 * retreating. `content` joins the record with the player's items and with two tables, one of
 * chests and one of drills. Both actions ask the player first and post only from the callback of
 * the question. For drilling, `drill` checks the drill's limit and the stock before it asks, using
 * the same limit that `content` shows.
 */
import { showBox } from "#core/screen/showBox";
import {
  getPhaseName,
  type IcebergLocationStats,
  isAtGeneral,
  look,
  readIceberg,
} from "#models/locationStats/iceberg";
import {
  drillQuestion,
  iceberg,
  retreatQuestion,
} from "#templates/views/environment_stat/IcebergView";
import { ask } from "#ui/ask";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const CHARGE = "drill_charge_stat_item";
/**
 * Serves two cases: the stock is already empty at the tap, or the server refuses the charge.
 */
const NO_CHARGE = "Check that you have some Drill Charges in your inventory, then try again.";

/** Chests for players who reach the bottom within a number of hunts. */
const CHESTS: [type: string, deadline: number][] = [
  ["iceberg_supply_chest_convertible", 425],
  ["iceberg_strongbox_convertible", 350],
  ["iceberg_treasure_chest_convertible", 275],
];

/** Drills with the number of charges that each bears in one run, the best first. */
const DRILLS: [type: string, charges: number][] = [
  ["iceberg_drill_level_four_stat_item", 8],
  ["iceberg_drill_level_three_stat_item", 7],
  ["iceberg_drill_level_two_stat_item", 6],
  ["iceberg_drill_level_one_stat_item", 5],
];

/** An iceberg through which the player hunts down to its bottom, past several generals. */
export class IcebergView extends HeadsUpDisplayView<IcebergLocationStats> {
  /**
   * `stats` passes the raw record through this reader, so the code below works with the read form.
   */
  protected override readStats = readIceberg;
  protected override taps = {
    ".drillButton": this.drill,
    ".retreatButton": () =>
      ask(...retreatQuestion, () =>
        this.postActionQuest("retreat", "iceberg", {
          message: "Preparing...",
          // Retreating has its own messages for both outcomes, since a refusal here has nothing to
          // do with charges.
          success: () =>
            showBox(
              "Retreated",
              "You have reset your Iceberg progress. You are now in the Slushy Shoreline.",
            ),
          refused: () =>
            showBox("You cannot retreat yet", "The forces of the Invasion are too numerous!"),
        }),
      ),
  };

  protected override content() {
    const { user_progress: depth, in_bonus_zone, turns_taken } = this.stats;
    // The hunts left are derived, not sent: with 10 turns allowed and 3 taken, the template gets
    // 7.
    const { max_turns, drill_charges_used } = this.stats;
    return iceberg({
      look: look(this.stats),
      depth,
      isBonusZone: in_bonus_zone,
      phase: getPhaseName(depth, in_bonus_zone),
      isAtGeneral: isAtGeneral(depth),
      hunts: turns_taken,
      huntsLeft: max_turns - turns_taken,
      charges: this.owned(CHARGE),
      chargesUsed: drill_charges_used,
      chargesBorne: this.getMaxDrillCharges(),
      laser: this.owned("steam_laser_mk_i_weapon"),
      firstDrill: this.owned("iceberg_drill_level_one_stat_item"),
      charms: [this.owned("sticky_trinket"), this.owned("wax_trinket")],
      chests: CHESTS.map(([type, deadline]) => ({ ...this.owned(type), deadline })),
    });
  }

  private getMaxDrillCharges(): number {
    // `find` stops at the first drill owned, so the order of `DRILLS` decides. A player with the
    // drills of level one and level three gets 7, not 5. Without a drill the result is 0, which
    // makes the template draw the shop instead.
    return DRILLS.find(([type]) => this.owned(type).quantity > 0)?.[1] ?? 0;
  }

  private drill(): void {
    // A level two drill bears 6 charges; after 4 of them, 2 are left. The stock is a separate
    // limit, read on the next line.
    const heatLeft = this.getMaxDrillCharges() - this.stats.drill_charges_used;
    const charges = this.owned(CHARGE).quantity;
    // The heat is tested before the stock, so a player who has reached both limits reads that the
    // drill is overheated rather than to look for more charges.
    if (heatLeft <= 0)
      showBox(
        "Overheated",
        "Yowch, that's hot! You won't be able to use another Drill Charge in this Iceberg run...",
      );
    else if (charges === 0) showBox("Hmm.", NO_CHARGE);
    else
      ask("Drill", drillQuestion(charges, heatLeft), { yes: "Drill Down!" }, () =>
        this.postActionQuest("usecharge", "iceberg", {
          message: "Preparing charge...",
          proof: this.proofBy(({ drill_charges_used }) => drill_charges_used),
          success: () => showBox("Success!", "You've drilled down 20 feet!"),
          // The server may still refuse after the checks above have passed; the player then gets
          // the same advice as with an empty stock.
          refused: () => showBox("Hmm.", NO_CHARGE),
        }),
      );
  }
}
