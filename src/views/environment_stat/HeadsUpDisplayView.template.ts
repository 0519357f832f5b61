import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { picture } from "#ui/art";
import { markup, plainText } from "#ui/markup";
import { type Row, row } from "#ui/row";
import { numberFormat } from "#utils/MathUtil";

/** In the corner of the scene: the place's own slides. */
export const helpLink = html`<a class="helpButton" href="#/tasks/help" aria-label="Area Help"></a>`;

/** "84 / 500 Flour": an item that counts here by how many the player has. */
export const stockRow = (
  { name = "", thumbnail, quantity }: OwnedItem,
  { limit, ...more }: Row & { limit?: number | null } = {},
): TemplateResult =>
  row(
    picture(thumbnail, plainText(name)),
    html`${numberFormat(quantity)}${limit ? ` / ${numberFormat(limit)}` : ""} ${markup(name)}`,
    more,
  );
