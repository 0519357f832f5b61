import { showBox } from "#core/screen/showBox";
import {
  GREEN_MIST,
  look,
  RED_MIST,
  type RiftBurroughsLocationStats,
  readRiftBurroughs,
} from "#models/locationStats/rift_burroughs";
import { isStringCheese } from "#models/places/stringCheeses";
import {
  CANISTER,
  type Lamp,
  riftBurroughs,
  tips,
} from "#templates/views/environment_stat/RiftBurroughsView";
import { HeadsUpDisplayView, type Tip } from "#views/environment_stat/HeadsUpDisplayView";

const RIFT = "rift";
const REGULATOR = "mist_meter_regulator_base";
/** Cheeses that work only in the mist. */
const BREWED = ["terre_ricotta_cheese", "polluted_parmesan_cheese"];
const SUPPLIES = [
  "terre_ricotta_potion",
  "polluted_parmesan_potion",
  "null_gauntlet_stat_item",
  "rift_circuitry_stat_item",
];

/** A burrow with a machine that fills it with mist: the thicker the mist, the stronger are the mice. */
export class RiftBurroughsView extends HeadsUpDisplayView<RiftBurroughsLocationStats> {
  protected override readStats = readRiftBurroughs;
  protected override taps = { ".mistControlButton": () => this.switchMist() };

  protected override content() {
    const { mist_on: isOn } = this.stats;
    const bait = this.armed("bait");
    return riftBurroughs({
      look: look(this.stats, this.model),
      level: this.level,
      isOn,
      lamps: this.getLamps(),
      canister: this.owned(CANISTER),
      bait: this.isRightBait() ? bait : undefined,
      isBaitArmed: bait !== undefined,
      supplies: SUPPLIES.map(this.owned),
    });
  }

  protected override getTip(name: string): Tip | undefined {
    return tips[name];
  }

  private get level(): number {
    return this.stats.mist_level;
  }

  private isRightBait(): boolean {
    const type = this.armed("bait")?.type ?? "";
    return (
      this.model.hasBait() && (isStringCheese(type) || (this.level > 0 && BREWED.includes(type)))
    );
  }

  private getLamps(): Lamp[] {
    const { model, level } = this;
    const isOn = this.stats.mist_on;
    const isRift = model.getTrap().getPowerType() === RIFT;
    return [
      { label: "WEAPON", tip: "hint_weapon", light: isRift ? "green" : "red" },
      { label: "BAIT", tip: "hint_bait", light: this.isRightBait() ? "green" : "red" },
      { label: "CHARM", tip: "hint_trinket", light: model.hasTrinket() ? "green" : "off" },
      { label: "MISTING", tip: "hint_misting", light: isOn ? "green" : "off" },
      { label: "DANGER", tip: "hint_danger", light: level >= RED_MIST ? "red" : "off" },
      ...(this.armed("base")?.type === REGULATOR ? [regulatorLamp(isOn, level)] : []),
    ];
  }

  private switchMist(): void {
    const { mist_on: isOn } = this.stats;
    if (!isOn && this.owned(CANISTER).quantity === 0)
      showBox("Oops!", "You need at least one Mist Canister to start misting.", {
        showCloseButton: true,
        buttonText: undefined,
      });
    else
      this.postActionQuest("toggle", "rift_burroughs", {
        message: isOn ? "Sealing..." : "Unsealing...",
        proof: this.proofBy(({ mist_on }) => mist_on),
      });
  }
}

/** The lamp of the regulator, which keeps the mist in the green zone. */
function regulatorLamp(isOn: boolean, level: number): Lamp {
  const label = "REGULATING";
  if (isOn && level < GREEN_MIST) return { label, tip: "hint_regulator_warning", light: "yellow" };
  if (isOn && level < RED_MIST) return { label, tip: "hint_regulator_on", light: "green" };
  return { label, tip: "hint_regulator_off", light: "off" };
}
