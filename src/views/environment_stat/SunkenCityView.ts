/*
 * Turns the player's stats and items into the object that the city's template draws, and answers
 * taps on it. Whether the player is diving decides nearly everything: the items listed, the
 * warnings, the sounds and what the main button asks. Diving and surfacing both go through a
 * question first and then through one shared request. The only state kept here is the index of the
 * zone whose chart is shown.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { readSunkenCity, type SunkenCityLocationStats } from "#models/locationStats/sunken_city";
import { sunkenCity, tips } from "#templates/views/environment_stat/SunkenCityView";
import { ask } from "#ui/ask";
import { markup } from "#utils/markup";
import { HeadsUpDisplayView, type Tip } from "#views/environment_stat/HeadsUpDisplayView";

const QUEST = "sunken_city";
const OXYGEN = "oxygen_stat_item";
const FISHY_FROMAGE = "fishy_fromage_cheese";
/**
 * The cards appear in this order. Fishy Fromage is left out because it is of no use under water;
 * super_brie_cheese is in both lists.
 */
const DIVING_ITEMS = ["anchor_trinket", "water_jet_trinket", "super_brie_cheese"];
const SURFACED_ITEMS = [FISHY_FROMAGE, "super_brie_cheese", "gouda_cheese"];
const LOOT = ["mouse_scale_crafting_item", "barnacle_crafting_item", "damaged_coral_crafting_item"];

/**
 * Item type → the address of its shop. It serves both the Buy button on a card and the button in a
 * tip; a type without an entry gets neither.
 */
const SHOPS: Record<string, string> = {
  [FISHY_FROMAGE]: "#/shops/premium/sunken_city",
  super_brie_cheese: "#/shops/premium/sunken_city",
  gouda_cheese: "#/shops/bait",
};

/** Sounds in words, for a tap on the submarine's window or on the instruments at the docks. */
const SQUISH =
  "blub|blurp|blop|drip|glub|gurgle|hey, don't tap on the glass|squish|squelch|splash".split("|");
const TINK =
  "beep..beep..|clink|clonk|creak|ding|drip|fzzt|ping|plink|plonk|the lights flash on and off|tink|tinkle|vrmmmmm|whiiiz|zzz...huh?".split(
    "|",
  );

/** A city under water. At its docks the player collects oxygen, and with that they dive. */
export class SunkenCityView extends HeadsUpDisplayView<SunkenCityLocationStats> {
  protected override readStats = readSunkenCity;
  /** The zone whose chart is shown. */
  private currentNavZoneIndex = 0;

  protected override taps = {
    ".chart": () => this.knock(),
    ".zone": ({ dataset }: HTMLElement) => {
      // The dataset holds text, while the template compares the index with ===, so without Number
      // no zone would be marked as shown.
      this.currentNavZoneIndex = Number(dataset.index);
      // The parent's render is called on purpose: this class's own one sets the index back to 0,
      // and the zone just chosen would be lost.
      super.render();
      // On a low phone the zone may be above the visible part.
      this.element
        .querySelector(".chart")
        ?.scrollIntoView({ block: "nearest", behavior: "smooth" });
    },
    ".diveControl": () => (this.stats.is_diving ? this.askToSurface() : this.askToDive()),
  };

  protected override get spot() {
    return this.stats.is_diving;
  }

  /** Draws the city, and shows the zone where the player is. */
  override render(): this {
    // Zone 0 is where the player is. After a move the zones may have shifted, so an index chosen
    // earlier could point to a different zone.
    this.currentNavZoneIndex = 0;
    return super.render();
  }

  protected override content() {
    const { is_diving: isDiving, distance_traveled, record, zones } = this.stats;
    const trap = this.model.getTrap();
    return sunkenCity({
      isDiving,
      distance: distance_traveled,
      record,
      zones,
      shownZone: this.currentNavZoneIndex,
      oxygen: this.owned(OXYGEN),
      items: (isDiving ? DIVING_ITEMS : SURFACED_ITEMS).map(type => ({
        ...this.owned(type),
        shop: SHOPS[type],
      })),
      loot: LOOT.map(this.owned),
      sandDollars: this.owned("sand_dollar_stat_item"),
      needsHydro: isDiving && trap.getPowerType() !== "hdr",
      baitWarning: isDiving ? warnOfBait(trap.getBait()?.get("type")) : undefined,
    });
  }

  /**
   * The general tip belongs to no item, so its title is given here instead of being read from an
   * owned item. Of the types with a tip, only Fishy Fromage has a shop and so gets the button; the
   * charms and the oxygen get none.
   */
  protected override getTip(type: string): Tip {
    const shop = SHOPS[type];
    return {
      title: markup(type === "general" ? "Welcome to the Sunken City" : this.owned(type).name),
      message: markup(tips[type]),
      button: shop ? { buttonText: "Stock up!", buttonHref: shop } : undefined,
    };
  }

  private knock(): void {
    const words = this.stats.is_diving ? SQUISH : TINK;
    // Math.random stays below 1, so the index is at most the length minus 1 and a word is always
    // found.
    const word = words[Math.floor(Math.random() * words.length)];
    showBox("", `(${word})`, { showCloseButton: true, buttonText: undefined });
  }

  private askToDive(): void {
    // The request is made only in the callback handed to the question, not when the button is
    // tapped. The number of canisters is plain text here and doesn't follow the template's
    // constant.
    ask(
      "Dive to the depths",
      html`Are you sure you want to take the plunge?
        <b class="red">This will use up 10 Oxygen Canisters.</b>`,
      { yes: "Dive", yesClassName: "green medium fluid", no: "Cancel" },
      () => this.travel("dive", "Diving...", "The adventure begins!", "You dive under the water."),
    );
  }

  private askToSurface(): void {
    ask(
      "Return to city",
      html`Are you sure you want to end your dive and return to the city?
        <b>Your distance traveled will be reset.</b>`,
      { yes: "Return", yesClassName: "red medium fluid", no: "Cancel" },
      () => this.travel("surface", "Surfacing...", "Whew!", "Welcome back to the city."),
    );
  }

  /**
   * The common way for both directions: the action name tells them apart, and title and words are
   * for the box shown on success.
   */
  private travel(action: string, message: string, title: string, words: string): void {
    this.postActionQuest(action, QUEST, {
      message,
      proof: this.proofBy(({ is_diving }) => is_diving),
      success: () => showBox(title, words),
    });
  }
}

/** Tells what is wrong with the armed bait while the player dives. */
function warnOfBait(type: string | undefined): string | undefined {
  // A missing or empty type means no bait, and is tested first so that it gets its own text. Any
  // bait but Fishy Fromage gives undefined, and the template then draws no warning.
  if (!type) return "You do not have any bait armed.";
  return type === FISHY_FROMAGE
    ? "It's too damp to hunt with Fishy Fromage while diving!"
    : undefined;
}
