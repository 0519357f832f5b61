import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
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
  /** The player is there. */
  isCurrent: boolean;
}

export const mapPointer = ({
  name,
  picture,
  mark,
  numFriends,
  isCurrent,
}: Pointer): TemplateResult => html`
  <button type="button" class="pointerButton" aria-disabled=${mark === "question" || nothing}
    aria-current=${isCurrent ? "location" : nothing}>
    ${pin(picture, mark)}
    <span class="name">${markup(name)}</span>
    ${numFriends > 0 ? html`<b class="pip" aria-label="${numFriends} ${pluralize("friend", numFriends)}">${numFriends}</b>` : nothing}
  </button>`;

/** A pin, whose tip points at the location. */
export const pin = (address: string | undefined, mark: Mark = "question"): TemplateResult =>
  address
    ? html`<span class="mapPin" style="background-image: url('${address}')"></span>`
    : mark === "lock"
      ? html`<span class="mapPin" role="img" aria-label="Locked:">${drawing(padlock)}</span>`
      : html`<span class="mapPin">?</span>`;
