import { silhouettes } from "../../src/vars/silhouettes.ts";
import { landscape } from "./landscape.ts";
import type { Scene } from "./scene.ts";

const files = import.meta.glob<Scene>("./scenes/*.ts", { eager: true, import: "default" });
const scenes = new Map(
  Object.entries(files).map(([file, scene]) => [file.replace(/^.*\/|\.ts$/g, ""), scene]),
);

/** Of all places, and of what moves in them. */
export const names = [...new Set([...Object.keys(silhouettes.landmarks), ...scenes.keys()])];

/** Places that look different by their state, and what their scenes call it. */
const LOOKS: Record<string, Record<string, string | boolean>> = {
  corrupted: { corrupted: true },
  pagoda: { place: "pagoda" },
  spring: { season: "sg" },
  summer: { season: "sr" },
  fall: { season: "fl" },
  winter: { season: "wr" },
};
const LOOK = new RegExp(`^(\\w+)_(${Object.keys(LOOKS).join("|")})$`);

/** "sand_dunes_corrupted" is a state of the Sand Dunes. */
function findLook(name: string): Scene | undefined {
  const [, place = "", look = ""] = LOOK.exec(name) ?? [];
  const scene = scenes.get(place);
  return scene && Object.assign(() => scene(LOOKS[look]), { states: {} });
}

/** A place without a scene of its own has its land and its landmark. */
export const findScene = (name: string): Scene =>
  scenes.get(name) ?? findLook(name) ?? landscape(name);
