/*
 * Builds the popup in which favourite mice are chosen: the slots on top, then the search field,
 * the egg and the list of caught mice. Filled slots and rows carry the mouse's id in data-mouse,
 * so one tap handler in the view can serve both. The empty endOfMice element must stay behind the
 * rows, as the view watches it to know when to draw more.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { MouseRecord } from "#models/MouseModel";
import type { Badge } from "#models/UserMouseModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { CROWNS } from "#ui/crown";
import { popupTitle } from "#ui/popupTitle";
import { searchField } from "#ui/searchBar";
import { markup, plainText } from "#utils/markup";
import "./MessageMiceCrownsView.css";

interface Mouse extends Partial<MouseRecord> {
  /** The server is being asked to change this mouse. */
  isChanging: boolean;
}

/**
 * A row of the list. Catches and badge come from the player's own record, the rest from the
 * general record of the mouse.
 */
interface CaughtMouse extends Mouse {
  catches: number;
  badge: Badge | "none";
  isFavourite: boolean;
}

interface Editor {
  slots: (Mouse | undefined)[];
  egg: HTMLElement;
  rows: CaughtMouse[];
}

/**
 * The egg is an element that the view has already rendered; it is put in as it is.
 */
export const miceCrowns = ({ slots, egg, rows }: Editor): TemplateResult => html`
  ${popupTitle("Favourite Mice")}
  <div class="favouriteSlots">${slots.map(slot)}</div>
  <p class="caption">Choose up to 12 mice to display on your profile.</p>
  ${searchField()}
  ${egg}
  <div class="caughtMice">
    ${rows.map(row)}
    ${rows.length === 0 ? html`<p>No matching mice</p>` : nothing}
    <span class="endOfMice"></span>
  </div>
  ${aquaButton({ text: "Done", class_name: "okButton gold medium fluid" })}`;

/**
 * An undefined mouse gives a plain span without an id, so a tap on it changes nothing.
 */
function slot(mouse: Mouse | undefined): TemplateResult {
  if (!mouse) return html`<span class="emptySlot" role="img" aria-label="Empty slot"></span>`;
  // The label is an attribute, so it needs the name as plain text.
  const name = plainText(mouse.name);
  return html`
    <button type="button" class="selected ${mouse.isChanging ? "loading" : ""}" data-mouse=${mouse.mouse_id}
      aria-pressed="true" aria-label="${name}: tap to unfavourite">${picture(mouse.thumbnail, name, "wood")}</button>`;
}

function row({ mouse_id, name = "", thumbnail, ...mouse }: CaughtMouse): TemplateResult {
  return html`
    <button type="button" class="caughtMouse ${mouse.isFavourite ? "selected" : ""} ${mouse.isChanging ? "loading" : ""}"
      data-mouse=${mouse_id} aria-pressed=${mouse.isFavourite}>
      ${picture(thumbnail, name, "wood")}
      <span class="name">${markup(name)}</span>
      ${mouse.badge === "none" ? nothing : html`<span class="crown">${drawing(CROWNS[mouse.badge])}</span>`}
      <span class="catches">${mouse.catches}</span>
    </button>`;
}
