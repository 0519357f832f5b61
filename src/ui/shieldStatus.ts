import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { DAY } from "#utils/DateUtil";
import icon from "~icons/game-icons/checked-shield";
import "./shieldStatus.css";

/** With this many seconds left, or fewer, the shield's colour says that it wants to be renewed. */
export const FOUR_DAYS = 4 * DAY;

/** The time that the golden shield lasts, for the top of a trap's picture. */
export function shieldStatus(seconds: number): TemplateResult {
  const [state, text] =
    seconds <= 0
      ? ["", "Golden Shield Inactive"]
      : seconds <= FOUR_DAYS
        ? ["gold low", "Expires Soon"]
        : ["gold", "Golden Shield Active"];
  return html`<span class="shieldStatus ${state}">${drawing(icon)} ${text}</span>`;
}
