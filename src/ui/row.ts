import { html, nothing, type TemplateResult } from "lit-html";
import { type Data, setData } from "#ui/setData";
import type { Content } from "#utils/markup";
import "./row.css";

/** How a screen knows a row or a tile, and what a tap on it does. */
export interface TapTarget {
  /** The class by which the screen's `taps` know it, and states: "active", "missing", "disabled". */
  class_name?: string;
  /** The address that a tap opens. */
  href?: string;
  /** "data-" attributes, for a tap that the screen handles itself. */
  data?: Data;
}

export interface Row extends TapTarget {
  /** A line below the name. */
  text?: Content;
  /** A button, a price or a state at the right. */
  side?: Content;
  /** Something below all that, over the whole width. */
  below?: Content;
}

/**
 * A picture with a name, a line about it and buttons. A tap beside the buttons opens the name's link; where
 * there are none, an arrow tells of it.
 */
export const row = (image: Content, name: Content, more: Row = {}): TemplateResult => html`
  <div class="pictureRow ${more.href && !more.side && !more.below ? "leadsOn" : ""} ${more.class_name ?? ""}" ${setData(more.data)}>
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
