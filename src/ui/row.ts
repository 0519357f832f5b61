import { html, nothing, type TemplateResult } from "lit-html";
import { type Data, setData } from "#ui/setData";
import type { Content } from "#utils/markup";
import "./row.css";

/** How a screen knows a row or a tile, and what a tap on it does. */
export interface TapTarget {
  /** The class of the screen's `taps`, and states: "active", "missing", "disabled". */
  class_name?: string;
  /** What a tap opens. */
  href?: string;
  /** For a tap that the screen handles itself: "data-" attributes of the element with the class. */
  data?: Data;
}

export interface Row extends TapTarget {
  /** Below the name. */
  text?: Content;
  /** At the right: a button, a price, a state. */
  side?: Content;
  /** Under all that, over the whole width. */
  below?: Content;
}

/** A picture with a name, a line about it and what one can do with it. A tap beside the button opens it. */
export const row = (image: Content, name: Content, more: Row = {}): TemplateResult => html`
  <div class="pictureRow ${more.class_name ?? ""}" ${setData(more.data)}>
    ${image}
    <div class="about">
      ${title(name, more)}
      ${more.text ? html`<p class="caption">${more.text}</p>` : nothing}
    </div>
    ${more.side ? html`<div class="side">${more.side}</div>` : nothing}
    ${more.below ? html`<div class="below">${more.below}</div>` : nothing}
  </div>`;

function title(name: Content, { href, data }: TapTarget): TemplateResult {
  if (href !== undefined) return html`<a class="name wide" href=${href}>${name}</a>`;
  return data
    ? html`<button type="button" class="name wide">${name}</button>`
    : html`<span class="name">${name}</span>`;
}
