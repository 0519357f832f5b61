/*
 * Renders what the forest's places have in common: the bar at the top, warnings, the place's own
 * area, resources, chum and cheeses. `forest` puts the pieces together, and whether `multiplier`
 * is present chooses between two layouts. The pieces hold no state and handle no taps. They put
 * class names and data attributes on their buttons, and the view finds its handlers and item types
 * through these.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { FolkloreForestUpgrade } from "#models/locationStats/folklore_forest";
import type { OwnedItem } from "#models/ownedItem";
import { advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture, pictureOf } from "#ui/art";
import { itemRow, itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { cornerCount } from "#ui/tile";
import { itemWithName } from "#ui/withName";
import { formatCount, numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { removeLastWord } from "#utils/StringUtil";
import hammer from "~icons/game-icons/hammer-nails";
import bag from "~icons/game-icons/knapsack";
import signpost from "~icons/game-icons/wooden-sign";
import "./FolkloreForestView.css";

/**
 * An item of the resources card; the highlight is passed on as a class.
 */
export interface Resource extends OwnedItem {
  isHighlighted: boolean;
}

export interface Cheese extends OwnedItem {
  /** One of the plain cheeses, which the player can exchange. */
  isStandard?: boolean;
  /** A request about this cheese is under way. */
  isBusy: boolean;
  /** How to craft the cheese. `pack`: the pack that magic essence makes bigger. */
  craft: { pack: string | undefined; isPossible: boolean } | undefined;
}

/** A factor for the loot, and the reasons for it. */
export interface Multiplier {
  title: Content;
  /**
   * Shown as given. The template doesn't multiply `parts` to get it, so the caller must keep the
   * two in agreement.
   */
  total: number;
  parts: { name: string; value: number }[];
  /**
   * Whether the list of `parts` is unfolded below the bar. The caller holds this state; the button
   * merely reflects it.
   */
  isOpen: boolean;
  isChase: boolean;
}

/**
 * Everything the shared page needs, worked out beforehand by the view. Optional parts are switched
 * off with undefined or false, not with empty values.
 */
interface Forest {
  area: Content;
  name: string;
  /**
   * If present, its button takes the place of the travel and upgrade buttons, and the resources
   * move from above the cheeses to below them.
   */
  multiplier: Multiplier | undefined;
  upgrades: FolkloreForestUpgrade[];
  canUpgrade: boolean;
  fuel: OwnedItem;
  isBurning: boolean;
  warning: { text: Content; href?: string } | undefined;
  resources: Resource[];
  /** Adds the bag: a button that shows what the other places have given. */
  hasBag: boolean;
  /**
   * Undefined leaves out the whole chum card.
   */
  chum: Cheese | undefined;
  isChumHighlighted: boolean;
  isChumActive: boolean;
  canScatter: boolean;
  /**
   * Two or more are drawn as compact tiles side by side. A single one gets the full row instead.
   */
  cheeses: Cheese[];
  /** The cheese that has a row of its own. */
  fullCheese: Cheese | undefined;
  /**
   * Marks the whole cheese card, whichever item the request is about. The `isBusy` of a `Cheese`
   * marks that one item.
   */
  isBusy: boolean;
}

/**
 * Puts the page together from top to bottom. `data.multiplier` is tested three times: for the bar,
 * for the resources above the cheeses and for those below. The tests for the resources are
 * opposites, so the card appears exactly once. With `multiplier` undefined, the bar holds the
 * travel and upgrade buttons and the resources come first.
 */
export const forest = (data: Forest): TemplateResult => html`
  <nav class="forestBar acrossColumns">
    ${data.multiplier ? multiplierButton(data.multiplier) : ways(data)} ${fuelButton(data)}
  </nav>
  ${data.multiplier?.isOpen ? breakdown(data.multiplier) : nothing}
  ${advice(data.warning)}
  ${data.area}
  ${data.multiplier ? nothing : resources(data)}
  ${data.chum ? chumRow(data.chum, data) : nothing}
  <section class="card cheeses ${data.isBusy ? "busy" : ""}">
    ${data.cheeses.length > 1 ? html`<div class="compact">${data.cheeses.map(compactCheese)}</div>` : data.cheeses.map(fullCheese)}
    ${data.fullCheese ? fullCheese(data.fullCheese) : nothing}
  </section>
  ${data.multiplier ? resources(data) : nothing}`;

