import { closeThen, showBox } from "#core/screen/showBox";
import type { Action } from "#core/server/runAction";
import { globals } from "#globals";
import {
  type BristleWoodsPortal,
  type RiftBristleWoodsLocationStats,
  readRiftBristleWoods,
} from "#models/locationStats/rift_bristle_woods";
import type { OwnedItem } from "#models/ownedItem";
import { isStringCheese } from "#models/places/stringCheeses";
import {
  acolyteChamber,
  towerDoor,
} from "#templates/views/environment_stat/RiftBristleWoodsAcolyte";
import {
  type Brew,
  bristleWoods,
  statusList,
  texts,
} from "#templates/views/environment_stat/RiftBristleWoodsView";
import { ask } from "#ui/ask";
import { showItem } from "#ui/itemBox";
import { type Content, markup } from "#utils/markup";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

const QUEST = "rift_bristle_woods";
const STORE = "#/shops/premium/rift_bristle_woods";
const QUARTZ = "rift_quantum_quartz_stat_item";
const HOURGLASS = "rift_hourglass_stat_item";
const SAND = "rift_hourglass_sand_stat_item";
const SCRAMBLER = "rift_scramble_portals_stat_item";
const KEY = "rift_portal_warmer_stat_item";
const ANCIENT = "ancient_string_cheese";
const RUNIC = "runic_string_cheese";

const explain = (title: Content, text: Content): void =>
  showBox(title, text, { showCloseButton: true });

/** A tower of chambers. A player who has collected a chamber's loot chooses the next one among its doors. */
export class RiftBristleWoodsView extends HeadsUpDisplayView<RiftBristleWoodsLocationStats> {
  protected override readStats = readRiftBristleWoods;
  protected override taps = {
    ".chamberTitle": () =>
      explain(markup(this.stats.chamber_name), markup(this.stats.chamber_description)),
    ".cleaver": () => explain("Chamber Cleaver Mouse", texts.cleaver),
    ".lootBoost": () => showItem(this.owned(QUARTZ), { text: texts.quartz }),
    ".lootBoostButton": () => this.switchBoost(),
    ".portal": ({ dataset }: HTMLElement) =>
      this.choosePortal(this.stats.portals[Number(dataset.index)]),
    ".hourglass": () =>
      this.owned(HOURGLASS).quantity > 0
        ? explain("Time Sand", texts.sand)
        : explain("Ancient Hourglass", texts.hourglass),
    ".scrambleButton": () => this.scramble(),
    ".portalWarmer": () => this.showKey(),
    ".invalidCheese": () => explain("Invalid Cheese", texts.noCheese),
    ".statusStrip": () => explain("Status Effects", statusList(this.stats)),

    ".playerSand": () => explain("Time Sand", texts.playerSand),
    ".obelisk": () => explain("Timesplit Obelisk", texts.obelisk),
    ".acolyteSand": () => explain("Acolyte Sand", texts.acolyteSand),
    ".retreatButton": () =>
      ask("Retreat", texts.retreat, { yes: "Retreat", yesClassName: "red medium fluid" }, () =>
        this.post("retreat", "Retreating..."),
      ),
    ".entrancePortal": () =>
      this.post("enter_portal", "Entering Portal...", { data: { chamber_type: "basic_chamber" } }),
  };

  protected override get spot() {
    return `${this.stats.chamber_type} ${this.stats.chamber_status}`;
  }

  protected override content() {
    const { stats } = this;
    if (stats.chamber_type === "entrance_chamber") return towerDoor;
    const quartz = this.owned(QUARTZ);
    if (stats.chamber_type === "acolyte_chamber")
      return acolyteChamber({ stats, quartz, sand: this.owned(SAND), runic: this.brew(RUNIC) });
    const bait = this.armed("bait");
    return bristleWoods({
      stats,
      quartz,
      hasHourglass: this.owned(HOURGLASS).quantity > 0,
      hourglass: this.owned(HOURGLASS),
      sand: this.owned(SAND),
      scrambler: this.owned(SCRAMBLER),
      key: this.owned(KEY),
      bait: bait && this.isLiked(bait) ? bait : undefined,
      isBasicBait: bait !== undefined && isStringCheese(bait.type),
      brews: [this.brew(ANCIENT), this.brew(RUNIC)],
    });
  }

