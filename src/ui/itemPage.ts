import { html, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { type Content, markup } from "#ui/markup";
import "./itemPage.css";

interface Thing {
  name?: string;
  thumbnail?: string | undefined;
}

/** The head of a page about one thing: its picture in a frame, its name, and below them what one can do with it. */
export const itemPage = ({ name, thumbnail }: Thing, content: Content): TemplateResult => html`
  <section class="itemPage card">
    ${picture(thumbnail, name)}
    <h2>${markup(name)}</h2>
    ${content}
  </section>`;

/** The catalogue's own words about it, on a card below. */
export const description = (text: string | undefined): TemplateResult =>
  html`<section class="card caption">${markup(text)}</section>`;
