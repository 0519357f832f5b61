/*
 * Runs the page of the tower: it turns the stats into a tip and a state for the gauge, and lets
 * the player leave after a confirmation. Each render reads the amplifier and both progress numbers
 * afresh, so nothing derived from them is stored.
 */
import { postQuest } from "#actions/quest";
import { showBox } from "#core/screen/showBox";
import {
  readZugzwangTower,
  type ZugzwangTowerLocationStats,
} from "#models/locationStats/zugzwang_tower";
import { zugzwangsTower } from "#templates/views/environment_stat/ZugzwangsTowerView";
import { confirmAction } from "#utils/NativeUIUtil";
import { AmplifierEnvironmentView } from "#views/environment_stat/AmplifierEnvironmentView";

/**
 * Equals the progress at which fifteen of the sixteen pieces are lit, so that only the last one,
 * the king, is left. At 16 the whole row is lit.
 */
const KING = 15;
const CHESS_MASTER = 16;
const LOW = 30;
const NEARLY_EMPTY = 10;

/** A tower with two sides of a chess board, and an amplifier that runs down. */
export class ZugzwangsTowerView extends AmplifierEnvironmentView<ZugzwangTowerLocationStats> {
  protected override readStats = readZugzwangTower;
  protected override taps = {
    ".retreatButton": () =>
      confirmAction({
        title: "Confirm",
        message:
          "Are you sure you want to leave? You will lose all progress and return to the Seasonal Garden.",
        confirm_btn_text: "Retreat",
        callback: () =>
          postQuest("reset_and_travel", "zugzwangs_tower", {
            success: () =>
              showBox("Success!", "You have returned to the Seasonal Garden.", {
                showCloseButton: true,
                buttonText: undefined,
              }),
            proof: () => this.model.getPlaceType() !== "zugzwang_tower",
          }),
      }),
  };

  protected override content() {
    // An amplifier of 0 gives "empty", 1 to 30 gives "low", and 31 or more leaves the gauge
    // unmarked.
    const { amplifier, tech_progress, mage_progress } = this.stats;
    return zugzwangsTower({
      stats: this.stats,
      tip: getTip(amplifier, [tech_progress, mage_progress]),
      state: amplifier === 0 ? "empty" : amplifier <= LOW ? "low" : "",
    });
  }
}

function getTip(amplifier: number, progress: readonly number[]): string {
  // The first match wins: with an amplifier of 5 the advice to recharge hides a released king.
  if (amplifier < NEARLY_EMPTY) return "Recharge your Amplifier at the Seasonal Garden!";
  // Looks for exactly 15 on either side, so 15 on one and 16 on the other still reports the king.
  if (progress.includes(KING)) return "King released!";
  if (progress.includes(CHESS_MASTER)) return "Chess Master released!";
  return amplifier <= LOW
    ? "Your Amplifier and trap power are getting low!"
    : "The Amplifier affects your trap's power and luck.";
}
