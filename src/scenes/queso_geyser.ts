/*
 * Draws the four stages of a geyser of cheese: gathering wood, corked, erupting, and the treasure
 * in a nest. The same cone serves the first three, with steam, a cork or a fountain laid over it;
 * the last leaves it out. `size` changes the cork, the fountain, the number of treasures or the
 * stored cork, depending on the stage. The ground is painted after the geyser and covers its foot,
 * and nest and mice come after the ground.
 */
import {
  cast,
  flat,
  glow,
  ground,
  hang,
  INK,
  line,
  mirror,
  mouse,
  move,
  piece,
  rod,
  round,
  scene,
  shadow,
  stand,
  states,
  steam,
  thing,
  walking,
} from "#drawings/scene";
import { canyon } from "#scenes/parts/canyon";

/**
 * The cone is centred on x = 196 with its foot at y 180, and cork, fountain and steam rely on
 * both. When the geyser is shrunk to 0.86, the foot comes to 154.8, and the shift of 180 × 0.14 =
 * 25.2 brings it back to 180.
 */
const cone = [
  cast(196, 178, 170, 50),
  piece("M96 180q44-16 62-84h76q18 68 62 84z", "ember", {
    inside:
      flat("M234 96q18 68 62 84h-60q-16-40-16-84z", "#4a1608", 0.28) +
      line("M150 130q8 6 4 20M176 110l-6 26M212 112l8 30M236 140l10 16", INK, 1.2, 0.35),
  }),
  piece("M150 98q4-12 46-12t46 12q-6 8-46 8t-46-8z", "gold"),
  flat("M158 97q6-7 38-7t38 7q-8 5-38 5t-38-5z", "#5a1c0c"),
].join("");

/** The larger the cork, the more iron holds it. */
const cork = (size: number): string => {
  // Half the width of the cork's head; the shaft is 5 narrower on each side. A size of 1 gives 19
  // and a size of 5 gives 27.
  const half = 17 + size * 2;
  // Falls as the cork grows, since smaller y is higher: 64 for size 1, 40 for size 5. The shaft
  // takes its length from it, so its lower end stays at y 99 in the mouth of the cone.
  const top = 70 - size * 6;
  // The head is painted over the upper end of the shaft. Iron is added by steps: a band from size
  // 2, and from size 3 also two struts from the rim of the cone to the head.
  return [
    piece(
      `M${196 - half + 5} 99V${top + 16}h${2 * half - 10}v${83 - top}q-${half - 5} 6-${2 * half - 10} 0z`,
      "wood",
      {
        inside: flat(round(186, 84, 2) + round(204, 78, 2.4) + round(196, 92, 1.8), "#5e3518", 0.6),
      },
    ),
    piece(
      `M${196 - half} ${top + 18}q0-20 ${half}-20t${half} 20q-${half} 7-${2 * half} 0z`,
      "wood",
      { inside: flat(round(188, top + 10, 2) + round(206, top + 12, 2.4), "#5e3518", 0.6) },
    ),
    size > 1
      ? rod(`M${196 - half + 4} 88q${half - 4} 6 ${2 * half - 8} 0`, 3, "#7f8894", "#f2f4f7")
      : "",
    size > 2
      ? rod(
          `M148 98L${196 - half} ${top + 18}M244 98L${196 + half} ${top + 18}`,
          3,
          "#7f8894",
          "#f2f4f7",
        )
      : "",
    steam([
      [150, 84, 5 + size],
      [144, 72, 4 + size],
      [244, 82, 5 + size],
      [250, 68, 4 + size],
    ]),
  ].join("");
};

/** A jet that bends over to one side and falls. */
const jet = (reach: number, top: number, half: number): string =>
  piece(
    `M${half} ${top + 16}Q${reach * 0.8} ${top - 12} ${reach} ${top + 24 + reach * 0.7}Q${reach * 0.7} ${top + 18} ${half} ${top + 34}z`,
    "cheese",
    {
      inside: line(
        `M${half} ${top + 20}Q${reach * 0.72} ${top} ${reach * 0.92} ${top + 10 + reach * 0.5}`,
        "#fffbe0",
        1.6,
        0.8,
      ),
    },
  );

