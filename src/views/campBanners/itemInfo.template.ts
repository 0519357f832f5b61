/*
 * Lays out a picture, a formatted quantity and a description for one item.
 */
import { html, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { markup } from "#ui/markup";
import { numberFormat } from "#utils/MathUtil";
import "./itemInfo.css";

/**
 * Name, picture and description may be undefined but must be passed explicitly; the quantity is
 * required as a number.
 */
interface ItemInfo {
  name: string | undefined;
  picture: string | undefined;
  quantity: number;
  description: string | undefined;
}

/** The message of a box about one item. */
export const itemInfo = (item: ItemInfo): TemplateResult => html`
  <div class="itemInfo">
    ${picture(item.picture, item.name)}
    <p>You have <b>${numberFormat(item.quantity)}</b></p>
    <p class="caption">${markup(item.description)}</p>
  </div>`;
