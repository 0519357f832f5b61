import { html, nothing, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";
import "./linkRow.css";

interface LinkRow {
  href: string;
  text: Content;
  /** A small line below the text. */
  caption?: Content;
  /** A picture on its tile: `drawnTile` or `picture`. */
  image?: Content;
}

/** A link to another screen. Several stand under one another: `<nav class="card">`. */
export const linkRow = ({ href, text, caption, image }: LinkRow): TemplateResult => html`
  <a class="linkRow leadsOn" href=${href}>
    ${image}
    <span class="text">${text} ${caption ? html`<span class="caption">${caption}</span>` : nothing}</span>
  </a>`;
