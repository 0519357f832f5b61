import { html, type TemplateResult } from "lit-html";
import { itemPortrait } from "#ui/itemPortrait";
import { type Content, markup } from "#utils/markup";
import "./itemPage.css";

/**
 * The head of a page about one thing: its picture in a frame and its name, or another `display` of both,
 * and below them what one can do with it.
 */
export const itemPage = (
  thing: Parameters<typeof itemPortrait>[0],
  content: Content,
  display: Content = html`${itemPortrait(thing, true)}<h2>${markup(thing.name)}</h2>`,
): TemplateResult => html`
  <section class="itemPage card">
    ${display}
    ${content}
  </section>`;

/** The catalogue's description of the thing, on a card below. */
export const description = (text: string | undefined): TemplateResult =>
  html`<section class="card caption">${markup(text)}</section>`;
