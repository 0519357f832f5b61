import { nothing } from "lit-html";
import { until } from "lit-html/directives/until.js";
import type { Scene } from "#drawings/scene";
import { drawing, type Packed } from "#ui/art";
import type { Content } from "#utils/markup";
import { quietMoment } from "#utils/quietMoment";
import { LANDS, landOf } from "#vars/lands";

const VARIABLES = {
  skyHigh: "--sky-high",
  skyLow: "--sky-low",
  far: "--hill-far",
  near: "--hill-near",
  ground: "--ground",
} as const;

/** The page takes the colours of a place, or without one those of the title again. */
export function showLand(place?: string): void {
  const land = place === undefined ? undefined : LANDS[landOf(place)];
  const style = document.getElementById("app")?.style;
  for (const part of Object.keys(VARIABLES) as (keyof typeof VARIABLES)[])
    style?.setProperty(VARIABLES[part], land?.[part] ?? "");
}

/** Each loads when it is first shown. */
const silhouettes = new Map<string, Packed>();

function silhouette(kind: "growth" | "landmarks", place: string): Content {
  const key = `${kind} ${place}`;
  const load = async () => {
    // Whatever stands before it comes first.
    await quietMoment();
    const { silhouettes: all } = await import("~silhouettes");
    const found = kind === "growth" ? all.growth[landOf(place)] : all.landmarks[place];
    return found?.() ?? { default: "" };
  };
  if (!silhouettes.has(key)) silhouettes.set(key, load);
  return drawing(silhouettes.get(key) ?? load);
}

/** What grows or lies about in the land of a place. */
export const growth = (place: string): Content => silhouette("growth", place);

/** What one sees of a place from afar. */
export const landmark = (place: string): Content => silhouette("landmarks", place);

/** The scenes that were shown. */
const scenes = new Map<string, Scene>();

/** The picture of a place by its type, as it looks at first. */
export function placeScene(place: string): Content {
  const known = scenes.get(place);
  return known ? drawing(known()) : until(loadScene(place), nothing);
}

/** One that fails to load is missing until it is shown again. */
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
