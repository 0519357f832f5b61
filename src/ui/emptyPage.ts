import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import type { Content } from "#utils/markup";
import "./emptyPage.css";

const mouseHole = () => import("~icons/things/mouse-hole");

interface More {
  text?: Content;
  /** A button that leads on. */
  button?: Content;
}

/** Says that a page or a list has nothing to show. */
export const emptyPage = (
  title: Content,
  { text, button = nothing }: More = {},
): TemplateResult => html`
  <section class="emptyPage card">
    <span class="hole">${drawing(mouseHole)}</span>
    <h2>${title}</h2>
    ${text === undefined ? nothing : html`<p>${text}</p>`}
    ${button}
  </section>`;
