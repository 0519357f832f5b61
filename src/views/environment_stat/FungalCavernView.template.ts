/*
 * Draws the cavern as a scene followed by one collapsible card per tier. The view hands over the
 * look of the place and the tiers it has prepared, and each tier runs through the same blocks:
 * title button, cheese row, loot boxes and, where present, the behemoth. No state is kept here:
 * isOpen decides what is unfolded, and the key in data-tier is what a tap on a title sends back to
 * the view.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { look } from "#models/locationStats/fungal_cavern";
import type { MouseModel } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import cavern from "#scenes/fungal_cavern";
import { drawing, picture } from "#ui/art";
import { itemTile } from "#ui/item";
import { mouseTile } from "#ui/mouse";
import { sceneFrame } from "#ui/scene";
import { recipeButton, slotRow } from "#ui/slotRow";
import { itemHref } from "#utils/link";
import { type Content, markup } from "#utils/markup";
import "./FungalCavernView.css";

/** A group of items with their numbers. */
export interface Loot {
  label: string;
  items: readonly OwnedItem[];
}

export interface Tier {
  /** The type of the tier's cheese; empty for all standard cheese. */
  key: string;
  /**
   * The view opens one tier at most, as it compares each key with a single opened value.
   */
  isOpen: boolean;
  powers: readonly Partial<PowerTypeRecord>[];
  /**
   * Undefined in the standard tier while the armed bait is not a standard cheese.
   */
  cheese: OwnedItem | undefined;
  /** Text of a button → the recipe that it opens. */
  recipes: Record<string, string | undefined>;
  /**
   * A group with no items is not drawn, so the view can blank a group and still pass it on.
   */
  loot: readonly Loot[];
  behemoth: { mouse: MouseModel; catches: number } | undefined;
}

/**
 * The type of look follows the model function, so a change of its result shows up here at compile
 * time.
 */
interface Cavern {
  look: ReturnType<typeof look>;
  tiers: readonly Tier[];
}

export const fungalCavern = ({ look, tiers }: Cavern): TemplateResult => html`
  ${sceneFrame([
    drawing(cavern(look)),
    html`<span class="spores num${look.tier}" aria-hidden="true">${Array.from({ length: 7 }, (_, nth) => html`<i style="--nth: ${nth}"></i>`)}</span>`,
    html`<button type="button" class="tipButton helpButton" data-tiptype="help" aria-label="Help"></button>`,
  ])}
  ${tiers.map(tierBlock)}`;

/**
 * The number in the class is the position among the tiers passed in, not a fixed number of the
 * tier: if the view filters out the second, the third becomes num2. A collapsed body stays in the
 * page, and inert keeps it out of reach of taps and focus.
 */
const tierBlock = (tier: Tier, index: number): TemplateResult => html`
  <section class="card tier num${index + 1} ${tier.isOpen ? "selected" : "collapsed"}">
    <button type="button" class="tierTitle leadsOn" data-tier=${tier.key} aria-expanded=${tier.isOpen}>
      <span>${tier.key ? html`Hunting with ${markup(tier.cheese?.name)}` : "Hunting using standard cheese"}</span>
      ${tier.powers.map(({ name, icon }) => picture(icon, name, "medal"))}
    </button>
    <div class="content" ?inert=${!tier.isOpen}>
      <div>
        ${cheeseRow(tier)}
        <div class="loot">${tier.loot.map(lootBox)} ${behemothBox(tier)}</div>
      </div>
    </div>
  </section>`;

/**
 * Only the standard tier lets the player choose a cheese. A recipe that is undefined yields no
 * button, so a tier with just "Craft" shows one.
 */
const cheeseRow = ({ key, cheese, recipes }: Tier): TemplateResult =>
  slotRow(cheese, {
    slot: "bait",
    kind: "standard cheese",
    canChoose: key === "",
    isLink: true,
    buttons: Object.entries(recipes).map(([text, recipe]) =>
      recipe ? recipeButton(recipe, { text, colour: "brown" }) : nothing,
    ),
  });

/**
 * The premium style hangs on the exact label that the view passes; renaming it in one place loses
 * the style.
 */
const lootBox = ({ label, items }: Loot): Content =>
  items.length > 0
    ? html`
        <section class=${label === "Premium Shoppe" ? "premium" : ""}>
          <h3>${label}</h3>
          <div>${items.map(lootTile)}</div>
        </section>`
    : nothing;

/** An item of a tier. A tap leads to the shop for kits, and to the item for everything else. */
const lootTile = (item: OwnedItem): TemplateResult =>
  item.type.endsWith("_convertible")
    ? itemTile({ ...item, quantity: "" }, { href: "#/shops/premium/fungal_cavern" })
    : itemTile(item, { format: String, href: itemHref(item.id) });

/**
 * The test is on the object, not on the count, so zero catches are still shown.
 */
const behemothBox = ({ behemoth }: Tier): Content =>
  behemoth
    ? html`
        <section class="mice">
          <h3>Behemoth Catches</h3>
          <div>${mouseTile(behemoth.mouse, { count: String(behemoth.catches) })}</div>
        </section>`
    : nothing;

export const welcome: Content = html`Welcome to the Fungal Cavern - an underground aquifier stuffed with mushrooms, fungus, and <b>sparkling gems</b>. Legend has it that at the very end, a fantastic creature attracted only to the shimmer of <b>pure diamonds</b> guards a <b>mysterious key</b>!<br/><br/>The quickest way to get your hands on some diamonds is to jam some <b>shiny stones</b> into some cheese and get hunting! The more valuable the gems in your bait, the more valuable the mice you'll attract.<br/><br/>Work your way down to the end of the cavern, and maybe we'll see you on the other side!`;
