import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { markup } from "#ui/markup";
import padlock from "~icons/gold/padlock?raw";
import "./MapLocationPointerView.css";

interface Pointer {
  name: string | undefined;
  /** Absent: a mark stands in its place. */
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

/** Its tip is where the location is. The picture isn't lazy: to look out for it would slow every move of the map. */
export const pin = (
  address: string | undefined,
  mark: Pointer["mark"] = "question",
): TemplateResult => html`
  <span class="mapPin">
    <span class="tile">${address ? html`<img src=${address} alt="" decoding="async">` : mark === "lock" ? drawing(padlock) : "?"}</span>
  </span>`;
