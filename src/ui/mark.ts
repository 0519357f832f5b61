import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import done from "~icons/game-icons/check-mark";
import locked from "~icons/game-icons/padlock";
import "./mark.css";

const SIGNS = { done, locked };

export type Mark = keyof typeof SIGNS;

/** A small round sign in the upper corner of its parent element, which needs a `position` of its own. */
export const cornerMark = (mark: Mark): TemplateResult =>
  html`<span class="cornerMark ${mark}" role="img" aria-label=${mark}>${drawing(SIGNS[mark])}</span>`;
