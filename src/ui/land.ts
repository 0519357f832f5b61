import { nothing } from "lit-html";
import { until } from "lit-html/directives/until.js";
import type { Scene } from "#drawings/scene";
import { drawing, type Packed } from "#ui/art";
import type { Content } from "#utils/markup";
import { quietMoment } from "#utils/quietMoment";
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
const landOf = (place: string): LandName => lands[place] ?? "meadow";

/** Gives the page the colours of a place, or without one those of the title screen. */
export function showLand(place?: string): void {
  const land = place === undefined ? undefined : LANDS[landOf(place)];
  const style = document.getElementById("app")?.style;
  for (const part of Object.keys(VARIABLES) as (keyof typeof VARIABLES)[])
    style?.setProperty(VARIABLES[part], land?.[part] ?? "");
}

/** Silhouettes of lands and places. Each loads when it is first shown. */
const silhouettes = new Map<string, Packed>();

function silhouette(kind: "growth" | "landmarks", name: string): Content {
  const key = `${kind} ${name}`;
  const load = async () => {
    // The rest of the page comes first.
    await quietMoment();
    const { [kind]: all } = await import("~icons/silhouettes");
    return all[name]?.() ?? { default: "" };
  };
  if (!silhouettes.has(key)) silhouettes.set(key, load);
  return drawing(silhouettes.get(key) ?? load);
}

/** The plants and stones in the land of a place. */
export const growth = (place: string): Content => silhouette("growth", landOf(place));

/** A place as one sees it from afar. */
export const landmark = (place: string): Content => silhouette("landmarks", place);

/** Scenes that have been shown. */
const scenes = new Map<string, Scene>();

/** The picture of a place by its type, as the place looks at first. */
export function placeScene(place: string): Content {
  const known = scenes.get(place);
  return known ? drawing(known()) : until(loadScene(place), nothing);
}

/** Loads a scene. One that fails is missing until it is shown again. */
async function loadScene(place: string): Promise<Content> {
  try {
    const { findScene } = await import("#drawings/findScene");
    const scene = await findScene(place);
    scenes.set(place, scene);
    return drawing(scene());
  } catch {
    return nothing;
  }
}
