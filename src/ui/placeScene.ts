import { nothing } from "lit-html";
import { until } from "lit-html/directives/until.js";
import type { Scene } from "#drawings/scene";
import { drawing } from "#ui/art";
import type { Content } from "#utils/markup";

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
