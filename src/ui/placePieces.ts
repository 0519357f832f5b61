import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { type Row, row } from "#ui/row";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";

/** The button in the corner of the scene, which opens the place's slides. */
export const helpLink = html`<a class="helpButton" href="#/tasks/help" aria-label="Area Help"></a>`;

/** Makes a row or a tile tell about its item when it is tapped. */
export const itemInfo = ({ type }: OwnedItem) => ({ class_name: "itemInfo", data: { type } });

/** The items that matter in this place, with the numbers that the player has. A tap opens the item. */
export const itemCard = (items: readonly OwnedItem[]): TemplateResult => html`
  <nav class="card">
    ${items.map(item => {
      const { name = "", thumbnail, quantity } = item;
      const href = itemHref(item.id);
      return href
        ? linkRow({
            href,
            text: markup(name),
            caption: `You have ${numberFormat(quantity)}`,
            image: picture(thumbnail, name),
          })
        : nothing;
    })}
  </nav>`;

/** The button to an item's page, beside the one that arms it. */
export const viewButton = (item: OwnedItem): TemplateResult =>
  aquaButton({
    text: "View",
    class_name: "blue small",
    href: itemHref(item.id),
    aria_label: plainText(item.name),
  });

interface Stock extends Row {
  limit?: number;
  /** Default: with separators. */
  format?: (count: number) => string;
}

/** "Flour: 84 / 500": an item whose number matters here. */
export const stockRow = (
  { name = "", thumbnail, quantity }: OwnedItem,
  { limit, format = numberFormat, ...more }: Stock = {},
): TemplateResult =>
  row(
    picture(thumbnail, name),
    html`${markup(name)}: ${format(quantity)}${limit ? `\u00a0/\u00a0${format(limit)}` : ""}`,
    more,
  );

/** A better cheese than the armed one, and where it is sold. */
export const suggestion = (
  words: Content,
  button: { text: string; href: string },
): TemplateResult => html`
  <div class="panel suggestion">
    <p>${words}</p>
    ${aquaButton({ ...button, class_name: "gold small" })}
  </div>`;