/** The forest's resources. At the beanstalk they stand below the cheeses. */
const resources = ({ resources, hasBag }: Forest): TemplateResult => html`
  <section class="card tileRow resources">
    ${resources.map(resource =>
      resource.id === undefined
        ? nothing
        : itemWithName(resource, {
            ...itemInfo(resource),
            class_name: `itemInfo ${resource.isHighlighted ? "highlight" : ""}`,
          }),
    )}
    ${
      hasBag
        ? html`<button type="button" class="forestBagButton" aria-label="All things of the forest">${drawing(bag)}</button>`
        : nothing
    }
  </section>`;

/** The place's picture. Its corners hold the tips and the place's numbers. */
export const forestScene = (...content: Content[]): TemplateResult =>
  sceneFrame([
    ...content,
    html`<button type="button" class="forestTipsButton helpButton" aria-label="Tips"></button>`,
  ]);

/**
 * The left part of the bar when there is no multiplier. `canUpgrade` is a separate flag and isn't
 * derived from `upgrades`, so the button can be marked although none of the icons on it is.
 */
const ways = ({ name, upgrades, canUpgrade }: Forest): TemplateResult => html`
  <button type="button" class="forestTravelButton" aria-label="Travel from the ${name}">
    ${drawing(signpost)} <span>${name}</span>
  </button>
  <button type="button" class="forestUpgradesButton ${canUpgrade ? "canUnlock" : ""}"
    aria-label=${canUpgrade ? "Upgrades: one can be unlocked" : "Upgrades"}>
    <span class="upgradeIcons">${upgrades.map(upgradeIcon)}</span>
    <span>${drawing(hammer)} Upgrades</span>
  </button>`;

/**
 * An upgrade that can be unlocked is marked as such before ownership is looked at. One that is
 * already unlocked gets no state class, and the rest count as locked.
 */
const upgradeIcon = (upgrade: FolkloreForestUpgrade): TemplateResult => {
  const state = upgrade.can_unlock ? "canUnlock" : upgrade.is_unlocked ? "" : "locked";
  return html`<i class="${upgrade.type} ${state}">${pictureOf(upgrade)}</i>`;
};

/**
 * The label for screen readers uses `numberFormat` for the amount, while the visible number goes
 * through `formatCount`. While the fuel burns, "Burning..." replaces its name, but the label keeps
 * the name.
 */
const fuelButton = ({ fuel, isBurning }: Forest): TemplateResult => html`
  <button type="button" class="fuelButton ${isBurning ? "active" : ""}" aria-pressed=${isBurning}
    aria-label="${plainText(fuel.name)}: ${numberFormat(fuel.quantity)}">
    ${pictureOf(fuel, "night")}
    <b>${formatCount(fuel.quantity)}</b>
    <span>${isBurning ? "Burning..." : markup(fuel.name)}</span>
  </button>`;

/**
 * `isOpen` sets both the look and `aria-expanded`; the list itself is rendered separately by
 * `forest`, below the bar.
 */
const multiplierButton = ({ title, total, isOpen, isChase }: Multiplier): TemplateResult => html`
  <button type="button" class="multiplierButton ${isOpen ? "open" : ""} ${isChase ? "boss_chase" : ""}"
    aria-expanded=${isOpen}>
    <b>${title}</b>
    <span>Loot Multiplier: <strong>x${total}</strong></span>
  </button>`;

/**
 * One line for each factor, in the order given. An empty list still leaves the panel's frame.
 */
const breakdown = ({ parts }: Multiplier): TemplateResult => html`
  <dl class="panel multiplierParts">
    ${parts.map(({ name, value }) => html`<div><dt>${markup(name)}:</dt> <dd>x${value}</dd></div>`)}
  </dl>`;

/** The cheese's state; "disabled": the player has none. */
const stateOf = ({ isArmed, quantity }: Cheese): string =>
  isArmed ? "armed" : quantity === 0 ? "disabled" : "unarmed";

/**
 * The small tile for a cheese, with its button below. The two buttons are siblings, so a tap on
 * "Craft" or "Change" doesn't also land on `.cheeseButton` and arm the cheese.
 */
