/*
 * Draws the panel of a mountain city whose scene changes with wind and rain. moussuPicchu works
 * out the look from the stats once and uses it for the backdrop, the rainfall and the storm, while
 * elementBar shows the exact percentages and directions. Below follow the materials, the fuel with
 * its torch button and a row for each cheese. Pictures get their class and type from thumbnail,
 * except in the fuel row, which has a class of its own because tapping it opens another box.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import {
  look,
  type MoussuPicchuElement,
  type MoussuPicchuLocationStats,
} from "#models/locationStats/moussu_picchu";
import type { OwnedItem } from "#models/ownedItem";
import city from "#scenes/moussu_picchu";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, picture } from "#ui/art";
import { itemRow, itemTile } from "#ui/item";
import { sceneFrame } from "#ui/scene";
import { recipeButton } from "#ui/slotRow";
import { itemWithName } from "#ui/withName";
import { itemHref } from "#utils/link";
import { clamp } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import locked from "~icons/game-icons/cancel";
import rising from "~icons/game-icons/upgrade";
import "./MoussuPicchuView.css";

interface Picchu {
  stats: MoussuPicchuLocationStats;
  materials: readonly OwnedItem[];
  fuel: OwnedItem;
  cheeses: readonly Cheese[];
}

interface Cheese {
  cheese: OwnedItem;
  /**
   * Used only when there is no potion, as cheeseRow shows either the potion or these.
   */
  potion: OwnedItem | undefined;
  /** The cheese's recipes. The first makes less than the second. */
  recipes: readonly string[];
}

export const moussuPicchu = ({ stats, materials, fuel, cheeses }: Picchu): TemplateResult => {
  const { elements, is_torch_active } = stats;
  // Either element may be undefined. elementBar then falls back to 0% without a direction, which
  // is drawn as locked.
  const { wind, rain } = elements;
  const seen = look(stats);
  // A storm needs both elements at "high" or "max": wind at "max" with rain at "low" gives no
  // lightning.
  const isStorm = [seen.wind, seen.rain].every(level => level === "high" || level === "max");
  return html`
    ${sceneFrame([
      drawing(city(seen)),
      seen.rain === "low" ? nothing : html`<i class="rainfall ${seen.rain}"></i>`,
      isStorm ? html`<i class="lightning"></i>` : nothing,
      is_torch_active ? html`<i class="glow"></i>` : nothing,
      elementBar("wind", wind, "arcn"),
      elementBar("rain", rain, "shdw"),
    ])}
    <section class="card tileRow">
      ${materials.map(item => itemWithName(item, { format: String, ...thumbnail(item) }))}
    </section>
    <section class="card">
      ${itemRow(fuel, {
        class_name: `tikiTorch ${is_torch_active ? "lit" : ""}`,
        data: {},
        format: String,
        side: torchButton(fuel, is_torch_active),
      })}
    </section>
    <section class="card">${cheeses.map(cheeseRow)}</section>`;
};

/** Makes a picture tell about its item when it is tapped. */
const thumbnail = ({ type }: OwnedItem) => ({ class_name: "itemThumbnail", data: { type } });

/** Whether the element can change now. */
const canMove = (direction: string): boolean => direction === "up" || direction === "down";

/** The bar of an element: its strength and direction, and the power type of its mice. */
function elementBar(
  name: "wind" | "rain",
  { percent, direction }: MoussuPicchuElement = { percent: 0, direction: "", level: "" },
  powerType: string,
): TemplateResult {
  // If the power type isn't found, the bar is drawn without its medal.
  const power = globals.objectFactory.getPowerType(powerType);
  // Directions other than "up" and "down" get the locked icon and no class, but the spoken label
  // still names them. Only the width of the bar is clamped: 120 percent would fill it to 100%
  // while the text says 120%.
  return html`
    <div class="element ${name} ${canMove(direction) ? direction : ""}" role="img" aria-label="${name}: ${percent}%, ${direction}">
      <span>${ucfirst(name)}</span>
      ${drawing(canMove(direction) ? rising : locked)}
      <span class="level" style="--part: ${clamp(percent, 0, 100)}%"></span>
      <b>${percent}%</b>
      ${power ? picture(power.get("icon"), power.get("name"), "medal") : nothing}
    </div>`;
}

/**
 * Being lit is tested before the stock, so a burning torch can be put out with no fuel left. Lit
 * with 0 is blue, unlit with 3 is gold and unlit with 0 is "disabled".
 */
const torchButton = ({ quantity }: OwnedItem, isLit: boolean): TemplateResult =>
  aquaButton({
    text: isLit ? "Extinguish" : "Light",
    class_name: `tikiTorchButton medium fluid ${isLit ? "blue" : quantity > 0 ? "gold" : "disabled"}`,
  });

/**
 * Index 0 is falsy, so the first recipe says "Craft" and later ones "Craft+". The smaller recipe
 * therefore has to come first, the reverse of the order that crimsonRecipes expects.
 */
const cheeseRow = ({ cheese, potion, recipes }: Cheese): TemplateResult => html`
  <div class="brewing">
    ${itemTile(cheese, { format: String, ...thumbnail(cheese) })}
    <h3>${markup(cheese.name)}</h3>
    ${armButton(cheese)}
    ${potion ? potionPart(potion) : recipes.map((recipe, index) => recipeButton(recipe, { text: index ? "Craft+" : "Craft", colour: "gold" }))}
  </div>`;

/**
 * Returned as an array, so the tile and the button join the row without an element of their own
 * around them.
 */
const potionPart = (potion: OwnedItem): Content => [
  itemTile(potion, { format: String, ...thumbnail(potion) }),
  // The link is there also without any potion, because its page tells what it is good for.
  aquaButton({
    text: "Brew",
    class_name: "small fluid gold",
    href: itemHref(potion.id),
    aria_label: plainText(potion.name),
  }),
];
