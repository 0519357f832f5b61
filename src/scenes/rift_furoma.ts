import {
  air,
  box,
  cast,
  fade,
  flat,
  floor,
  glow,
  ground,
  INK,
  light,
  line,
  lit,
  mirror,
  mouse,
  move,
  piece,
  planks,
  ridge,
  rod,
  round,
  scene,
  shadow,
  silhouette,
  sky,
  somebody,
  stand,
  stars,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";

/** Curved eaves on each storey, from the ground up. Its tip stays below the sign. */
const pagoda = move(
  [
    cast(226, 178, 90, 50),
    ...[
      [142, 64],
      [108, 52],
      [76, 40],
    ].flatMap(([top = 0, half = 0], storey) => [
      piece(box(226 - half + 16, top, 2 * half - 32, 36), storey === 1 ? "bone" : "cloth", {
        inside: planks(226 - half + 16, top, 2 * half - 32, 36, 11),
      }),
      piece(
        `M${226 - half - 6} ${top + 1}q16-2 22-20h${2 * half - 32}q6 18 22 20q${-half - 6} 8 ${-2 * half - 12} 0z`,
        "petal",
        {
          inside: line(
            `M${226 - half} ${top - 7}h${2 * half}M${226 - half} ${top - 13}h${2 * half}`,
            INK,
            0.9,
            0.3,
          ),
        },
      ),
    ]),
    piece("M221 58l5-24 5 24z", "gold"),
  ].join(""),
  20,
  16,
  0.91,
);

/** A mouse of iron, with one light in its chest for each charge. */
const droid = (x: number, foot: number, size: number, charge: number): string =>
  move(
    [
      shadow(50, 118, 92),
      piece("M26 96h18v20H22zM56 96h18l4 20H56z", "iron"),
      piece("M4 58l18-6 4 14-16 16-12-6zM96 58l-18-6-4 14 16 16 12-6z", "night"),
      piece("M24 50h52l6 30-12 20H30L18 80z", "iron", {
        inside: line("M24 88h52M50 50v8", INK, 1.2, 0.5),
      }),
      piece(
        "M10 12a15 15 0 0 1 24-10l8 14-14 16A15 15 0 0 1 10 12zM90 12a15 15 0 0 0-24-10l-8 14 14 16A15 15 0 0 0 90 12z",
        "night",
      ),
      piece("M26 22q24-18 48 0l4 18-14 14H36L22 40z", "iron", {
        inside: line("M50 12v12", INK, 1.2, 0.5),
      }),
      flat("M30 27h14v8H30zM56 27h14v8H56z", INK),
      flat("M32 29h10v4H32zM58 29h10v4H58z", charge ? "#6ff0ff" : "#5a6478"),
      flat(round(50, 44, 4, 3), "#d96a5c"),
      piece("M32 62h36v16H32z", "night"),
      ...[0, 1, 2].map(light =>
        flat(box(35 + light * 11, 65, 8, 10), light < charge ? "#8affb0" : "#2b2a50"),
      ),
    ].join(""),
    x - size / 2,
    foot - size * 1.16,
    size / 100,
  );

/**
 * A learned mouse loads a droid of iron for its fight in the pagoda.
 * `in_pagoda`: in the pagoda, or before it. `charge`: lights in the droid's chest.
 */
export default states(
  { in_pagoda: [false, true], charge: [2, 0, 1, 3] },
  ({ in_pagoda, charge }) =>
    !in_pagoda
      ? scene(
          sky("#3c2a78", "#a060b0", "#f2b0c4"),
          stars(6, 30, 70),
          glow(226, 70, 130, "#ffd0ea", 0.6),
          ridge("peaks", 7, 74, 50, "#7d58a6", "#6b4a96"),
          air("#f2b0c4", 84, 0.5),
          ground(
            [
              [-10, 150],
              [120, 138],
              [360, 146],
            ],
            ["#8a62ac", "#5f3c86"],
          ),
          pagoda,
          ground(
            [
              [-10, 178],
              [150, 172],
              [360, 180],
            ],
            ["#a078c0", "#4a2f70"],
            "#e0b8ec",
          ),
          stand("crystal-growth", "petal", 326, 196, 44),
          somebody(droid(146, 204, 72, charge)),
          mirror(mouse("bone", 62, 206, 54, { held: thing("battery-100", "leaf") }, "learned"), 62),
          somebody(
            rod("M80 188q16 16 40-6", 2.4, "#3a3a4a", "#9aa4b8"),
            charge ? glow(146, 172, 46, "#8affd0", 0.45) : "",
          ),
          lit(226, 168, 13),
          lit(226, 132, 9),
          silhouette("fern", "#24123e", 22, 226, 54),
        )
      : scene(
          fade(box(0, 0, 350, 160), ["#4a1f3c", "#9c4058"]),
          planks(0, 0, 350, 160, 34),
          piece("M-10 12h370v12H-10zM-10 34h370v7H-10z", "cloth"),
          piece("M40 34h16v128H40zM294 34h16v128h-16z", "cloth"),
          silhouette("pagoda", "#5a1f3c", 175, 140, 76),
          floor(156, ["#c98a5a", "#6a3a2a"]),
          planks(0, 156, 350, 64, 13, true),
          somebody(droid(130, 204, 96, charge)),
          mirror(
            walking("iron", 246, 204, 66, {
              hat: thing("samurai-helmet", "cloth"),
              held: thing("katana", "iron"),
            }),
            246,
          ),
          light(150, 130, 240, "#1c0828", 0.6, "#ffb45a"),
          torch(84, 96, 24),
          torch(266, 96, 24),
          somebody(
            charge ? glow(130, 168, 50, "#8affd0", 0.5) : "",
            line("M176 140l14-6M178 152l16 0M176 164l14 6", "#fff6c0", 2.6),
          ),
        ),
);