function compactCheese(cheese: Cheese): TemplateResult {
  const { id, type, name = "", thumbnail, quantity, isStandard, isBusy } = cheese;
  // An item without an id can't be armed, so it gets no tile.
  if (id === undefined) return html``;
  // Plain cheeses keep their full name; the others lose the last word to fit the tile. The picture
  // still gets the full name.
  const short = isStandard ? name : removeLastWord(name);
  // Being armed is tested before the quantity, so an armed cheese with quantity 0 is "armed", not
  // "disabled". The class "none" depends on the quantity alone, and such a tile therefore has
  // "active" and "none" together.
  const state = stateOf(cheese);
  return html`
    <div class="forestCheese ${state} ${isBusy ? "loading" : ""}">
      <button type="button" class="cheeseButton ${isStandard ? "standard" : ""}" data-type=${type}
        aria-pressed=${state === "armed"} aria-label="${plainText(short)}: ${numberFormat(quantity)}, ${state}">
        <span class="pictureTile ${state === "armed" ? "active" : ""} ${quantity === 0 ? "none" : ""}">
          ${picture(thumbnail, name)} ${cornerCount(quantity)}
        </span>
        <span class="cheeseName">${markup(short)}</span>
      </button>
      ${isStandard ? changeButton("Change") : craftButton(cheese)}
    </div>`;
}

/**
 * The row for the cheese of its own. In the farm any cheese will do, and one kind of bean cheese has wings.
 */
function fullCheese(cheese: Cheese): TemplateResult {
  // The row's `.count` element is needed by the view, which animates it when the player taps a
  // cheese of which none is left. The class "standard" prevents that animation for the plain
  // cheeses.
  const { id, type, quantity, isStandard, isArmed, isBusy } = cheese;
  if (id === undefined) return html``;
  return itemRow(cheese, {
    class_name: `cheeseButton ${isStandard ? "standard" : ""} ${stateOf(cheese)} ${isBusy ? "loading" : ""}`,
    data: { type },
    text: html`
      ${isArmed ? html`<span class="state good">Armed</span>` : nothing}
      <span class="owned">You have <b class="count">${numberFormat(quantity)}</b></span>
      ${isStandard ? nothing : html`<br>Moves 5 steps per hunt`}`,
    side: isStandard ? changeButton("Change Cheese") : craftButton(cheese),
  });
}

/**
 * Carries no item type, because it opens a choice among all plain cheeses instead of acting on the
 * one shown.
 */
const changeButton = (text: string): TemplateResult =>
  aquaButton({ text, class_name: "changeButton tiny fluid blue", aria_label: "everyday cheese" });

/**
 * An undefined `craft` means that the item isn't crafted here, and no button appears. If it is
 * crafted but not possible now, the button stays and changes its colour from gold to brown. `type`
 * and `pack` travel in the data attributes to the view's handler.
 */
const craftButton = ({ type, name = "", craft }: Cheese): Content =>
  craft
    ? aquaButton({
        text: "Craft",
        class_name: `craftButton tiny fluid ${craft.isPossible ? "gold canCraft" : "brown"}`,
        data: { type, pack: craft.pack },
        aria_label: plainText(name),
      })
    : nothing;

/**
 * `canScatter` outranks `isChumActive` in the button's class but not in its text. With chum active
 * and `canScatter` false the button reads "Active" and has the class "disabled"; with both true it
 * is green, and with `canScatter` alone it is gold.
 */
const chumRow = (
  chum: Cheese,
  { isChumHighlighted, isChumActive, canScatter }: Forest,
): TemplateResult => html`
  <section class="card chum ${isChumActive ? "chumActive" : ""}">
    ${itemTile(chum, { ...itemInfo(chum), class_name: `itemInfo ${isChumHighlighted ? "highlight" : ""}` })}
    <b>Brainstorm Chum</b>
    ${aquaButton({
      text: isChumActive ? "Active" : "Scatter",
      class_name: `chumButton small ${!canScatter ? "disabled" : isChumActive ? "green" : "gold"} ${chum.isBusy ? "loading" : ""}`,
    })}
    ${craftButton(chum)}
  </section>`;