const fountain = (size: number): string => {
  // The eruption climbs by 12 for each size, from 62 at size 1 to 14 at size 5, while the column
  // keeps its foot at y 98.
  const top = 74 - size * 12;
  const half = 9 + size * 2.6;
  // Two jets for the right side, the second shorter and 16 lower. Size 1 reaches 35 and 19, size 5
  // reaches 87 and 47. They start 2 inside the edge of the column, so that no gap shows between
  // them.
  const jets = [22 + size * 13, 12 + size * 7].map((reach, index) =>
    jet(reach, top + index * 16, half - 2),
  );
  // Everything is drawn round x = 0, which lets each jet be mirrored there for the left side, and
  // only then moved to the cone's middle at 196. The jets come before the column, which hides
  // their roots. One to five drops fly off, as many as the size.
  return move(
    [
      glow(0, top + 20, 40 + size * 16, "#ffe27a", 0.6),
      ...jets.map(one => one + mirror(one, 0)),
      piece(
        `M${-half} 98q3-40 0-${96 - top}q${half}-22 ${2 * half} 0q-3 40 0 ${96 - top}z`,
        "cheese",
        {
          inside: line(
            `M${-half * 0.4} ${top + 12}v${84 - top}M${half * 0.3} ${top + 16}v${76 - top}`,
            "#fffbe0",
            2.4,
            0.8,
          ),
        },
      ),
      piece(
        `M${-half - 6} ${top + 12}q-8-12 4-16q2-16 ${half + 2}-15t${half + 2} 15q12 4 4 16q-${half + 6} 8-${2 * half + 12} 0z`,
        "cheese",
      ),
      ...[
        [-50, 6],
        [44, -2],
        [-30, -12],
        [62, 22],
        [-68, 30],
      ]
        .slice(0, size)
        .map(([x = 0, y = 0]) => piece(round(x, top + y, 3.6), "cheese", { line: 1.2 })),
    ].join(""),
    196,
    0,
  );
};

/**
 * The first `size` treasures are laid in, so the order of the list decides what is added next, and
 * 0 leaves only the dragon and the wood. The wood is painted last and covers what reaches below
 * its rim. `String` and `Number` are there because rows of mixed values lose the type of each
 * place.
 */
const nest = (size: number): string =>
  [
    shadow(196, 192, 150),
    ...[
      ["gold-nuggets", 150, 40],
      ["gem-chain", 236, 36],
      ["open-treasure-chest", 196, 50],
      ["crown", 170, 30],
      ["gold-bar", 222, 32],
    ]
      .slice(0, size)
      .map(([icon, x, width]) => hang(String(icon), "gold", Number(x), 170, Number(width))),
    hang("dragon-head", "cloth", 254, 168, 60),
    piece("M118 162q78 22 156 0q-2 34-38 36h-80q-36-2-38-36z", "wood", {
      inside: line(
        "M118 168l60 26M140 170l70 26M176 174l60 20M214 174l40 14M150 196l50-22M190 198l60-28M126 180l36-8",
        "#5e3518",
        2.2,
        0.8,
      ),
    }),
  ].join("");

/** The geyser itself: a gauge stands at its right when it is corked, and the way to the canyon at its left. */
const geyser = (content: string, middle = 196): string =>
  middle === 196 ? cone + content : move(cone + content, middle - 196 * 0.86, 180 * 0.14, 0.86);

/**
 * Two mice build a cork for a geyser of cheese; the pressure grows until it erupts.
 * `stage`: what happens. `size`: of the cork, the eruption or what lies in the dragon's nest; 0 for an empty one.
 */
export default states(
  { stage: ["collecting", "corked", "eruption", "claim"], size: [1, 0, 2, 3, 4, 5] },
  ({ stage, size }) =>
    scene(
      canyon(stage === "eruption" ? "hot" : "plain", 12),
      stage === "corked" ? geyser(cork(size), 168) : "",
      stage === "eruption" ? geyser(fountain(size), 250) : "",
      stage === "collecting"
        ? geyser(
            steam([
              [196, 80, 7],
              [202, 66, 9],
              [196, 48, 11],
            ]),
          )
        : "",
      ground(
        [
          [-10, 176],
          [196, 172],
          [360, 180],
        ],
        ["#cc7a44", "#7c3c20"],
        "#f6b888",
      ),
      stage === "claim" ? nest(size) : "",
      stage === "collecting"
        ? walking("fur", 92, 206, 58, {
            hat: thing("western-hat", "wood"),
            held: thing("log", "wood"),
          }) +
            stand("champagne-cork", "wood", 196, 208, 36 + size * 5) +
            mirror(walking("iron", 276, 208, 54, { held: thing("flat-hammer", "iron") }), 276)
        : mouse("fur", 74, 208, 56, { hat: thing("western-hat", "wood") }, "up") +
            (stage === "claim" ? "" : mirror(mouse("iron", 296, 210, 50, {}, "up"), 296)),
    ),
);
