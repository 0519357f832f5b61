import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { picture, type Tint } from "#ui/art";
import { type Content, markup, plainText } from "#ui/markup";
import { type Data, setData } from "#ui/setData";
import { numberFormat } from "#utils/MathUtil";
import "./item.css";

/** What `ownedItem` gives, or the same fields of a reward. */
type Item = Pick<OwnedItem, "name" | "thumbnail"> & {
  quantity?: number | string;
};

interface Place {
  /** The class by which the screen knows it, and states: "active", "missing", "disabled". */
  class_name?: string;
  /** What a tap opens. */
  href?: string;
  /** For a tap that the screen handles itself: "data-" attributes of the element with the class. */
  data?: Data;
}

/** A number gets its separators; a text such as "1.2k" or "x3" shows as it is. */
export const countText = (quantity: number | string = ""): string =>
  typeof quantity === "number" ? numberFormat(quantity) : quantity;

/** An item's picture with its number in the corner. It is paler when there is none. */
export function itemTile(
  { name = "", thumbnail, quantity }: Item,
  { class_name = "", href, data, tint }: Place & { tint?: Tint } = {},
): TemplateResult {
  const className = `itemTile ${quantity === 0 ? "none" : ""} ${class_name}`;
  const count = countText(quantity);
  const label = `${plainText(name)}${count && `: ${count}`}`;
  const content = html`${picture(thumbnail, plainText(name), tint)}${count ? html`<b class="count">${count}</b>` : nothing}`;
  if (href !== undefined)
    return html`<a class=${className} href=${href} aria-label=${label} ${setData(data)}>${content}</a>`;
  if (data)
    return html`<button type="button" class=${className} aria-label=${label} ${setData(data)}>${content}</button>`;
  return html`<span class=${className} role="img" aria-label=${label}>${content}</span>`;
}

interface Row extends Place {
  /** Below the name. Default: how many the player has. */
  text?: Content;
  /** At the right: an arm button, a price, a mark. */
  side?: Content;
}

/** An item with its name, a line about it and what one can do with it. A tap beside the button opens it. */
export const itemRow = (item: Item, row: Row = {}): TemplateResult => html`
  <div class="itemRow ${row.class_name ?? ""}" ${setData(row.data)}>
    ${picture(item.thumbnail, plainText(item.name ?? ""))}
    <div class="about">
      ${rowTitle(markup(item.name), row)}
      <p class="caption">${row.text ?? html`You have ${countText(item.quantity)}`}</p>
    </div>
    ${row.side ? html`<div class="side">${row.side}</div>` : nothing}
  </div>`;

function rowTitle(name: Content, { href, data }: Place): TemplateResult {
  if (href !== undefined) return html`<a class="name" href=${href}>${name}</a>`;
  return data
    ? html`<button type="button" class="name">${name}</button>`
    : html`<span class="name">${name}</span>`;
}
