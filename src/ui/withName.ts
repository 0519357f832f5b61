import { html, type TemplateResult } from "lit-html";
import { itemTile } from "#ui/item";
import { markup } from "#utils/markup";
import "./withName.css";

/** A tile with its name below. Screen readers have the name from the tile. */
export const withName = (tile: TemplateResult, name: string | undefined): TemplateResult => html`
  <span class="tileWithName">${tile} <span aria-hidden="true">${markup(name)}</span></span>`;

/** An item's tile with its name below. */
export const itemWithName = (
  item: Parameters<typeof itemTile>[0],
  look?: Parameters<typeof itemTile>[1],
): TemplateResult => withName(itemTile(item, look), item.name);
