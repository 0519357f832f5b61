/*
 * Draws a titled list of buttons, with an optional button below it that picks nothing. A row
 * carries its position in `items` as `data-index`, which the view reads back on a tap, so the rows
 * must be drawn in the order of the caller's list.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { type Content, markup } from "#utils/markup";
import "./MessageGenericSelectorView.css";

/** A row to pick. `name` and `description` are the catalogue's. */
export interface SelectorRow {
  name: string | undefined;
  description?: string;
  thumbnail?: string;
  /** A text such as "You have 12". It shows beside a thumbnail only. */
  quantity?: string;
  noquantity?: boolean;
  disabled?: boolean;
}

interface Selector {
  title?: Content;
  items: readonly SelectorRow[];
  buttonText?: string;
}

/**
 * Only a missing title gets the default, while a `buttonText` that is missing or empty leaves the
 * lower button out.
 */
export const selector = ({ title, items, buttonText }: Selector): TemplateResult => html`
  ${popupTitle(title ?? "Select an item")}
  <ul id="genericSelectorContainer" class="boxList">${items.map(selectorRow)}</ul>
  ${
    buttonText
      ? aquaButton({ text: buttonText, class_name: "clickToDeSelect gold medium fluid" })
      : nothing
  }`;

/**
 * The quantity needs three things at once: a thumbnail, a text that isn't empty, and `noquantity`
 * unset. `disabled` is bound as a boolean attribute, so undefined leaves the row open to taps.
 */
const selectorRow = (row: SelectorRow, index: number): TemplateResult => html`
  <li>
    <button type="button" class="panel clickToSelect" data-index=${index} ?disabled=${row.disabled}>
      ${row.thumbnail ? pictureOf(row) : nothing}
      <span class="text">
        <b>${markup(row.name)}</b>
        ${
          row.thumbnail && row.quantity && !row.noquantity
            ? html`<span class="caption">${row.quantity}</span>`
            : nothing
        }
        ${row.description ? html`<span>${markup(row.description)}</span>` : nothing}
      </span>
    </button>
  </li>`;
