import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import type { OwnedItem } from "#models/ownedItem";
import mod from "#scenes/floating_islands_mod";
import oculus from "#scenes/floating_islands_oculus";
import { drawing, picture } from "#ui/art";
import { cornerCount, type Tile, tappable } from "#ui/tile";
import { withName } from "#ui/withName";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { getCssModsMapping, oculusFrame } from "#views/environment_stat/FloatingIslandsUtil";
import "./FloatingIslandsSigns.css";

/** The picture of a mod. Its name stands beside it, or on the element that holds it. */
export const modPicture = (type: string): TemplateResult => {
  const name = getCssModsMapping()[type];
  return html`<span class="skyMod ${name ?? ""}">${name ? drawing(mod({ mod: type })) : nothing}</span>`;
};

/** The mods of an island in a row, each with its name for a screen reader. */
export const modRow = (mods: readonly { type: string; name: string }[]): TemplateResult => html`
  <ul class="modRow">
    ${mods.map(
      ({ type, name }) =>
        html`<li class="modRow-item" role="img" aria-label=${name}>${modPicture(type)}</li>`,
    )}
  </ul>`;

/** The airship's glass, and the island that one sees in it. With each level its frame is richer. */
export const oculusLens = (
  level: number | undefined,
  sight: Content,
  label?: string,
): TemplateResult => html`
  <span class="oculus upgradeLevel${oculusFrame(level)}" role=${label ? "img" : "presentation"} aria-label=${ifDefined(label)}>
    <span class="lens">${sight}</span>
    ${drawing(oculus({ level: oculusFrame(level) }))}
  </span>`;

/**
 * The name of a tile. It stands in an element with the class "named", which shows it for a moment when it is
 * tapped.
 */
export const nameTip = (name: string | undefined): TemplateResult =>
  html`<span class="nameTip" aria-hidden="true">${markup(name)}</span>`;

/** An item with its number, read out as "12 Sky Ore". `does`: what a tap does with it. */
export function stockTile(
  { name = "", thumbnail, quantity }: Pick<OwnedItem, "name" | "thumbnail" | "quantity">,
  { does = "", ...place }: Tile & { does?: string } = {},
): TemplateResult {
  const count = numberFormat(quantity);
  const words = plainText(name);
  return tappable(
    html`${picture(thumbnail, words)}${cornerCount(quantity)}`,
    `${does} ${count} ${words}`.trim(),
    { ...place, class_name: `${quantity > 0 ? "" : "none"} ${place.class_name ?? ""}` },
  );
}

/** A stock tile with its name below. */
export const stockCell = (
  item: Parameters<typeof stockTile>[0],
  place: Parameters<typeof stockTile>[1] = {},
): TemplateResult => withName(stockTile(item, place), item.name);
