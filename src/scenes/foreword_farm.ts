/*
 * Draws a farm in one of two views, a near one with beds and plants or a field without them, and
 * `free` decides between them. The pest state goes through `GROWN` to a number, which in the near
 * view sets both how many beds bear paper and how many pests come. Two states share the number 3
 * with `three_plants`, so the code asks for them by name where they differ: taller plants, five
 * pests in the field, or one king instead of the pests. Both views share the barn, the pests and
 * the king.
 */
import {
  cast,
  cloud,
  ground,
  hang,
  line,
  mirror,
  mouse,
  move,
  piece,
  planks,
  rod,
  scene,
  shadow,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";

/** A plant whose leaves are sheets of paper, so many units high. */
const paperPlant = (x: number, foot: number, height: number): string => {
  // One leaf for about 13 units of height, but at least two, so that a short plant still has one
  // on each side. Heights 52, 66 and 78 give 4, 5 and 6 leaves.
  const leaves = Math.max(2, Math.round(height / 13));
  // The sheet at the top comes last and reaches 3 units below the end of the stem, so it covers
  // the tip.
  return [
    shadow(x, foot, 30),
    rod(`M${x} ${foot}q4-${height / 2} 0-${height}`, 4, "#4c8a2c", "#c5e38a"),
    ...Array.from({ length: leaves }, (_, leaf) => {
      // The lowest leaf sits 8 above the foot and the rest follow in equal steps. At height 52 the
      // step is 40 / 4 = 10, so they sit at 8, 18, 28 and 38, all below the top sheet.
      const y = foot - 8 - (leaf * (height - 12)) / leaves;
      const side = leaf % 2 ? 1 : -1;
      // On the left side the template yields `3--3`. Path data cannot hold a double minus, so the
      // pair is reduced to one.
      return piece(
        `M${x + side * 2} ${y}l${side * 9}-12 ${side * 17} 3-${side === 1 ? 3 : -3} 13z`.replaceAll(
          "--",
          "-",
        ),
        "bone",
        {
          line: 1.3,
          inside: line(
            `M${x + side * 10} ${y - 7}l${side * 12} 2M${x + side * 9} ${y - 3}l${side * 11} 2`,
            "#57589b",
            0.9,
            0.7,
          ),
        },
      );
    }),
    piece(`M${x - 10} ${foot - height - 14}h20v17h-20z`, "bone", {
      line: 1.4,
      inside: line(
        `M${x - 7} ${foot - height - 10}h14M${x - 7} ${foot - height - 6}h14M${x - 7} ${foot - height - 2}h9`,
        "#57589b",
        0.9,
        0.7,
      ),
    }),
  ].join("");
};

/**
 * Centre x, foot and plant height of each bed. They fill in this order, from left to right,
 * because the index is compared with the number of plants.
 */
const BEDS = [
  [168, 176, 52],
  [228, 182, 66],
  [292, 178, 78],
] as const;
/**
 * `field` takes its permitted states from these keys.
 */
const GROWN = {
  no_plants: 0,
  one_plant: 1,
  two_plants: 2,
  three_plants: 3,
  three_papyrus: 3,
  boss: 3,
};

/**
 * Built once, in the coordinates of the near view. The field reuses it through `move` at a scale
 * of 0.76.
 */
const barn = [
  piece("M28 166V108l18-24h52l18 24v58z", "cloth", { inside: planks(28, 84, 90, 84, 8) }),
  piece("M20 112l22-32 12-10h36l12 10 22 32-10 4-20-26H52l-22 26z", "bone"),
  piece("M56 166v-34h32v34z", "wood", {
    inside: line("M56 132l32 34M88 132l-32 34M72 132v34", "#fff6e2", 2),
  }),
  piece("M64 98h16v14H64z", "night"),
].join("");

/**
 * The mouse is mirrored about its own x, so it turns round without leaving its place. Even indexes
 * are iron, odd ones bone.
 */
const pest = (x: number, y: number, size: number, index: number): string =>
  mirror(walking(index % 2 ? "bone" : "iron", x, y, size, { held: thing("sickle", "iron") }), x);

const king = (x: number, y: number, size: number): string =>
  mirror(
    mouse(
      "iron",
      x,
      y,
      size,
      { hat: thing("crown", "gold"), held: thing("sickle", "iron") },
      "fierce",
    ),
    x,
  );

/** The farm from its field: in front there is room for three beds, which the screen lays over it. */
const field = (pests: keyof typeof GROWN): string =>
  scene(
    land("foreword_farm", 6),
    cloud(110, 52, 50),
    cloud(210, 74, 36),
    stand("windpump", "iron", 152, 146, 70),
    cast(52, 144, 70, 30),
    move(barn, -10, 18, 0.76),
    ground(
      [
        [-10, 146],
        [150, 138],
        [360, 144],
      ],
      ["#d09652", "#7c4a24"],
      "#f0c88a",
    ),
    ...[0, 1, 2, 3].map(row =>
      line(
        `M-10 ${160 + row * 15}q90-${9 - row} 180-${5 - row}t190 ${2 + row}`,
        "#5e3214",
        1.6 + row * 0.4,
        0.35,
      ),
    ),
    walking("fur", 118, 168, 46, {
      hat: thing("skimmer-hat", "gold"),
      held: thing("watering-can", "iron"),
    }),
    pests === "boss"
      ? king(232, 174, 78)
      : [236, 322, 206, 288, 340]
          .slice(0, pests === "three_papyrus" ? 5 : GROWN[pests])
          .map((x, index) => pest(x, 166 - (index % 3) * 7, 34, index))
          .join(""),
  );

/**
 * On the farm paper grows on plants, and the more there are, the more pests come.
 * `pests`: the record's `mice_state`. `free`: the field without the plants, for a screen that knows them.
 */
export default states(
  {
    pests: ["two_plants", "no_plants", "one_plant", "three_plants", "three_papyrus", "boss"],
    free: [false, true],
  },
  ({ pests, free }) => {
    // The field leaves before the plants are counted for the beds, but still needs the state for
    // its pests.
    if (free) return field(pests);
    // With `two_plants` beds 0 and 1 bear paper, bed 2 keeps a sprout, and pests stand at x 312
    // and 262. Zero gives three sprouts and no pests, and being falsy it also brings in the blue
    // strokes by the watering can.
    const plants = GROWN[pests];
    return scene(
      land("foreword_farm", 6),
      cloud(176, 44, 50),
      cloud(256, 66, 36),
      stand("windpump", "iron", 176, 150, 84),
      cast(70, 166, 90, 40),
      barn,
      ground(
        [
          [-10, 178],
          [150, 166],
          [360, 172],
        ],
        ["#c98a4a", "#7c4a24"],
        "#f0c88a",
      ),
      ...BEDS.map(
        ([x, foot, height], bed) =>
          piece(`M${x - 26} ${foot + 3}q4-9 26-9t26 9q-26 7-52 0z`, "wood") +
          (bed < plants
            ? paperPlant(
                x,
                foot,
                pests === "three_papyrus" || pests === "boss" ? height + 16 : height,
              )
            : hang("sprout", "leaf", x, foot - 2, 15)),
      ),
      pests === "boss"
        ? king(262, 212, 92)
        : Array.from({ length: plants }, (_, index) =>
            pest(312 - index * 50, 206 + (index % 2) * 4, 36, index),
          ).join(""),
      walking("fur", 96, 210, 64, {
        hat: thing("skimmer-hat", "gold"),
        held: thing("watering-can", "iron"),
      }),
      plants ? "" : line("M130 178l10 10M136 174l12 10M142 170l12 12", "#8fd8f4", 2),
      silhouette("wheat", "#5a2f14", 20, 222, 46),
      silhouette("wheat", "#5a2f14", 336, 226, 42),
    );
  },
);
