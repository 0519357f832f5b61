/*
 * Works out what the Whisker Woods template shows and marks the tribes whose rage has just risen.
 * content() combines the rage levels with the armed bait and charm to decide which mice come, and
 * findFault() picks a warning from the same facts. showNews() compares the new levels with the
 * last known ones and stores the result in risen, which content() reads at the next drawing. A
 * timer later empties risen and draws once more.
 */
import { globals } from "#globals";
import {
  look,
  type RiftWhiskerWoodsLocationStats,
  readRiftWhiskerWoods,
} from "#models/locationStats/rift_whisker_woods";
import { isStringCheese, MAGICAL_STRING } from "#models/places/stringCheeses";
import {
  BLACK_WIDOW,
  CALMING_CHARM,
  GOLDLEAF,
  RAGE_AREAS,
  RAGE_HALF,
  RAGE_MAX,
  type RageArea,
  TRIBES,
  WIDOW_CHEESE,
} from "#models/places/whiskerWoods";
import {
  type Column,
  riftWhiskerWoods,
  tipOf,
} from "#templates/views/environment_stat/RiftWhiskerWoodsView";
import type { Advice } from "#ui/advice";
import { plainText } from "#utils/markup";
import { HeadsUpDisplayView, type Tip } from "#views/environment_stat/HeadsUpDisplayView";

const RIFT = "rift";
/**
 * How long the risen columns stay marked, as handed to later().
 */
const PULSE = 2000;

/** A wood of three tribes: each catch angers one of them, until its boss comes. */
export class RiftWhiskerWoodsView extends HeadsUpDisplayView<RiftWhiskerWoodsLocationStats> {
  protected override readStats = readRiftWhiskerWoods;
  /** The rage levels that the player has last seen. */
  private known = this.stats.rage_levels;
  /**
   * Filled by showNews() and read by content(); empty except during a pulse.
   */
  private risen: RageArea[] = [];
  /**
   * Does nothing until a first pulse has begun, so showNews() can call it without a check.
   */
  private endPulse = () => {};

  protected override content() {
    const trap = this.model.getTrap();
    const bait = this.armed("bait");
    const charm = this.armed("trinket");
    const isAllHigh = RAGE_AREAS.every(area => this.rageOf(area) >= RAGE_HALF);
    // The widow needs both her cheese and all meters at half or more. When she is lured, every
    // tribe is suppressed, whatever its own rage.
    const isWidowLured = isAllHigh && bait?.type === WIDOW_CHEESE;
    // The calming charm alone suppresses a tribe only at full rage; below that its mice still
    // come.
    const isCalm = charm?.type === CALMING_CHARM;
    return riftWhiskerWoods({
      look: look(this.stats),
      columns: RAGE_AREAS.map((area): Column => {
        const rage = this.rageOf(area);
        // The first tier serves below half, the second from half upwards. At full rage the second
        // is still passed on, but the column then shows its top section instead.
        const { tiers, special, boss } = TRIBES[area];
        const { objectFactory } = globals;
        return {
          area,
          rage,
          mice: tiers[rage < RAGE_HALF ? 0 : 1].map(type => objectFactory.getMouseByType(type)),
          special: objectFactory.getMouseByType(special),
          isSpecialLured: charm?.type === TRIBES[area].charm,
          boss: objectFactory.getMouseByType(boss),
          isBossKnown: this.hasCaught(boss),
          isSuppressed: isWidowLured || (isCalm && rage >= RAGE_MAX),
          hasRisen: this.risen.includes(area),
        };
      }),
      isWidowLured,
      rare: globals.objectFactory.getMouseByType(isWidowLured ? BLACK_WIDOW : GOLDLEAF),
      isRareLured: isWidowLured || bait?.type === MAGICAL_STRING,
      bait,
      charm,
      isPlainString: isStringCheese(bait?.type) && bait?.type !== MAGICAL_STRING,
      warning: this.findFault(bait?.type, trap.getPowerType(), isAllHigh),
    });
  }

  protected override getTip(name: string): Tip | undefined {
    return tipOf(name);
  }

  private rageOf(area: RageArea): number {
    return this.stats.rage_levels[area];
  }

  /**
   * Only the first fault found is returned, so the order matters: unsuitable bait, then widow
   * cheese with too little rage, then the trap's type. A player with several faults sees the next
   * one after mending the first.
   */
  private findFault(
    bait: string | undefined,
    powerType: string | null | undefined,
    isAllHigh: boolean,
  ): Advice | undefined {
    const widowCheese = plainText(this.owned(WIDOW_CHEESE).name);
    if (!isStringCheese(bait) && bait !== WIDOW_CHEESE)
      return {
        text: `You'll need to arm any String Cheese or ${widowCheese} to attract mice here!`,
        href: "#/inventory/hint/bait",
      };
    // One low meter is enough. If the half were 25, levels of 30, 30 and 10 would give this
    // warning.
    if (bait === WIDOW_CHEESE && !isAllHigh)
      return {
        text: `${widowCheese} won't have any affect here until you increase all three rage meters to at least half!`,
      };
    if (powerType !== RIFT)
      return {
        text: "You'll need to arm a Rift type trap if you want any chance of catching mice in this area!",
        button: "Change",
        href: "#/inventory/hint/weapon",
      };
    return undefined;
  }

  /** Lets the columns pulse whose rage has risen. */
  protected override showNews(): void {
    // The old levels must be kept before known is overwritten, or the comparison below would find
    // no rise.
    const before = this.known;
    const now = this.stats.rage_levels;
    this.known = now;
    // Ends an earlier pulse before risen is filled anew, so that its timer can't empty the new
    // list too soon.
    this.endPulse();
    // Only a real increase counts: a meter that was reset or stayed the same doesn't pulse.
    this.risen = RAGE_AREAS.filter(area => now[area] > before[area]);
    this.render();
    // The second drawing takes the pulse class off again, so that a later rise can add it afresh.
    this.endPulse = this.later(PULSE, () => {
      this.risen = [];
      this.render();
    });
  }
}
