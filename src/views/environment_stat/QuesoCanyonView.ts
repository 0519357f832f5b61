/*
 * Drives the canyon's screen: it reads the location's stats, hands them to the quesoCanyon
 * template and ties taps on the drawn elements to boxes and actions. Each drawing passes through
 * content(), which joins the stats with the armed bait, the owned items and helpers of the base
 * class. The area in `type` decides which cheeses count as right, so the bait card and the warning
 * both depend on it. The pump's upgrade and the tonic's toggle are posted under one quest name,
 * whichever area is open.
 */
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import {
  look,
  type QuesoCanyonLocationStats,
  readQuesoCanyon,
} from "#models/locationStats/queso_canyon";
import { pumpTable, quesoCanyon } from "#templates/views/environment_stat/QuesoCanyonView";
import type { Advice } from "#ui/advice";
import { plainText } from "#utils/markup";
import { STANDARD_CHEESES } from "#vars/standardCheeses";
import { BLAND, QUESOS, QuesoBaseView, WILDFIRE } from "#views/environment_stat/QuesoBaseView";

/**
 * The same string as RIVER but in another role: this one names the quest in posted actions, while
 * RIVER is compared with the area's `type`.
 */
const QUEST = "queso_river";
const RIVER = "queso_river";
const BEST_BAIT = "super_brie_cheese";
const BOSS = "queso_river_boss";

/** The canyon: a river of cheese with a pump, plains full of spice, and a quarry with the pump's material. */
export class QuesoCanyonView extends QuesoBaseView<QuesoCanyonLocationStats> {
  protected override readStats = readQuesoCanyon;
  /**
   * The keys are selectors of elements in the templates. getWarning() sends the class names
   * pickStandard and pickQueso, so a tap on its advice opens the matching list of cheeses; rename
   * them in both places.
   */
  protected override taps = {
    ".pump": () => this.showPump(),
    ".selectButton, .pickStandard": () =>
      this.offerToArm("Arm Cheese", STANDARD_CHEESES, {
        [BEST_BAIT]:
          "Attracts the Sleepy Merchant Mouse who drops Bland Queso and can drop Wild Tonic!",
      }),
    ".pickQueso": () => this.offerToArm("Arm Queso Cheese", QUESOS),
  };
  protected readonly help = [
    "Zever Ozivez",
    "Collect Bland Queso at the Queso River, blend it with spices gathered in the Prickly Plains to make spicier versions, and upgrade your pump by mining Nachore in the Cantera Quarry!",
  ] as const;
  protected readonly magic = "Use Magic Essense";
  protected readonly wildfireUse = "Equip this in the Queso River";

  protected override content() {
    const bait = this.armed("bait");
    const { type, stats, tonic } = this;
    // The card for standard bait exists only at the river. There `armed` stays undefined when the
    // bait on the trap is no standard cheese, while `best` is passed anyway.
    return quesoCanyon({
      type,
      stats,
      look: look(this.stats, this.model),
      tonic,
      warning: this.getWarning(),
      nachore: this.nachore,
      standardBait:
        type === RIVER
          ? {
              armed: bait && STANDARD_CHEESES.includes(bait.type) ? bait : undefined,
              best: this.owned(BEST_BAIT),
            }
          : undefined,
      blends: this.getBlends(),
      wildfire: this.knowsWildfire() ? this.getWildfire() : undefined,
    });
  }

  protected override getTonic() {
    return {
      isOn: this.stats.is_wild_tonic_active,
      quest: QUEST,
      action: "toggle_tonic",
      message: "Toggling Tonic...",
      refusal: "Could not toggle tonic.",
      text: "Activate Wild Tonic to gain a loot boost!",
    };
  }

  private get nachore() {
    return this.owned("nachore_stat_item");
  }

  /**
   * Gives one piece of advice at most, and the cheese comes before the trap: the power type is
   * looked at only once the bait has raised no objection.
   */
  private getWarning(): Advice | undefined {
    const bait = this.armed("bait")?.type ?? "";
    const text = "Mice here don't like this cheese!";
    if (this.type === RIVER) {
      // The areas want opposite baits. At the river a queso is refused and the advice leads to the
      // standard cheeses; elsewhere a standard cheese or the wildfire cheese is refused and the
      // advice leads to the quesos.
      if (QUESOS.includes(bait)) return { text, class_name: "pickStandard" };
    } else if (STANDARD_CHEESES.includes(bait) || bait === WILDFIRE)
      return { text, class_name: "pickQueso" };
    // The wanted power type is looked up by area. An empty or absent entry means that the area
    // asks for none, so no advice is given.
    const wanted = this.stats.environment_power_type[this.type];
    if (!wanted || this.model.getTrap().getPowerType() === wanted) return undefined;
    const power = plainText(globals.objectFactory.getPowerType(wanted)?.get("name"));
    return { text: `Arm a ${power} Trap in this area!`, href: "#/inventory/hint/weapon" };
  }

  /** Whether the player has met the mouse of the wildfire cheese, or found a part of it. */
  private knowsWildfire(): boolean {
    // The mouse's record is needed for its mouse_id below. Without it the answer is false, even if
    // the player owns a part of the cheese.
    const mouse = globals.objectFactory.getMouseByType(BOSS);
    if (!mouse) return false;
    const { root, cheese, stone } = this.getWildfire();
    return (
      [root, cheese, stone].some(({ quantity }) => quantity > 0) ||
      this.model.getUserMouseCollection().get(mouse.get("mouse_id")) !== undefined
    );
  }

  private get isPumpBest(): boolean {
    // The number of entries in pump_costs serves as the highest level: with 5 entries, level 5 is
    // the best and level 4 can still be upgraded.
    const { pump_level, pump_costs } = this.stats;
    return pump_level >= Object.keys(pump_costs).length;
  }

  private canUpgradePump(): boolean {
    // An absent cost becomes infinity, so no amount of nachore reaches it. With a cost of 50, a
    // quantity of 49 gives false and 50 gives true.
    const { next_pump_cost = Number.POSITIVE_INFINITY } = this.stats;
    return !this.isPumpBest && this.nachore.quantity >= next_pump_cost;
  }

  private showPump(): void {
    // At the best level the box has no Upgrade button at all; below it the button is there, but
    // looks disabled until the nachore suffices.
    showBox("Queso Pump", pumpTable(this.stats, this.nachore, this.owned(BLAND)), {
      showCloseButton: true,
      extraButtons: this.isPumpBest
        ? []
        : [
            {
              buttonText: "Upgrade",
              buttonClassName: `upgradeButton medium fluid ${this.canUpgradePump() ? "gold" : "disabled"}`,
              buttonCallback: close => {
                close();
                // The proof is drawn from pump_level, the number that isPumpBest compares too.
                this.postActionQuest("upgrade_pump", QUEST, {
                  message: "Upgrading...",
                  refusal: "Queso Pump",
                  refusalText: "Cannot upgrade pump.",
                  proof: this.proofBy(({ pump_level }) => pump_level),
                });
              },
            },
          ],
    });
  }
}
