/*
 * Turns the horn's state into markup: nothing for "blank", a plate with the clock for "countdown",
 * and a button for the other two states. Those two give the same markup here, so only the class
 * that the view sets on its element tells "loading" from "readyToHunt".
 */
import { html, nothing } from "lit-html";
import { drawing } from "#ui/art";
import type { Content } from "#utils/markup";
import { stringPadLeft } from "#utils/StringUtil";
import hornIcon from "~icons/game-icons/hunting-horn";
import trophyIcon from "~icons/game-icons/trophy-cup";
import "./HornTimerView.css";

export type HornState = "countdown" | "readyToHunt" | "loading" | "blank";

/** `seconds`: until the next hunt. The trophy shows in a tournament only. */
export function hornTimer(state: HornState, seconds: number): Content {
  if (state === "blank") return nothing;
  const trophy = html`<span class="trophy">${drawing(trophyIcon)}</span>`;
  if (state === "countdown")
    return html`<div class="hornPlate" role="timer">
      <span class="hornLabel">Next Hunt:</span>
      <span class="hornTime">${minutesAndSeconds(seconds)}</span>${trophy}
    </div>`;
  return html`<button type="button" class="hornPlate" aria-label="Hunters Horn">
    <span class="horn">${drawing(hornIcon)}</span>
    <span class="hornLabel">Sound!</span>${trophy}
  </button>`;
}

/**
 * Only the seconds are padded and there are no hours: 65 gives "1:05", 3600 gives "60:00".
 */
const minutesAndSeconds = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${stringPadLeft(seconds % 60, "0", 2)}`;
