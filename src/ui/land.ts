import { LANDS } from "#vars/lands";
import { colours } from "~icons/lands";

const VARIABLES = {
  skyHigh: "--sky-high",
  skyLow: "--sky-low",
  far: "--hill-far",
  near: "--hill-near",
  ground: "--ground",
} as const;

/** These pages leave room for the land at their sides. */
export const SHOWS_LAND = "(min-width: 560px)";

/** Whether one sees the land now: on phones only below a short page. "ui.landSeen" tells when it comes to light. */
export const isLandSeen = (): boolean =>
  matchMedia(SHOWS_LAND).matches || document.querySelector(".scroller.aboveLand") !== null;

/** They are many places, but the server has one banner for all of them. The game draws that of the player's. */
export const ISLANDS = "floating_islands";

export const isKnownPlace = (place: string): boolean => place in colours;

/**
 * Gives the page the colours of a place, or without one those of the title screen. A place that the game
 * doesn't know lies in the meadow.
 */
export function showLand(place?: string, isDark = false): void {
  const land =
    place === undefined ? undefined : LANDS[isDark ? "night" : (colours[place] ?? "meadow")];
  const style = document.getElementById("app")?.style;
  for (const part of Object.keys(VARIABLES) as (keyof typeof VARIABLES)[])
    style?.setProperty(VARIABLES[part], land?.[part] ?? "");
}
