/*
 * Draws a title and one row for each item, with its arm button at the side and the quantity and
 * optional description below.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { armButton } from "#ui/armButton";
import { itemRow } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";

/**
 * `isShut` disables the arm button whatever the quantity, so an item the player owns can still be
 * listed without being usable.
 */
type Item = OwnedItem & { description?: string; isShut: boolean };

export const armItemPopup = (title: string, items: readonly Item[]): TemplateResult => html`
  ${popupTitle(title)}
  <div>${items.map(item => itemRow(item, { side: armButton(item, { isDisabled: item.isShut }), text: about(item) }))}</div>`;

const about = ({ quantity, description }: Item): TemplateResult => html`
  You have: ${numberFormat(quantity)}
  ${description ? html`<br>${markup(description)}` : nothing}`;
