/*
 * Draws a vault whose two flags each fill one flask and add its glow and steam. The flags also
 * steer the pool of light: it centres on the mouse at 116 when both bottles are empty, on 196 or
 * 258 when one is full, and on 227, halfway between, when both are. Those two x values recur in
 * the flasks, glows and steam and must move together. The glows follow `light`, so the darkness
 * does not dull them.
 */
import {
  box,
  cut,
  fade,
  flat,
  floor,
  glow,
  hang,
  INK,
  light,
  line,
  moon,
  mouse,
  piece,
  planks,
  rod,
  round,
  scene,
  shadow,
  silhouette,
  stars,
  states,
  steam,
  stones,
  thing,
} from "#drawings/scene";

/** A bottle on the table. What is in it shines when there is any. */
const flask = (x: number, foot: number, liquid?: string): string => {
  // The neck is 14 wide and drops 20, then the sides slope out by 19 to a body about 52 wide, the
  // width also given to the shadow. The liquid's box is 80 wide, far more than the glass, so it
  // relies on `piece` keeping `inside` within this outline. Without `liquid` a faint layer 8 high
  // remains at the bottom.
  const glass = `M${x - 7} ${foot - 60}h14v20l19 30q4 10-8 10h-36q-12 0-8-10l19-30z`;
  return [
    shadow(x, foot, 52),
    piece(glass, "ice", {
      inside: liquid
        ? flat(box(x - 40, foot - 30, 80, 40), liquid) +
          flat(
            round(x - 8, foot - 14, 3) + round(x + 9, foot - 20, 4) + round(x + 2, foot - 9, 2.4),
            "#ffffff",
            0.75,
          )
        : flat(box(x - 40, foot - 8, 80, 10), "#4d7fa8", 0.5),
    }),
    piece(`M${x - 9} ${foot - 64}h18v6h-18z`, "wood", { line: 1.3 }),
  ].join("");
};

/**
 * `y` is the upper edge of the board and the line the bottles stand on, so one number moves them
 * all. The board runs from x = 16 to 128; a bottle's `x` is measured in the scene, not from the
 * shelf's end.
 */
const shelf = (
  y: number,
  bottles: readonly [
    icon: string,
    material: "leaf" | "cloth" | "petal" | "ice" | "gold" | "bone",
    x: number,
    size: number,
  ][],
): string =>
  bottles.map(([icon, material, x, size]) => hang(icon, material, x, y, size)).join("") +
  piece(`M16 ${y}h112v6H16z`, "wood");

/**
 * By night a learned mouse mixes potions in a vault.
 * `radioactive`, `greater`: the bottle with that potion is full and shines.
 */
export default states(
  { radioactive: [false, true], greater: [false, true] },
  ({ radioactive, greater }) =>
    scene(
      fade(box(0, 0, 350, 160), ["#3d4a63", "#6f7f95"]),
      stones(0, 4, 350, 150, 5),
      // A window on the night.
      piece("M232 96V48a34 34 0 0 1 68 0v48z", "iron"),
      cut(
        flat(box(230, 0, 80, 110), "#23224f") +
          stars(4, 90, 96) +
          moon(282, 44, 11) +
          silhouette("dead-wood", "#12102e", 246, 98, 44),
        "M238 91V49a28 28 0 0 1 56 0v42z",
      ),
      line("M266 20v72M238 58h56", INK, 2.6),
      shelf(60, [
        ["round-bottom-flask", "cloth", 32, 24],
        ["spell-book", "petal", 60, 26],
        ["square-bottle", "leaf", 108, 24],
      ]),
      shelf(104, [
        ["square-bottle", "petal", 32, 24],
        ["hourglass", "gold", 62, 26],
        ["round-bottom-flask", "leaf", 108, 26],
      ]),
      floor(150, ["#5d4a3a", "#2e2219"]),
      mouse("bone", 116, 172, 78, { held: thing("test-tubes", "leaf") }, "learned"),
      piece("M60 170h250l8 14H52z", "wood", { inside: planks(50, 170, 270, 16, 8, true) }),
      piece("M70 184h16v50H70zM286 184h16v50h-16z", "wood"),
      piece("M52 184h266v6H52z", "wood"),
      flask(196, 178, radioactive ? "#9dec3c" : undefined),
      flask(258, 178, greater ? "#4fe0f0" : undefined),
      rod("M203 120q26-24 48-2", 2.4, "#7fb0cf", "#ffffff"),
      light(
        radioactive || greater ? (radioactive && greater ? 227 : radioactive ? 196 : 258) : 116,
        150,
        230,
        "#0d1030",
        0.72,
      ),
      radioactive
        ? glow(196, 162, 76, "#b6ff4a", 0.6) +
            steam([
              [196, 104, 5],
              [201, 93, 7],
              [194, 80, 9],
            ])
        : "",
      greater
        ? glow(258, 162, 76, "#5ff0ff", 0.6) +
            steam([
              [258, 104, 5],
              [263, 93, 7],
            ])
        : "",
      hang("candle-light", "gold", 74, 172, 28),
      glow(74, 150, 40, "#ffc45a", 0.55),
    ),
);
