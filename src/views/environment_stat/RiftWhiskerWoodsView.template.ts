/*
 * Draws the Whisker Woods display from a Woods object that the caller has already worked out, and
 * supplies the texts of its tips. riftWhiskerWoods stacks the scene, a warning, one column per
 * tribe, the rare mouse, the trap slots and the recipe links; column() opens just the section that
 * fits the tribe's rage. Tappable parts carry a name, such as a mouse type or a trap slot, and
 * tipOf() turns such a name into a tip. Apart from the data passed in, names and recipes are
 * looked up in the global object factory while drawing.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { look } from "#models/locationStats/rift_whisker_woods";
import type { MouseModel } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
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
import woods from "#scenes/rift_whisker_woods";
import { type Advice, advice } from "#ui/advice";
import { drawing } from "#ui/art";
import { mouseTile } from "#ui/mouse";
import { helpLink, suggestion } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { slotRow } from "#ui/slotRow";
import { itemWithName } from "#ui/withName";
import { clamp } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import type { Tip } from "#views/environment_stat/HeadsUpDisplayView";
import "./RiftWhiskerWoodsView.css";

/**
 * What column() needs for one tribe. The rage decides which section is open, and the flags decide
 * which faces in it are in colour.
 */
export interface Column {
  area: RageArea;
  rage: number;
  /** The tribe's mice that come now, without the special one. */
  mice: (MouseModel | undefined)[];
  /**
   * Drawn after the other mice of the open section. It is in colour only if its charm is armed and
   * the tribe isn't suppressed.
   */
  special: MouseModel | undefined;
  /** The charm for the special mouse is armed. */
  isSpecialLured: boolean;
  boss: MouseModel | undefined;
  /** The player has caught the boss before. */
  isBossKnown: boolean;
  /** No mouse of this tribe comes. */
  isSuppressed: boolean;
  /** The last hunt has made the tribe angrier. */
  hasRisen: boolean;
}

interface Woods {
  look: ReturnType<typeof look>;
  columns: readonly Column[];
  /**
   * Takes precedence in rareBox(): when it is true, the widow's text shows whatever isRareLured
   * says.
   */
  isWidowLured: boolean;
  /** The mouse that belongs to all three tribes. */
  rare: MouseModel | undefined;
  isRareLured: boolean;
  bait: OwnedItem | undefined;
  charm: OwnedItem | undefined;
  /** The armed cheese is a string cheese, and not the magical one. */
  isPlainString: boolean;
  warning: Advice | undefined;
}

const PREMIUM = "#/shops/premium/rift_whisker_woods";
/**
 * Used twice: as a key of the cheese recipes and in the link of the Black Widow tip.
 */
const WIDOW_RECIPE = "lactrodectus_lancashire_3_pieces_recipe";
/**
 * Recipe types, each with the label that recipe() shows as its quantity. The order of the keys is
 * the order of the links.
 */
const CHEESE_RECIPES = {
  [WIDOW_RECIPE]: "x3",
  lactrodectus_lancashire_4_pieces_recipe: "x4",
};
const CHARM_RECIPES = {
  cherry_charm_recipe: "",
  gnarled_charm_recipe: "",
  wicked_gnarly_charm_recipe: "",
};

/**
 * The sections depend on the data alone, so drawing again with new data is enough to update the
 * display. The string cheese promotion stands directly under the bait slot that it refers to.
 */
export const riftWhiskerWoods = (data: Woods): TemplateResult => html`
  ${sceneFrame([drawing(woods(data.look)), helpLink])}
  ${advice(data.warning)}
  <h2 class="news">Rage Meters</h2>
  <div class="columns">${data.columns.map(column)}</div>
  ${rareBox(data)}
  <section class="card">
    ${slotRow(data.bait, { slot: "bait", kind: "cheese", tip: "bait", canChoose: true, isLink: true })}
    ${data.isPlainString ? promotion() : nothing}
    ${slotRow(data.charm, { slot: "trinket", kind: "charm", tip: "trinket", canChoose: true, isLink: true })}
  </section>
  <section class="card crafting">
    <h2>Crafting</h2>
    <nav>${Object.entries(CHEESE_RECIPES).map(recipe)}</nav>
    <nav>${Object.entries(CHARM_RECIPES).map(recipe)}</nav>
  </section>`;

