import type { Scene } from "#drawings/scene";
import { PLACES } from "#vars/places";

const files = import.meta.glob<Scene>("../scenes/*.ts", { import: "default" });
const scenes = new Map(
  Object.entries(files).map(([file, load]) => [file.replace(/^.*\/|\.ts$/g, ""), load]),
);

/** The names of the scenes of all places, and of what moves in them. */
export const sceneNames: readonly string[] = [...scenes.keys()];

const meadow = () => import("#scenes/meadow").then(({ default: scene }): Scene => scene);

/**
 * The scene of a place by its type; without one there is a meadow. `look`: how the place looks now, which may
 * have a scene of its own.
 */
export const findScene = (type: string, look?: { scene?: unknown }): Promise<Scene> =>
  (
    scenes.get(String(look?.scene)) ??
    scenes.get(type) ??
    scenes.get(PLACES[type]?.of ?? "") ??
    meadow
  )();
