/*
 * Draws the snack pack popup in one of four parts: the choice of a quantity, a preview, a waiting
 * note or the results. `snackPack` sets the frame and asks `titleOf` and `contentOf` for the parts
 * that differ. Both branch on `shown.part`, so the caller moves through the popup by passing
 * another `Shown`.
 */
import { html, type TemplateResult } from "lit-html";
import type { OpenedSnacks, SnackPack } from "#models/locationStats/super_brie_factory";
import type { OwnedItem } from "#models/ownedItem";
import { tokenCount } from "#templates/views/environment_stat/SuperBrieFactoryVendingMachineView";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./MessageSuperBrieFactoryVendingMachineSnackPackView.css";

/**
 * Each part carries just the data it needs. `bar` is a live element owned by the caller and is
 * placed into the template as it is.
 */
export type Shown =
  | { part: "choice"; bar: HTMLElement }
  | { part: "preview" }
  | { part: "busy"; quantity: number }
  | { part: "results"; opened: OpenedSnacks };

/**
 * The preview leaves out the pack's picture; otherwise the name of the part is also a class of the
 * frame around it.
 */
export const snackPack = (pack: SnackPack, tokens: OwnedItem, shown: Shown): TemplateResult => html`
  <p class="purse hideable">You currently own ${tokenCount(tokens)}</p>
  ${shown.part === "preview" ? "" : html`<div class="pack ${shown.part} hideable">${picture(pack.large_image, pack.name, "sky")}</div>`}
  ${popupTitle(titleOf(pack, shown))}
  <div class="part" aria-live="polite">${contentOf(pack, shown)}</div>`;

/**
 * After three checks only "results" is left, which lets TypeScript accept `shown.opened`. A
 * further part would need its branch before the last line; the same holds for `contentOf`.
 */
function titleOf({ name, num_slots }: SnackPack, shown: Shown): Content {
  if (shown.part === "preview")
    return html`This Snack Pack may contain <b>${num_slots}</b> of the following types:`;
  if (shown.part === "busy") return `Opening ${numberFormat(shown.quantity)} snack packs...`;
  if (shown.part === "choice") return markup(name);
  return foundInside(shown.opened.quantity);
}

/**
 * Exported because the view uses the same sentence as the title for rewards shown elsewhere.
 */
export const foundInside = (quantity: number): string =>
  `Inside ${numberFormat(quantity)} ${pluralize("snack pack", quantity)}, I found:`;

function contentOf(pack: SnackPack, shown: Shown): Content {
  if (shown.part === "choice")
    return html`
      <div class="about hideable">
        ${aquaButton({ text: html`Peek<br>Inside`, class_name: "peekButton small blue" })}
        <p>${markup(pack.description)}</p>
      </div>
      ${shown.bar}`;
  if (shown.part === "preview")
    return html`
      <ul class="contents">${pack.contents.map(
        ({ thumb, name, is_epic }) => html`
          <li class=${is_epic ? "epic" : ""}>${picture(thumb, name)} ${markup(name)}</li>`,
      )}</ul>
      ${aquaButton({ text: "Back", class_name: "returnButton medium fluid blue" })}`;
  if (shown.part === "busy") return html`<p class="busy">Loading...</p>`;
  // The tiles start 30 ms apart: index 10 waits 300 ms, and from index 34 on the wait stays at
  // 1000 ms, so a long list doesn't drag.
  return html`
    <ul class="found">${shown.opened.items.map(foundTile)}</ul>
    ${aquaButton({ text: "Okay", class_name: "doneButton medium fluid gold" })}`;
}

/** A snack that falls out of the machine, one after the other. */
const foundTile = (
  { thumb, name, is_epic, quantity }: OpenedSnacks["items"][number],
  index: number,
): TemplateResult => html`
  <li class=${is_epic ? "epic" : ""} style="animation-delay: ${Math.min(30 * index, 1000)}ms">
    ${picture(thumb, name)} <b>${numberFormat(quantity)}</b> ${markup(name)}
  </li>`;
