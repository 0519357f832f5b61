import { html, nothing, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";
import "./linkRow.css";

interface LinkRow {
  href: string;
  text: Content;
  /** One small line below. */
  caption?: Content;
  /** On its tile: `drawnTile`, `picture`. */
  image?: Content;
}

/** A way to another screen. Several stand under one another: `<nav class="card">`. */
export const linkRow = ({ href, text, caption, image }: LinkRow): TemplateResult => html`
  <a class="linkRow leadsOn" href=${href}>
    ${image}
    <span class="text">${text} ${caption ? html`<span class="caption">${caption}</span>` : nothing}</span>
  </a>`;
