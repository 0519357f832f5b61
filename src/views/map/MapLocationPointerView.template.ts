import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { markup } from "#utils/markup";
import padlock from "~icons/gold/padlock";
import "./MapLocationPointerView.css";

/** A question mark stands for a location that the player hasn't discovered: a tap on it opens nothing. */
type Mark = "lock" | "question";

interface Pointer {
  name: string | undefined;
  /** The location's picture. Absent: a mark stands in its place. */
  picture: string | undefined;
  mark: Mark;
  numFriends: number;
}

export const mapPointer = ({ name, picture, mark, numFriends }: Pointer): TemplateResult => html`
  <button type="button" class="pointerButton" aria-disabled=${mark === "question" || nothing}>
    ${pin(picture, mark)}
    ${numFriends > 0 ? html`<b class="pip" aria-label="${numFriends} friends">${numFriends}</b>` : nothing}
    <span class="name">${markup(name)}</span>
  </button>`;

/** A pin, whose tip points at the location. */
export const pin = (address: string | undefined, mark: Mark = "question"): TemplateResult =>
  address
    ? html`<span class="mapPin" style="background-image: url('${address}')"></span>`
    : html`<span class="mapPin">${mark === "lock" ? drawing(padlock) : "?"}</span>`;
