/*
 * Paints a cave whose light and wealth follow one number. The tier picks a row with a glow colour,
 * a crystal material and a count; the colour tints the cave, the crystals and the mushroom caps
 * alike. At tier 5 a fierce mouse of snow and crystal takes the place of the small leaf mushroom
 * in the middle. The darkening `light` comes after the figures, and the glows on the caps after
 * that, so they stay bright.
 */
import {
  box,
  fade,
  flat,
  glow,
  ground,
  light,
  mirror,
  mouse,
  piece,
  round,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/**
 * A stalk and then a cap over it, all in shares of `height`. The stalk reaches 0.7 of the height
 * and the rim of the cap lies at 0.58, so they overlap. With foot 166 and height 108 the stalk
 * ends at y 90.4 and the rim lies at 103.4, which hides the join.
 */
const mushroom = (x: number, foot: number, height: number, material: MaterialName): string => {
  // Half the width of the cap. A mushroom 124 high has a cap about 109 across, so height alone
  // decides how much room it takes.
  const half = height * 0.44;
  const top = foot - height;
  return (
    piece(
      `M${x - height * 0.1} ${foot}q4-${height * 0.4}-1-${height * 0.7}h${height * 0.2}q-4 ${height * 0.4} 3 ${height * 0.7}z`,
      "bone",
    ) +
    piece(
      `M${x - half} ${top + height * 0.42}q2-${height * 0.42} ${half}-${height * 0.42}t${half} ${height * 0.42}q-${half} ${height * 0.12}-${2 * half} 0z`,
      material,
      {
        inside: flat(
          round(x - half * 0.4, top + height * 0.2, height * 0.06) +
            round(x + half * 0.2, top + height * 0.12, height * 0.05) +
            round(x + half * 0.55, top + height * 0.28, height * 0.06),
          "#ffffff",
          0.8,
        ),
      },
    )
  );
};

/** What shines in the cave for each cheese: nothing yet, fungus, minerals, gems, diamonds. */
const TIERS: [glow: string, crystal: MaterialName, count: number][] = [
  ["#7ad8b0", "ice", 0],
  ["#b8f06a", "leaf", 1],
  ["#6ad0f0", "ice", 2],
  ["#e08af0", "petal", 3],
  ["#eaf6ff", "snow", 4],
];

/**
 * Under mushrooms as high as trees two mice gather what glows.
 * `tier`: that of the armed cheese, 1 to 5; at the last one the behemoth of crystal wakes.
 */
export default states({ tier: [3, 1, 2, 4, 5] }, ({ tier }) => {
  // Tiers count from 1, rows from 0: tier 3 gives blue light, ice and 2 crystals, which stand at x
  // 44 and 318, the first two places in the list below. A tier without a row gives white light and
  // no crystals.
  const [shine, crystal, count] = TIERS[tier - 1] ?? ["#ffffff", "ice", 0];
  // The three glows near the end repeat the x of the mushrooms at 84, 270 and 142; if one of those
  // moves, its glow must move too.
  return scene(
    fade(box(0, 0, 350, 220), ["#1c1838", "#2f3a5c", "#40607a"]),
    glow(190, 110, 150, shine, 0.5),
    flat(
      "M0 0h350v30l-20 40-16-34-24 50-20-46-30 26-26-26-24 36-30-36-22 30-26-26-20 44-22-46-20 20z",
      "#110e28",
    ),
    silhouette("mushrooms-cluster", "#2c3558", 60, 150, 76),
    silhouette("mushrooms-cluster", "#2c3558", 304, 146, 66),
    ground(
      [
        [-10, 150],
        [170, 142],
        [360, 152],
      ],
      ["#4a5f78", "#252c4a"],
    ),
    mushroom(84, 166, 108, "petal"),
    mushroom(270, 168, 124, "cloth"),
    mushroom(142, 162, 62, "ember"),
    tier === 5
      ? mirror(
          mouse(
            "snow",
            204,
            178,
            104,
            { hat: thing("crystal-growth", "ice"), behind: thing("crystal-growth", "snow") },
            "fierce",
          ),
          204,
        )
      : mushroom(206, 168, 48, "leaf"),
    ground(
      [
        [-10, 182],
        [170, 174],
        [360, 186],
      ],
      ["#5a7088", "#1c203c"],
      "#a8c8d8",
    ),
    ...[
      [44, 198, 36],
      [318, 200, 46],
      [252, 198, 30],
      [150, 202, 26],
    ]
      .slice(0, count)
      .map(
        ([x = 0, foot = 0, size = 0]) =>
          glow(x, foot - size / 2, size, shine, 0.6) +
          stand("crystal-growth", crystal, x, foot, size),
      ),
    walking("fur", 96, 210, 58, {
      hat: thing("mining-helmet", "gold"),
      held: thing("basket", "gold"),
    }),
    mirror(
      walking("iron", 214, 214, 50, {
        hat: thing("mining-helmet", "gold"),
        held: thing("war-pick", "iron"),
      }),
      214,
    ),
    light(150, 150, 270, "#08061c", 0.6),
    ...[
      [84, 84],
      [270, 72],
      [142, 118],
    ].map(([x = 0, y = 0]) => glow(x, y, 40, shine, 0.45)),
    glow(120, 186, 34, "#ffe8a0", 0.45),
    silhouette("mushrooms-cluster", "#0a0820", 14, 226, 48),
    silhouette("mushrooms-cluster", "#0a0820", 340, 228, 44),
  );
});
