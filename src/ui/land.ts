import { drawing, type Packed } from "#ui/art";
import type { Content } from "#ui/markup";
import { quietMoment } from "#utils/quietMoment";

/**
 * They arrive while the start is still busy, so that the first screen has its colours. Without them
 * the page keeps those of the title.
 */
const lands = import("#vars/lands").catch(() => undefined);

const VARIABLES = {
  skyHigh: "--sky-high",
  skyLow: "--sky-low",
  far: "--hill-far",
  near: "--hill-near",
  ground: "--ground",
} as const;

/** The page takes the colours of a place, or without one those of the title again. */
export async function showLand(place?: string): Promise<void> {
  const table = await lands;
  const land = place === undefined ? undefined : table?.LANDS[table.landOf(place)];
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
    const [table, { silhouettes: all }] = await Promise.all([lands, import("~silhouettes")]);
    const land = table?.landOf(place) ?? "meadow";
    const found = kind === "growth" ? all.growth[land] : all.landmarks[place];
    return found?.() ?? { default: "" };
  };
  if (!silhouettes.has(key)) silhouettes.set(key, load);
  return drawing(silhouettes.get(key) ?? load);
}

/** What grows or lies about in the land of a place. */
export const growth = (place: string): Content => silhouette("growth", place);

/** What one sees of a place from afar. */
export const landmark = (place: string): Content => silhouette("landmarks", place);

/** The picture of a place by its type, as it looks at first. */
export function placeScene(place: string): Content {
  const known = pictures.get(place);
  const load: Packed = async () => {
    const { scenes } = await import("~scenes");
    const scene = (await (scenes[place] ?? scenes.meadow)?.())?.default;
    const packed = scene?.() ?? "";
    return typeof packed === "string" ? { default: packed } : packed();
  };
  if (!known) pictures.set(place, load);
  return drawing(known ?? load);
}

const pictures = new Map<string, Packed>();