/** A tribe with its mice: those that come only with more rage stand higher. */
function column(data: Column): TemplateResult {
  const { area, rage, hasRisen } = data;
  // The top is tested first, since rage at RAGE_MAX would pass the test for the half too. Reaching
  // a limit exactly already counts as the higher level.
  const level = rage >= RAGE_MAX ? 2 : rage >= RAGE_HALF ? 1 : 0;
  const section = (index: number): Content => {
    // Sections other than the current one shrink to a stub: those below count as completed, those
    // above as locked.
    if (index !== level)
      return html`<i class="stub ${index < level ? "completed" : "locked"}"></i>`;
    // Each of the two lower sections has a bar of its own that covers half the scale. If the half
    // were 25, rage 30 would open section 1 with a value of 5, which fills a fifth of its bar.
    if (index < 2) return miceSection(data, rage - index * RAGE_HALF);
    // The top section is reached only at full rage. It shows the boss, or empty places if the
    // tribe is suppressed.
    return data.isSuppressed ? emptySection : bossSection(data);
  };
  // The sections are listed from 2 down to 0, which puts the boss at the top of the column.
  return html`
    <section class="column ${hasRisen ? "pulseOnce" : ""}" aria-label=${ucfirst(area)}>
      <h3>${ucfirst(area)}</h3>
      ${[2, 1, 0].map(section)}
      <b class="ribbon">${rage}/${RAGE_MAX}</b>
    </section>`;
}

/**
 * Gives the filled part as a whole percentage of half the scale. Rounding down keeps the bar short
 * of full until the half is really reached, and the clamp keeps it within 0 and 100.
 */
const rageBar = (value: number): TemplateResult =>
  html`<i class="rage" style="--part: ${clamp(Math.floor((value / RAGE_HALF) * 100), 0, 100)}%"></i>`;

/**
 * Suppression greys every face here, the special mouse included, even if its charm is armed.
 */
const miceSection = (
  { mice, special, isSpecialLured, isSuppressed }: Column,
  value: number,
): TemplateResult => html`
  <div class="section">
    ${rageBar(value)}
    <div class="mice">
      ${mice.map(mouse => face(mouse, !isSuppressed))} ${face(special, !isSuppressed && isSpecialLured)}
    </div>
  </div>`;

/** A mouse, in grey if it doesn't come now. For some of them a tap tells how to attract them. */
const face = (mouse: MouseModel | undefined, isLured: boolean): Content =>
  isLured
    ? mouseTile(mouse)
    : mouseTile(mouse, {
        look: "grey",
        class_name: "tipButton disabled",
        data: { tiptype: mouse?.get("type") ?? "" },
      });

/**
 * Opened only at full rage, hence the full bar. A boss that the player hasn't caught appears as a
 * silhouette, though its name is still there as the link's label.
 */
const bossSection = ({ boss, isBossKnown }: Column): TemplateResult => {
  // If the boss isn't found, the empty object leaves each field undefined and the name becomes an
  // empty string, so drawing goes on.
  const { name = "", group, type, image_large, silhouette_large } = boss?.attributes ?? {};
  return html`
    <div class="section">
      ${rageBar(RAGE_HALF)}
      <a class="boss" href="#/mice/${group}/${type}" aria-label=${plainText(name)}>
        <img src=${(isBossKnown ? image_large : silhouette_large) ?? ""} alt="">
      </a>
    </div>`;
};

/**
 * Built once when the module loads, as nothing in it depends on the tribe. rageBar therefore has
 * to be defined above it. A tap on it asks for the Calming Charm tip.
 */
const emptySection: TemplateResult = html`
  <button type="button" class="section tipButton" data-tiptype=${CALMING_CHARM} aria-label="Nobody comes">
    ${rageBar(0)}
    <span class="mice">${Array.from({ length: 4 }, () => html`<i class="nobody"></i>`)}</span>
  </button>`;

/**
 * The widow is tested first because isRareLured can be true at the same time. The rare mouse may
 * be missing; its tip name is then empty.
 */
