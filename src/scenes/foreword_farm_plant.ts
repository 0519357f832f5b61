/*
 * Draws one plant of paper leaves from its kind and its stage of growth. The magic kinds are not
 * in the table: their names are made from the plain ones by inserting `magic_`, and the drawing
 * takes that out again to find the colours. A magic plant therefore looks like its plain form with
 * a glow behind and white sparkles in front. The stage sets height, leaves, leaf size and stem
 * width together.
 */
import { flat, glow, INK, line, piece, rod, states } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** Stem, paper and what is written on it; the magic ones shine. */
const PLANTS: Record<string, [stem: string, bright: string, sheet: MaterialName, ink: string]> = {
  ordinary_farm_plant: ["#4c8a2c", "#c5e38a", "bone", "#57589b"],
  legendary_farm_plant: ["#a8780c", "#ffe27a", "cheese", "#7d4f0c"],
  twisted_legendary_farm_plant: ["#6a3a8a", "#d8a8f0", "petal", "#302f5c"],
};

/** The height of each stage, and the number of leaves. */
const STAGES = [
  [18, 2],
  [44, 3],
  [72, 5],
  [98, 7],
];

/**
 * The point x, y is the corner at the stem, and `side` flips only the horizontal offsets. All
 * offsets are multiples of `size`, so the writing keeps its place on the sheet as it grows.
 */
const sheet = (
  x: number,
  y: number,
  side: 1 | -1,
  size: number,
  material: MaterialName,
  ink: string,
) =>
  piece(
    `M${x} ${y}l${side * size * 0.5} ${-size * 0.7} ${side * size} ${size * 0.16} ${-side * size * 0.16} ${size * 0.74}z`,
    material,
    {
      line: 1.5,
      inside: line(
        `M${x + side * size * 0.56} ${y - size * 0.42}l${side * size * 0.7} ${size * 0.1}M${x + side * size * 0.48} ${y - size * 0.2}l${side * size * 0.68} ${size * 0.1}`,
        ink,
        1.1,
        0.75,
      ),
    },
  );

/** A plant of the farm, 100 × 130. `stage`: from the seedling to the one that can be harvested. */
export default states(
  {
    plant: [
      ...Object.keys(PLANTS),
      ...Object.keys(PLANTS).map(name => name.replace("farm", "magic_farm")),
    ],
    stage: [1, 2, 3, 4],
  },
  ({ plant, stage }) => {
    // Read from the full name, before the next step strips the part that tells.
    const isMagic = plant.includes("magic");
    const [stem, bright, material, ink] = PLANTS[plant.replace("magic_", "")] ?? [
      "",
      "",
      "bone",
      "",
    ];
    const isTwisted = plant.startsWith("twisted");
    // Stages count from 1, rows from 0: stage 3 gives height 72 and 5 leaves. A stage without a
    // row gives 0 and 0, so no leaves are made.
    const [height = 0, leaves = 0] = STAGES[stage - 1] ?? [];
    // Only the sideways swing changes. The second half of the curve mirrors the first, so the stem
    // ends above its root at x 50.
    const bend = isTwisted ? 16 : 4;
    const size = 11 + stage * 2;
    // The mound comes last to hide the root of the stem, which starts at y 124.
    return [
      isMagic
        ? glow(50, 122 - height / 2, 30 + height * 0.4, isTwisted ? "#d88aff" : "#8affd0", 0.75)
        : "",
      rod(
        `M50 124q${bend}-${height * 0.3} 0-${height * 0.5}t0-${height * 0.5}`,
        2.6 + stage * 0.7,
        stem,
        bright,
      ),
      ...Array.from({ length: leaves }, (_, leaf) =>
        sheet(
          50 + (leaf % 2 ? 1.5 : -1.5),
          120 - ((leaf + 0.6) * height) / leaves,
          leaf % 2 ? 1 : -1,
          size,
          material,
          ink,
        ),
      ),
      stage > 2
        ? piece(`M${50 - size} ${118 - height}h${size * 2}v${size * 1.2}h${-size * 2}z`, material, {
            line: 1.5,
            inside: line(
              `M${54 - size} ${123 - height}h${size * 2 - 8}M${54 - size} ${128 - height}h${size * 2 - 12}`,
              ink,
              1.2,
              0.8,
            ),
          })
        : "",
      stage === 4 ? piece(`M${46} ${116 - height}l4-9 4 9z`, "gold", { line: 1.3 }) : "",
      isMagic
        ? flat("M20 40l2-6 2 6 6 2-6 2-2 6-2-6-6-2zM78 66l2-5 2 5 5 2-5 2-2 5-2-5-5-2z", "#ffffff")
        : "",
      piece("M20 126q6-10 30-10t30 10q-30 6-60 0z", "wood", {
        inside: line("M30 124h8M54 125h10", INK, 1.2, 0.4),
      }),
    ].join("");
  },
  [100, 132],
);
