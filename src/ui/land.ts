import { LANDS, type LandName } from "#vars/lands";
import { lands } from "~icons/lands";

const VARIABLES = {
  skyHigh: "--sky-high",
  skyLow: "--sky-low",
  far: "--hill-far",
  near: "--hill-near",
  ground: "--ground",
} as const;

export const isKnownPlace = (place: string): boolean => place in lands;

/** A place that the game doesn't know lies in the meadow. */
export const landOf = (place: string): LandName => lands[place] ?? "meadow";

/** Gives the page the colours of a place, or without one those of the title screen. */
export function showLand(place?: string): void {
  const land = place === undefined ? undefined : LANDS[landOf(place)];
  const style = document.getElementById("app")?.style;
  for (const part of Object.keys(VARIABLES) as (keyof typeof VARIABLES)[])
    style?.setProperty(VARIABLES[part], land?.[part] ?? "");
}
