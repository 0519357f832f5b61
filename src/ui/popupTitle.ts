import { html, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";

/** The title in a popup's own template. For a screen reader it is also the name of the box. */
export const popupTitle = (words: Content): TemplateResult =>
  html`<h2 class="title" id="messageBoxTitle">${words}</h2>`;
