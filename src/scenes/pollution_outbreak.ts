/*
 * Draws one picture for each of five stages of a spill, with `stage` as the only input. From it
 * come the height of the sludge, the colours of the sky, the number of barrels and smoking
 * chimneys, and a last veil over everything. The parts are painted from back to front, so the
 * sludge covers the feet of what it has reached, while the raft and its mouse come later and float
 * on it.
 */
import {
  air,
  box,
  cast,
  fade,
  flat,
  ground,
  INK,
  line,
  mirror,
  mouse,
  piece,
  ridge,
  rod,
  round,
  scene,
  sky,
  stand,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";

/**
 * Each row is x, foot and size. The scene takes as many rows from the start as the stage says, so
 * the order here is the order in which the barrels turn up.
 */
const BARRELS = [
  [250, 190, 34],
  [290, 184, 30],
  [214, 204, 36],
  [316, 204, 40],
  [60, 186, 28],
];

/**
 * Green sludge runs out of a factory, and a mouse in a mask measures it.
 * `stage`: the record's `image_number`: the sludge rises and the air grows thick.
 */
export default states({ stage: [1, 2, 3, 4, 5] }, ({ stage }) => {
  // Smaller y is higher: the sludge stands at 200 in stage 1 and at 176 in stage 5. Bubbles, raft
  // and rafting mouse are placed from this number and rise with it. The stream from the pipe ends
  // at surface + 6, just under the top of the sludge.
  const surface = 206 - stage * 6;
  const smog = ["#8a9c5a", "#98a850", "#a4b040", "#9aa02c", "#8c8c20"][stage - 1] ?? "#8a9c5a";
  // Two chimneys smoke in stages 1 and 2, since 1 + stage / 2 is 1.5 and 2, and all three from
  // stage 3. The veil must stay last to dim the whole picture; it has an opacity of 0.09 in stage
  // 4 and 0.18 in stage 5.
  return scene(
    sky(["#7a9cae", "#6f8c88", "#66784f", "#545f34", "#3f4622"][stage - 1] ?? "", smog, "#e4e2a0"),
    ridge("hills", 5, 92, 34, "#8a9470"),
    air("#e4e2a0", 88, 0.5),
    ground(
      [
        [-10, 152],
        [170, 146],
        [360, 152],
      ],
      ["#8a8a58", "#55562c"],
    ),
    stand("dead-wood", "night", 316, 156, 62),
    cast(130, 176, 170, 50),
    // Chimneys, hall and saw-tooth roof.
    ...[
      [70, 34],
      [104, 22],
      [138, 42],
    ].map(
      ([x = 0, top = 0], index) =>
        piece(`M${x - 9} 110L${x - 7} ${top}h14l2 ${110 - top}z`, "cloth", {
          inside: flat(box(x - 10, top + 8, 20, 7), "#fff6e2", 0.9),
        }) +
        (index < 1 + stage / 2
          ? fade(
              round(x + 4, top - 8, 8 + stage) +
                round(x + 14, top - 20, 10 + stage * 1.4) +
                round(x + 30, top - 30, 11 + stage * 1.8),
              ["#6a7038", "#a8b060"],
            )
          : ""),
    ),
    piece("M44 176v-56l28-20v20l28-20v20l28-20v20l28-20v20l28-20v76z", "iron", {
      inside: stones(44, 122, 140, 54, 6),
    }),
    flat("M56 132h18v12H56zM84 132h18v12H84zM112 132h18v12h-18z", "#d8e85a"),
    // The pipe and what comes out of it.
    rod("M180 156h26", 17, "#7f8894", "#f2f4f7"),
    piece("M202 144h9v24h-9z", "iron"),
    fade(`M208 148q20 4 22 ${surface - 142}h-24Q212 ${surface - 16} 208 148z`, [
      "#d4f060",
      "#86c01c",
    ]),
    ...BARRELS.slice(0, stage).map(([x = 0, foot = 0, size = 0]) =>
      stand("barrel-leak", "leaf", x, foot, size),
    ),
    mirror(
      mouse(
        "iron",
        274,
        200,
        60,
        { mask: thing("gas-mask", "leaf"), held: thing("wrench", "iron") },
        stage > 3 ? "fierce" : undefined,
      ),
      274,
    ),
    fade(`M-10 ${surface}q30-9 60 0t60 0 60 0 60 0 60 0 60 0V224H-10z`, [
      "#cdec50",
      "#7cb416",
      "#3f6a0c",
    ]),
    line(`M-10 ${surface}q30-9 60 0t60 0 60 0 60 0 60 0 60 0`, "#f4ffb0", 2, 0.9),
    flat(
      [
        [40, 8, 4],
        [120, 10, 5],
        [180, 6, 3],
        [230, 12, 4],
        [310, 8, 5],
      ]
        .map(([x = 0, y = 0, size = 0]) => round(x, surface + y, size))
        .join(""),
      "#eaffa0",
      0.8,
    ),
    walking("fur", 92, surface + 2, 58, {
      hat: thing("mining-helmet", "gold"),
      held: thing("corked-tube", "leaf"),
    }),
    piece(`M58 ${surface}h72l-4 9H62z`, "wood", {
      inside: line(`M58 ${surface + 4}h72`, INK, 1, 0.4),
    }),
    stage > 3 ? flat(box(0, 0, 350, 220), "#a8b42c", (stage - 3) * 0.09) : "",
  );
});
