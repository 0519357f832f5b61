import { html, type TemplateResult } from "lit-html";
import { unsafeHTML } from "lit-html/directives/unsafe-html.js";
import type { Content } from "#ui/markup";
import "./art.css";

/** A packed drawing: `import horn from "~icons/game-icons/hunting-horn?raw"`. */
export const drawing = (svg: string): Content =>
  // What it means is said in words beside it.
  unsafeHTML(svg.replace("<svg", '<svg aria-hidden="true"'));

/** What a tile is tinted by. */
export type Tint = "gold" | "sky" | "wood" | "moss" | "berry" | "steel" | "parchment" | "night";

const hide = (event: Event): void => {
  (event.target as HTMLImageElement).hidden = true;
};
const show = (event: Event): void => {
  (event.target as HTMLImageElement).hidden = false;
};

/**
 * A record's picture on its tile. Where there is no picture, or none arrives, the tile shows
 * the first letter of the name. The name beside the picture says what it is, so it has no text.
 */
export const picture = (
  address: string | null | undefined,
  name?: string | null,
  tint: Tint = "parchment",
): TemplateResult => html`<span class="tile ${tint}" data-letter=${name?.trim().charAt(0) ?? ""}>
  ${address ? html`<img src=${address} alt="" loading="lazy" decoding="async" @error=${hide} @load=${show}>` : ""}
</span>`;

/** A packed drawing on a tile. */
export const drawnTile = (svg: string, tint: Tint = "parchment"): TemplateResult =>
  html`<span class="tile ${tint}">${drawing(svg)}</span>`;
