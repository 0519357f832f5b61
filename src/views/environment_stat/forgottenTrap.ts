/*
 * Builds advice about an unsuitable weapon or useless bait, each with a link to the matching part
 * of the inventory. A condition that doesn't hold passes false in place of its advice.
 */
import { html } from "lit-html";
import { globals } from "#globals";
import type { TrapModel } from "#models/TrapModel";
import { advice } from "#ui/advice";
import { type Content, markup } from "#utils/markup";

const POWER_TYPES = ["frgttn", "arcn"];

/** The fault of the trap, deep below the earth. `isCharmed`: a charm makes any trap fit. */
export function forgottenTrapAdvice(trap: TrapModel, isCharmed = false): Content {
  // Only the name is taken from the catalogue, for the text about bait. A trap without a power
  // type counts as unfit, unless isCharmed skips that check.
  const cheese = globals.objectFactory.getItem("glowing_gruyere_cheese")?.get("name");
  return advice(
    !isCharmed &&
      !POWER_TYPES.includes(trap.getPowerType() ?? "") && {
        text: html`You'll need to arm a <b>forgotten</b> or <b>arcane</b> type trap if you want any chance of catching mice in this area!`,
        button: "Change",
        href: "#/inventory/hint/weapon",
      },
    trap.isUseless("bait") && {
      text: html`You'll need to arm <b>${markup(cheese)}</b> (best) or, alternatively, <b>standard bait</b> to attract mice in this area!`,
      button: "Change",
      href: "#/inventory/hint/bait",
    },
  );
}
