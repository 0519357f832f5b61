/*
 * Paints the view for one cruise zone from a table row that holds a sky, a shore material and the
 * landmarks. The zone's index picks the row and also varies the hills, the clouds and the glints.
 * Night rows get stars, a moon and dark water in place of glow, cloud and day water.
 */
import {
  air,
  box,
  cloud,
  fade,
  flat,
  glints,
  glow,
  moon,
  piece,
  ridge,
  round,
  scene,
  sky,
  stand,
  stars,
  states,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/**
 * `x` is the place along the shore. The foot is not part of the tuple, as each landmark stands at
 * y 134.
 */
type Landmark = readonly [icon: string, material: MaterialName, x: number, size: number];

const DAY = ["#4fa3da", "#a9d9e8", "#fdf1d3"];
/**
 * The scene recognises night by this very array, so a copy with the same colours would be painted
 * as day.
 */
const NIGHT = ["#14133c", "#3d2a66", "#a8608a"];
const COLD = ["#7cb0d8", "#cfe6f3", "#f7fcff"];
const DUSK = ["#e07a5a", "#f6b878", "#fdecb8"];
const WATER = ["#7fcbd8", "#2f8db5", "#1d6a98"];
const DARK = ["#5a5a9a", "#2c3470", "#171a48"];

/** What one sees from the ship in each of the eleven zones: the sky, the shore and what stands on it. */
const ZONES: readonly [sky: readonly string[], shore: MaterialName, ...things: Landmark[]][] = [
  [
    DAY,
    "leaf",
    ["lighthouse", "bone", 84, 74],
    ["medieval-village-01", "bone", 34, 44],
    ["pine-tree", "leaf", 122, 34],
  ],
  [
    DAY,
    "bone",
    ["drakkar", "wood", 60, 56],
    ["palm-tree", "leaf", 112, 58],
    ["palm-tree", "leaf", 20, 44],
  ],
  [DUSK, "iron", ["mine-wagon", "iron", 48, 44], ["bubbling-flask", "ice", 102, 62]],
  [COLD, "ice", ["peaks", "ice", 66, 96], ["snowman", "bone", 128, 26]],
  [
    NIGHT,
    "night",
    ["evil-tower", "night", 70, 88],
    ["dead-wood", "night", 122, 40],
    ["dead-wood", "night", 20, 34],
  ],
  [DAY, "leaf", ["galleon", "wood", 64, 82], ["island", "leaf", 128, 30]],
  [
    DAY,
    "leaf",
    ["tribal-mask", "cloth", 46, 48],
    ["hut", "wood", 96, 48],
    ["palm-tree", "leaf", 134, 48],
  ],
  [
    DUSK,
    "iron",
    ["chess-rook", "iron", 66, 78],
    ["chess-knight", "bone", 118, 44],
    ["chess-pawn", "bone", 22, 30],
  ],
  [DAY, "leaf", ["greek-temple", "bone", 70, 76], ["algae", "leaf", 126, 36]],
  [NIGHT, "iron", ["summits", "iron", 56, 86], ["cave-entrance", "iron", 120, 46]],
  [DUSK, "ember", ["saloon", "wood", 48, 56], ["steam-locomotive", "iron", 112, 48]],
];

/** The sea round the kingdom. The ship, its buoys and the waves before it are laid over the picture. */
export default states({ zone: ZONES.map((_, index) => index) }, ({ zone }) => {
  // Whatever follows the first two entries becomes the list of landmarks. An index outside the
  // table falls back to the first row.
  const [heaven, shore, ...things] = ZONES[zone] ?? ZONES[0] ?? [DAY, "leaf"];
  // True for zones 4 and 9; dusk counts as day.
  const isDark = heaven === NIGHT;
  // The remainders keep the cloud between x 170 and 259 and y 44 and 73: zone 5 gives 255, 69.
  // Landmarks come last, so they stand before the shore.
  return scene(
    sky(...heaven),
    isDark ? stars(zone + 2) + moon(286, 40, 16) : glow(300, 20, 130, "#ffffff", 0.7),
    isDark ? "" : cloud(170 + ((zone * 53) % 90), 44 + ((zone * 17) % 30), 50),
    ridge("hills", zone + 3, 112, 14, isDark ? "#4a3f78" : "#b9d3c4"),
    air(heaven.at(-1) ?? "", 100, 0.4),
    fade(box(0, 124, 350, 96), isDark ? DARK : WATER),
    glints(zone + 1, 150, 128, 200, 40),
    flat(round(76, 140, 96, 8), "#ffffff", 0.35),
    piece("M-20 142q10-16 50-17t58-2q40 2 66 19-80 8-174 0z", shore),
    ...things.map(([icon, material, x, size]) => stand(icon, material, x, 134, size)),
  );
});
