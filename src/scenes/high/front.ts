import { fade, silhouette } from "#drawings/scene";
import type { LandName } from "#vars/lands";
import { mix } from "./colours";
import { FOOT } from "./frame";

/** What grows or lies before one's feet. It is low, so that it hides nobody. */
const GROWTH: Record<LandName, readonly [string, string, string]> = {
  meadow: ["high-grass", "wheat", "grass"],
  forest: ["fern", "high-grass", "mushrooms"],
  town: ["high-grass", "wheat", "grass"],
  sea: ["reed", "high-grass", "scallop"],
  deep: ["algae", "coral", "spiral-shell"],
  rock: ["pine-tree", "high-grass", "rock"],
  snow: ["pine-tree", "pine-tree", "stone-pile"],
  desert: ["cactus", "desert-skull", "grass"],
  oasis: ["fern", "reed", "high-grass"],
  canyon: ["cactus", "animal-skull", "grass"],
  autumn: ["wheat", "high-grass", "mushrooms"],
  spring: ["high-grass", "fern", "grass"],
  night: ["high-grass", "grass", "mushrooms"],
  cave: ["crystal-growth", "crystal-growth", "mushrooms"],
  rift: ["crystal-growth", "high-grass", "crystal-growth"],
  clouds: ["high-grass", "wheat", "grass"],
  blight: ["dead-wood", "stone-pile", "grass"],
};

/** Where they stand, beside the middle of the picture, and how large they are. */
const SPOTS = [
  [-98, 236, 34],
  [92, 234, 30],
  [44, 246, 22],
] as const;

/** The dark ground in front of a scene, down to the foot of the picture. `dusk`: how dark the scene is. */
export function front(land: LandName, colour: string, dusk: number, middle: number): string {
  const far = mix(colour, "#0c0a1e", 0.42 + dusk * 0.4);
  const near = mix(colour, "#0c0a1e", 0.66 + dusk * 0.3);
  return [
    fade("M-10 216C40 216 40 209 90 209S155 218 220 218S290 207 360 207V262H-10z", [far, near]),
    ...SPOTS.map(([x, y, size], index) =>
      silhouette(GROWTH[land][index as 0 | 1 | 2], near, middle + x, y, size),
    ),
    fade(`M-10 ${FOOT}V234C60 234 70 242 130 241S240 231 290 233S340 238 360 237V${FOOT}z`, [
      near,
      mix(near, "#000000", 0.35),
      mix(near, "#000000", 0.55),
    ]),
  ].join("");
}