  private isLiked({ type }: OwnedItem): boolean {
    return (
      isStringCheese(type) ||
      [ANCIENT, RUNIC].includes(type) ||
      globals.objectFactory.getItem(type)?.hasTag("event") === true
    );
  }

  private brew(cheese: string): Brew {
    return { cheese: this.owned(cheese), potion: this.owned(`${cheese}_potion`) };
  }

  private post(action: string, message: string, answers?: Pick<Action, "data" | "bag">): void {
    this.postActionQuest(action, QUEST, { message, ...answers });
  }

  /**
   * Switches the loot boost. In a chamber it can always be switched off; that of the acolyte needs quartz
   * even for that.
   */
  private switchBoost(): void {
    const { loot_boost, progress_remaining, chamber_type } = this.stats;
    const isAcolyteHere = chamber_type === "acolyte_chamber";
    const toggle = () =>
      this.postActionQuest("toggle_loot_boost", QUEST, {
        message: "Toggling Quantum Pocketwatch...",
        proof: this.proofBy(stats => stats.loot_boost),
      });
    if (loot_boost && !isAcolyteHere) toggle();
    else if (this.owned(QUARTZ).quantity <= 0) explain("Loot Boost", texts.noQuartz);
    else if (progress_remaining === 0 && !isAcolyteHere) explain("Loot Boost", texts.noLoot);
    else toggle();
  }

  private choosePortal(portal: BristleWoodsPortal | undefined): void {
    if (!portal) return;
    const { type, status, name, description } = portal;
    if (status === "disabled") explain("Portals Locked", texts.sealed);
    else if (status === "frozen") this.offerToUnfreeze();
    else
      ask(markup(name), texts.travel(name, description), { yes: "Travel" }, () =>
        this.post("enter_portal", "Moving Chambers...", { data: { chamber_type: type } }),
      );
  }

  private offerToUnfreeze(): void {
    const key = this.owned(KEY);
    if (key.id === undefined) return;
    const canUnfreeze = key.quantity > 0;
    showBox("Portal Frozen", texts.frozen, {
      showCloseButton: true,
      extraButtons: [
        {
          buttonText: "Buy",
          buttonClassName: `${canUnfreeze ? "green" : "gold"} medium fluid`,
          buttonHref: STORE,
        },
      ],
      ...this.unfreezeButton(canUnfreeze),
    });
  }

  private unfreezeButton(canUnfreeze: boolean) {
    return {
      buttonText: "Unfreeze",
      buttonClassName: `${canUnfreeze ? "gold" : "disabled"} medium fluid`,
      buttonCallback: closeThen(() =>
        this.post("unfreeze", "Unfreezing Portal...", { bag: { [KEY]: -1 } }),
      ),
    };
  }

  private showKey(): void {
    const key = this.owned(KEY);
    const isFrozen = this.stats.portals.some(({ status }) => status === "frozen");
    showItem(key, {
      extraButtons: isFrozen && key.quantity > 0 ? [this.unfreezeButton(true)] : undefined,
    });
  }

  private scramble(): void {
    if (this.owned(SCRAMBLER).quantity <= 0)
      showBox("Portal Scrambler", texts.noScrambler, {
        showCloseButton: true,
        buttonText: "Buy",
        buttonHref: STORE,
      });
    else if (this.stats.chamber_status !== "open")
      explain("Portal Scrambler", "No portals to scramble.");
    else
      ask("Portal Scrambler", "You are about to scramble the portals ", { yes: "Scramble" }, () =>
        this.post("scramble_portals", "Scrambling Portals...", { bag: { [SCRAMBLER]: -1 } }),
      );
  }
}
