import { drawing, type Packed } from "#ui/art";
import type { Content } from "#utils/markup";
import { quietMoment } from "#utils/quietMoment";

/** Silhouettes of lands and places. Each loads when it is first shown. */
const silhouettes = new Map<string, Packed>();

function silhouette(kind: "growth" | "landmarks", place: string): Content {
  const key = `${kind} ${place}`;
  const load = async () => {
    // The rest of the page comes first.
    await quietMoment();
    const { lands, [kind]: all } = await import("~icons/silhouettes");
    // A place that the game doesn't know lies in the meadow.
    return all[kind === "growth" ? (lands[place] ?? "meadow") : place]?.() ?? { default: "" };
  };
  if (!silhouettes.has(key)) silhouettes.set(key, load);
  return drawing(silhouettes.get(key) ?? load);
}

/** The plants and stones in the land of a place. */
export const growth = (place: string): Content => silhouette("growth", place);

/** A place as one sees it from afar. */
export const landmark = (place: string): Content => silhouette("landmarks", place);
