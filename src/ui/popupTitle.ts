import { html, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";

/** What a popup's own template begins with. The box goes by this name for a screen reader, too. */
export const popupTitle = (words: Content): TemplateResult =>
  html`<h2 class="title" id="messageBoxTitle">${words}</h2>`;
