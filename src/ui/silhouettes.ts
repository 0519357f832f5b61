import { drawing, type Packed } from "#ui/art";
import { landOf } from "#ui/land";
import type { Content } from "#utils/markup";
import { quietMoment } from "#utils/quietMoment";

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