function rareBox({ rare, isWidowLured, isRareLured }: Woods): TemplateResult {
  const text = isWidowLured
    ? "Drops Widow's Web. Increasing rage increases attraction rate."
    : isRareLured
      ? "Catching this mouse will increase all three rage meters!"
      : "Arm Magical String Cheese to attract!";
  return html`
    <section class="card rare ${isWidowLured ? "widow" : ""}">
      ${face(rare, isRareLured)}
      <button type="button" class="tipButton" data-tiptype=${rare?.get("type") ?? ""}>
        <b>${markup(rare?.get("name"))}</b> <span>${text}</span>
      </button>
    </section>`;
}

const promotion = (): TemplateResult =>
  suggestion(
    html`Have you tried using <b>Magical String Cheese</b>? The ${mouse(GOLDLEAF)} just loves it!`,
    { text: "Get Some", href: PREMIUM },
  );

/**
 * Receives one entry of a recipe table. A type that the object factory doesn't know leaves no link
 * at all.
 */
const recipe = ([type, count]: [string, string]): Content => {
  const record = globals.objectFactory.getRecipe(type);
  if (!record) return nothing;
  const { name, thumbnail } = record.attributes;
  const href = `#/crafting/recipe/${type}`;
  return itemWithName({ name, thumbnail, quantity: count }, { href });
};

const mouse = (type: string): Content =>
  markup(globals.objectFactory.getMouseByType(type)?.get("name"));
const item = (type: string): Content => markup(globals.objectFactory.getItem(type)?.get("name"));

const stockUp = { buttonText: "Stock Up!", buttonHref: PREMIUM };

/** The tip about a part of the trap, a charm or a mouse. */
export function tipOf(name: string): Tip | undefined {
  // The special mice are found through the TRIBES table before the switch, so they need no cases
  // of their own and a change in that table reaches their tips.
  const area = RAGE_AREAS.find(each => TRIBES[each].special === name);
  if (area) return specialTip(name, TRIBES[area].charm);
  switch (name) {
    case "bait":
      return {
        message: html`The mice in this area are only attracted to <b>String cheese</b>, except for the ${mouse(BLACK_WIDOW)}, who is attracted to <b>${item(WIDOW_CHEESE)}</b> when rage levels are high.`,
        button: stockUp,
      };
    case "trinket": {
      // Takes exactly three names, so it relies on RAGE_AREAS having three areas; their order is
      // the order of the charms in the sentence.
      const [cherry, gnarled, wicked] = RAGE_AREAS.map(each => item(TRIBES[each].charm));
      return {
        message: html`Looking for a certain boss? Arm ${cherry}, ${gnarled}, and ${wicked} charms to target a specific group. <br/><br/>There's also a ${item(CALMING_CHARM)} available, which will prevent your rage from resetting while hunting!`,
      };
    }
    case CALMING_CHARM:
      return {
        title: item(name),
        message: html`Looking to maximize rage?  Arm a ${item(name)}, which will prevents rage from being reset!`,
      };
    case GOLDLEAF:
      return {
        title: mouse(name),
        message: html`Arm Magical String Cheese to attract the rare and valuable ${mouse(name)}!<br/><br/>Catching this mouse will increase all three rage meters and net you some serious loot!`,
        button: stockUp,
      };
    case BLACK_WIDOW:
      return {
        title: mouse(name),
        message: html`Catching her will stun the other mice so much that their rage meters will reset, so you'll have to build them back up again!<br/><br/>The higher your rage meters are, the greater chance you'll have at attracting this mouse.`,
        button: { buttonText: "Craft some!", buttonHref: `#/crafting/recipe/${WIDOW_RECIPE}` },
      };
  }
  // Grey mice send their type here too, and an ordinary one has no tip of its own, so callers must
  // expect undefined.
  return undefined;
}

/**
 * Serves the special mouse of each tribe: only the names of mouse and charm differ.
 */
const specialTip = (type: string, charm: string): Tip => ({
  title: mouse(type),
  message: html`Catching a <b>${mouse(type)}</b> will give you an <b>extra boost</b> in just this rage meter. Interested? Arm a <b>${item(charm)}</b> for a chance at attracting this special mouse!<br/><br/>Out of charms? Follow the <b>Crafting Recipe</b> for this charm to craft yourself some more, or visit the Premium Shoppe to get yourself an extra bundle!`,
  button: { buttonText: "Stock up!", buttonHref: PREMIUM },
});
