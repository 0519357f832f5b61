import type { Scene } from "#drawings/scene";

const files = import.meta.glob<Scene>("../scenes/*.ts", { import: "default" });
const scenes = new Map(
  Object.entries(files).map(([file, load]) => [file.replace(/^.*\/|\.ts$/g, ""), load]),
);

/** The names of the scenes of all places, and of what moves in them. */
export const sceneNames: readonly string[] = [...scenes.keys()];

const meadow = () => import("#scenes/meadow").then(({ default: scene }): Scene => scene);

/** Places that look different by their state, and the names of those states in their scenes. */
const LOOKS: Record<string, Record<string, string | boolean>> = {
  corrupted: { corrupted: true },
  pagoda: { place: "pagoda" },
  spring: { season: "sg" },
  summer: { season: "sr" },
  fall: { season: "fl" },
  winter: { season: "wr" },
};
const LOOK = new RegExp(`^(\\w+)_(${Object.keys(LOOKS).join("|")})$`);

/**
 * The scene of a place by its type. "sand_dunes_corrupted" is a state of the Sand Dunes, and a place without
 * a scene gets a meadow. `now`: how the place looks now, which may have a scene of its own.
 */
export async function findScene(type: string, now?: { scene?: unknown }): Promise<Scene> {
  const scene = await scenes.get(String(now?.scene ?? type))?.();
  if (scene) return scene;
  const [, place = "", look = ""] = LOOK.exec(type) ?? [];
  const whole = await (scenes.get(place) ?? meadow)();
  return Object.assign((state?: object) => whole({ ...state, ...LOOKS[look] }), {
    states: whole.states,
    draw: (state?: object) => whole.draw({ ...state, ...LOOKS[look] }),
  });
}
