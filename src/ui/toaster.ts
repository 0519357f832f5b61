import { html, nothing, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";
import "./toaster.css";

interface Toaster {
  image?: Content;
  text?: Content;
  /** What a tap does, highlighted. */
  action?: string;
  /** An arrow shows that a tap leads somewhere. */
  isLink?: boolean;
}

/** A banner that slides up over the navigation bar. A tap anywhere on it counts. */
export const toaster = ({ image, text, action, isLink }: Toaster): TemplateResult => html`
  <button type="button" class="clickableArea card ${isLink ? "leadsOn" : ""}">
    ${image}
    <span class="text">${text} ${action ? html`<b class="highlight">${action}</b>` : nothing}</span>
  </button>`;
