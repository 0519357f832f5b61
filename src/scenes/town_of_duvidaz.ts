/*
 * Paints a fixed market square from back to front. The tower and its clock come first, then the
 * houses, the ground, the board with its notices, and the mice in front. The two houses further
 * back, with their feet at 164, are drawn before the nearer ones, whose roofs overlap them. The
 * posts come before the board and the portraits after the papers, so changing that order would
 * hide or uncover the wrong parts.
 */
import {
  cloud,
  flat,
  ground,
  hang,
  INK,
  line,
  mirror,
  mouse,
  peep,
  piece,
  planks,
  rod,
  roof,
  round,
  scene,
  silhouette,
  stand,
  states,
  thing,
  tower,
  walking,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { land } from "#scenes/parts/land";

/** A house of timber and plaster. */
const house = (
  x: number,
  foot: number,
  width: number,
  height: number,
  cover: MaterialName,
): string => {
  // `x` is the middle of the house and `foot` its lower edge; all else is a share of width and
  // height, so a house keeps its proportions at any size. For 108, 164, 62 and 50 the wall starts
  // at (77, 114). The roof runs from 70 to 146, 7 past the wall on either side, and rises 31 from
  // 116 to 85. The door is 18 high, and the window reaches from 146 to 157.
  const [left, top] = [x - width / 2, foot - height];
  return (
    piece(`M${left} ${foot}V${top}h${width}v${height}z`, "bone", {
      inside: line(
        `M${left} ${top + height * 0.5}h${width}M${x} ${top}v${height * 0.5}M${left} ${top}l${width / 2} ${height * 0.5}l${width / 2}-${height * 0.5}`,
        "#8f5730",
        3.4,
        0.9,
      ),
    }) +
    piece(
      `M${left - 7} ${top + 2}l${width * 0.28}-${height * 0.62}h${width * 0.44 + 14}l${width * 0.28} ${height * 0.62}z`,
      cover,
      {
        inside: line(
          `M${left - 7} ${top - height * 0.16}h${width + 20}M${left - 7} ${top - height * 0.36}h${width + 20}`,
          INK,
          1,
          0.3,
        ),
      },
    ) +
    piece(
      `M${x - width * 0.34} ${foot}v-${height * 0.36}h${width * 0.24}v${height * 0.36}z`,
      "wood",
      { line: 1.3 },
    ) +
    piece(
      `M${x + width * 0.08} ${foot - height * 0.14}v-${height * 0.22}h${width * 0.26}v${height * 0.22}z`,
      "ice",
      { line: 1.3 },
    )
  );
};

/** On the market square two mice read who is wanted. */
export default states({}, () =>
  scene(
    land("town_of_duvidaz", 6),
    cloud(206, 42, 50),
    tower(176, 70, 30, 160, "bone"),
    roof(176, 30, 44, 66, "cloth"),
    piece(round(176, 92, 9), "gold"),
    flat(round(176, 92, 6.6), "#fffaee"),
    line("M176 92v-4M176 92l3 2", INK, 1.4),
    house(108, 164, 62, 50, "night"),
    house(240, 164, 64, 54, "leaf"),
    house(44, 174, 76, 66, "cloth"),
    house(314, 176, 78, 70, "ember"),
    ground(
      [
        [-10, 180],
        [176, 172],
        [360, 182],
      ],
      ["#d8bc88", "#8a6a3c"],
      "#f6e4b8",
    ),
    line("M20 196h30M70 190h26M120 204h34M206 196h30M262 204h36M40 212h24", "#9c7a48", 1.8, 0.6),
    stand("well", "wood", 262, 196, 46),
    rod("M152 210v-58M204 210v-58", 5, "#8f5730", "#e9ba8a"),
    piece("M142 128h72v48h-72z", "wood", { inside: planks(142, 128, 72, 48, 8, true) }),
    piece("M136 130l42-16 42 16z", "cloth"),
    piece("M150 134h20v28h-20zM174 132h16v22h-16zM194 136h15v26h-15z", "bone", {
      line: 1.2,
      inside: line("M153 139h14M176 136h12M196 140h11M154 158h12M196 156h11", INK, 1.6, 0.8),
    }),
    peep(160, 149, 13, "iron"),
    hang("cheese-wedge", "cheese", 182, 150, 10),
    peep(201.5, 149, 10, "fur"),
    walking("fur", 112, 212, 56, { hat: thing("robin-hood-hat", "leaf") }),
    mirror(
      mouse("iron", 244, 214, 50, {
        hat: thing("skimmer-hat", "gold"),
        held: thing("basket", "gold"),
      }),
      244,
    ),
    silhouette("high-grass", "#5a4420", 8, 226, 38),
  ),
);
