/*
 * Draws a graveyard at night, in one picture for each pairing of visitors with a state of the
 * barricade. The chosen visitors pick sky colours from one table and a drawing function from the
 * other, so both tables and the list in the export need the same keys. The barricade's percentage
 * is spread over six sections from the left. The order of the calls is the order of painting:
 * vault, graves and visitors first, then the light, and after it the barricade, its defender and
 * the torch.
 */
import {
  air,
  ground,
  hang,
  INK,
  light,
  line,
  mirror,
  moon,
  mouse,
  peep,
  piece,
  ridge,
  scene,
  silhouette,
  sky,
  stars,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";

/**
 * The third colour of each row also tints the air over the ridge, so changing it alters more than
 * the sky.
 */
const NIGHTS = {
  zombie: ["#232048", "#5a4a80", "#b88a9c"],
  vampire: ["#2c0c24", "#8a2f40", "#e88a5a"],
  wolves: ["#14244c", "#45689c", "#b0cce0"],
} as const;

/**
 * Sides of 0.64 and a half circle of radius 0.36 add up to exactly `height`; the width is 0.72 of
 * it.
 */
const grave = (x: number, foot: number, height: number): string =>
  piece(
    `M${x - height * 0.36} ${foot}v-${height * 0.64}a${height * 0.36} ${height * 0.36} 0 0 1 ${height * 0.72} 0v${height * 0.64}z`,
    "iron",
    {
      inside: line(
        `M${x} ${foot - height * 0.8}v${height * 0.4}M${x - height * 0.14} ${foot - height * 0.66}h${height * 0.28}`,
        INK,
        1.8,
        0.5,
      ),
    },
  );

/**
 * Functions, so that only the chosen group is built. A mirrored figure repeats its own x as the
 * axis; change both together, or it lands elsewhere.
 */
const VISITORS = {
  zombie: () =>
    mirror(walking("bone", 206, 176, 46, { hat: thing("brain", "skin") }), 206) +
    mirror(walking("bone", 270, 180, 52), 270) +
    walking("bone", 92, 174, 42),
  vampire: () =>
    mouse("bone", 216, 182, 82, { behind: thing("cloak", "cloth") }, "fierce") +
    silhouette("bat", "#1a0818", 112, 60, 34) +
    silhouette("bat", "#1a0818", 300, 44, 24) +
    silhouette("bat", "#1a0818", 260, 92, 18),
  wolves: () =>
    mouse("iron", 216, 182, 84, { hat: thing("wolf-head", "iron") }, "fierce") +
    walking("iron", 104, 176, 48, { hat: thing("wolf-head", "night") }) +
    mirror(walking("iron", 300, 180, 52, { hat: thing("wolf-head", "night") }), 300),
};

const PALES = 3;

/**
 * The barricade. Its pales are as high as a mouse; where it is broken, stumps are left. `whole`: the share
 * that stands, up to 1.
 */
function fence(x: number, whole: number): string {
  // Two stumps, where the first and the last pale would stand.
  const stump = piece(
    `M${x + 3} 224v-21l4-5 4 6 4-3v23zM${x + 36} 224v-26l5 6 4-4 4 3v21z`,
    "wood",
    { line: 1.4 },
  );
  // The share is also below 0, for sections beyond the broken one.
  if (whole <= 0) return stump;
  const pales = Array.from({ length: PALES }, (_, index) => {
    // Pales fill up from the left. At 60 percent the fourth section gets 0.6, which is 1.8 pales:
    // heights 38 and 30, and a negative third that is dropped.
    const height = Math.round(38 * Math.min(1, whole * PALES - index));
    return height > 0 ? `M${x + 2 + index * 17} 224v-${height}l7-9 7 9v${height}z` : "";
  });
  // Shares above 1 are cut off here, as 60 percent gives the first section 3.6. Full rails are 55
  // long, the distance between sections, so neighbours join without a gap.
  const reach = Math.round(55 * Math.min(1, whole));
  return [
    whole < 1 ? stump : "",
    piece(pales.join(""), "wood"),
    piece(`M${x - 1} 194h${reach}v6h-${reach}zM${x - 1} 210h${reach}v6h-${reach}z`, "wood", {
      line: 1.4,
    }),
  ].join("");
}

/**
 * By night the dead come out of their vault, and a mouse with a torch stands behind the barricade.
 * `visitors`: who is drawn. `wall`: what is left of the barricade, in percent, from the left.
 */
export default states(
  { visitors: ["zombie", "vampire", "wolves"], wall: [100, 60, 25, 0] },
  ({ visitors, wall }) =>
    scene(
      sky(...NIGHTS[visitors]),
      stars(6, 36, 90),
      moon(70, 42, 17),
      ridge("hills", 6, 92, 32, "#3c3560"),
      air(NIGHTS[visitors][2], 90, 0.25),
      silhouette("dead-wood", "#2b2648", 38, 154, 84),
      silhouette("pine-tree", "#2b2648", 326, 150, 66),
      ground(
        [
          [-10, 150],
          [170, 142],
          [360, 150],
        ],
        ["#4c5068", "#2a2c44"],
      ),
      // The vault.
      piece("M128 164V98h96v66z", "iron", { inside: stones(128, 98, 96, 66, 4) }),
      piece("M118 100l58-36 58 36z", "iron", { inside: line("M136 96l40-24 40 24", INK, 1, 0.4) }),
      piece("M160 164v-34a16 16 0 0 1 32 0v34z", "night"),
      hang("pirate-skull", "bone", 176, 96, 17),
      grave(74, 164, 32),
      grave(262, 158, 30),
      grave(300, 166, 36),
      grave(112, 156, 24),
      VISITORS[visitors](),
      light(70, 150, 290, "#0a0822", 0.42),
      ...Array.from({ length: wall ? 6 : 0 }, (_, part) =>
        fence(10 + part * 55, (wall * 6) / 100 - part),
      ),
      wall > 0
        ? peep(38, 176, 34, "fur")
        : mouse("fur", 38, 212, 46, { hat: thing("mining-helmet", "gold") }, "up"),
      wall > 0
        ? piece("M12 224v-38l7-9 7 9v38zM29 224v-38l7-9 7 9v38zM46 224v-38l7-9 7 9v38z", "wood") +
            piece("M9 194h55v6H9zM9 210h55v6H9z", "wood", { line: 1.4 })
        : "",
      torch(66, 178, 24),
    ),
);
