import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { markup } from "#utils/markup";
import padlock from "~icons/gold/padlock";
import "./MapLocationPointerView.css";

interface Pointer {
  name: string | undefined;
  /** The location's picture. Absent: a mark stands in its place. */
  picture: string | undefined;
  mark: "lock" | "question";
  numFriends: number;
}

export const mapPointer = ({ name, picture, mark, numFriends }: Pointer): TemplateResult => html`
  <button type="button" class="pointerButton">
    ${pin(picture, mark)}
    ${numFriends > 0 ? html`<b class="pip" aria-label="${numFriends} friends">${numFriends}</b>` : nothing}
    <span class="name">${markup(name)}</span>
  </button>`;

/** A pin, whose tip points at the location. */
export const pin = (
  address: string | undefined,
  mark: Pointer["mark"] = "question",
): TemplateResult =>
  address
    ? html`<span class="mapPin" style="background-image: url('${address}')"></span>`
    : html`<span class="mapPin">${mark === "lock" ? drawing(padlock) : "?"}</span>`;
