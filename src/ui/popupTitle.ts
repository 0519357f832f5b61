import { html, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";

/** The title in a popup's own template. It is also what a screen reader calls the box. */
export const popupTitle = (words: Content): TemplateResult => html`<h2 class="title">${words}</h2>`;
