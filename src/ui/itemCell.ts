import { html, nothing, type TemplateResult } from "lit-html";
import { picture, type Tint } from "#ui/art";
import { cornerMark, type Mark } from "#ui/mark";
import type { TapTarget } from "#ui/row";
import { setData } from "#ui/setData";
import { cornerCount } from "#ui/tile";
import { type Content, markup } from "#utils/markup";
import "./itemCell.css";

interface Cell {
  name?: string;
  thumbnail?: string;
  /** The number in the corner. */
  quantity?: number;
}

interface Look extends Pick<TapTarget, "class_name" | "data"> {
  /** The line below the name. */
  text?: Content;
  format?: (count: number) => string;
  tint?: Tint;
  mark?: Mark;
}

/** Places several cells side by side. */
export const itemCells = (cells: Content, class_name = ""): TemplateResult =>
  html`<div class="itemCells ${class_name}">${cells}</div>`;

/** An item or a mouse with its name below the picture. The whole of it can be tapped: the screen says what follows. */
export const itemCell = (
  { name = "", thumbnail, quantity }: Cell,
  { class_name = "", data, text, format, tint, mark }: Look = {},
): TemplateResult => html`
  <button type="button" class="itemCell ${class_name}" ${setData(data)}>
    <span class="pictureTile ${quantity === 0 ? "none" : ""}">
      ${picture(thumbnail, name, tint)}
      ${quantity === undefined ? nothing : cornerCount(quantity, format)}
      ${mark ? cornerMark(mark) : nothing}
    </span>
    <span class="name">${markup(name)}</span>
    ${text ? html`<small>${text}</small>` : nothing}
  </button>`;
