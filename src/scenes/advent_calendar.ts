/*
 * Draws an upright picture as SVG text, from small functions that each return the markup of one
 * thing. SVG paints later shapes over earlier ones, so the list in the scene runs from the sky
 * through hills, trees and house to the mice and gifts in front, with the falling snow and the
 * string of lights last.
 */
import {
  box,
  fade,
  flat,
  glow,
  hang,
  INK,
  line,
  lit,
  mirror,
  moon,
  mouse,
  move,
  piece,
  rod,
  round,
  scene,
  shadow,
  stars,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { snowyPine } from "#scenes/parts/winter";

const WIDTH = 240;
/**
 * Also sets how far the snow reaches down. The far snow's curve ends at y 172 and goes down by 300
 * - 170 = 130 to 302, just past the lower edge, so no gap shows. Most other places are fixed
 * numbers and don't move with this.
 */
const HEIGHT = 300;

const BULBS = ["#f05a4a", "#ffd75e", "#7cc24a", "#5fb4e8", "#ee82a8"];

/** Lights on a string from one side to the other. */
const garland = (y: number, sag: number): string =>
  line(`M-4 ${y}q62 ${sag} 124 0t124 0`, INK, 2.4) +
  [14, 40, 66, 92, 146, 172, 198, 224]
    .map((x, index) => {
      // Where the bulb hangs within its half of the string, which is 124 wide: near 0 in the
      // middle and towards -1 or 1 at the ends. For x 172 the remainder is 48, which gives about
      // -0.19.
      const at = ((x % 124) - 60) / 62;
      // A quadratic curve reaches half the height of its control point, hence sag / 2. The t in
      // the path mirrors the curve, so the second half arches upwards and needs the minus sign.
      // With y and sag 14, the bulb at x 66 sits at about 25.9 and the one at 172 at about 12.3,
      // both including the 5 that lowers them from the string.
      const dip = y + (x < 120 ? 1 : -1) * (sag / 2) * (1 - at * at) + 5;
      // Eight bulbs share five colours, so the sixth starts again with the first. The remainder
      // always lies inside the list, and the empty string only satisfies the type.
      const colour = BULBS[index % BULBS.length] ?? "";
      return (
        glow(x, dip, 13, colour, 0.7) +
        `<path d="${round(x, dip, 4.4, 5.6)}" fill="${colour}" stroke="${INK}" stroke-width="1.6"/>`
      );
    })
    .join("");

/** Of gingerbread, with a roof of sugar, and somebody is at home. */
const house = (x: number, foot: number): string =>
  move(
    [
      shadow(0, 0, 128),
      piece("M28-116h18v34H28z", "cloth", {
        inside: line("M28-106h18M28-96h18", "#fff6e2", 2.4),
      }),
      piece("M26-120h22v8H26z", "snow"),
      piece("M-50 0v-58l50-40 50 40V0z", "wood", {
        inside: line("M-44-6q10-8 20 0t20 0 20 0 20 0", "#fff6e2", 3),
      }),
      piece("M0-108L-66-56q-6 10 4 14 8 3 16-6L0-86l46 38q8 9 16 6 10-4 4-14z", "snow"),
      [-46, -30, -14, 14, 30, 46]
        .map((at, index) =>
          piece(round(at, -104 + Math.abs(at) * 0.86 + 12, 4.6), index % 2 ? "cloth" : "leaf", {
            line: 1.2,
          }),
        )
        .join(""),
      piece("M-12 0v-30q12-14 24 0V0z", "cloth"),
      flat(round(7, -16, 2), "#ffe27a"),
      lit(-31, -14, 17),
      lit(31, -14, 17),
      lit(0, -56, 14),
      line("M-31-28v14M-38-21h14M31-28v14M24-21h14", INK, 1.4),
    ].join(""),
    x,
    foot,
  );

const gift = (x: number, foot: number, size: number, paper: "leaf" | "petal" | "ice"): string =>
  move(
    piece("M-14-22h28V0h-28z", paper, { line: 1.6 }) +
      piece("M-3-22h6V0h-6z", "gold", { line: 1.2 }) +
      piece("M0-22c-4-12-18-12-18-4s12 6 18 4zM0-22c4-12 18-12 18-4s-12 6-18 4z", "gold", {
        line: 1.4,
      }),
    x,
    foot,
    size,
  );

/**
 * The sweet's centre is 42 above the foot with a radius of 13, so its lower edge, at 29, covers
 * the top of the stick at 34. It must be drawn after the stick to hide that joint.
 */
const lollipop = (x: number, foot: number): string =>
  rod(`M${x} ${foot}v-34`, 3, "#d9cdb4", "#ffffff") +
  piece(round(x, foot - 42, 13), "cloth", {
    inside: line(`M${x} ${foot - 42}q8-8 8 2t-14 6-4-18 18 2`, "#fff6e2", 3),
  });

/** Christmas Eve in the village of sweets. Every window of the calendar shows a piece of it. */
export default states(
  {},
  () =>
    scene(
      fade(box(0, 0, WIDTH, 190), ["#1d2a66", "#5a5cab", "#d59bb4", "#f8d9b8"]),
      stars(11, 44, 120),
      moon(188, 70, 21),
      piece(round(60, 64, 17, 20), "ember", {
        inside: line("M60 44v40M50 46q-6 18 0 36M70 46q6 18 0 36", "#fff6e2", 2),
      }) +
        line("M49 80l6 14M71 80l-6 14", INK, 1.6) +
        piece("M52 94h16l-2 11H54z", "wood", { line: 1.4 }),
      flat("M-4 178l34-34 26 22 34-40 40 42 30-26 36 34 30-20 20 20v30H-4z", "#8f94cf", 0.8),
      flat("M30 144l12 11-8 4-8-4-6 3zM90 126l15 16-10 4-8-6-9 6-6-1z", "#ffffff", 0.8),
      fade(`M-4 186q60-20 124-6t124-8v${HEIGHT - 170}H-4z`, ["#ffffff", "#c9dbf7", "#9fbbe6"]),
      snowyPine(24, 192, 62),
      snowyPine(54, 186, 42),
      snowyPine(216, 190, 70),
      snowyPine(186, 184, 40),
      house(122, 222),
      glow(122, 206, 74, "#ffc56a", 0.28),
      lollipop(50, 232),
      lollipop(196, 230),
      flat(`M-4 246q70-16 130 0t120-8v${HEIGHT - 230}H-4z`, "#ffffff"),
      mouse("fur", 60, 280, 58, { hat: thing("santa-hat", "cloth") }, "up"),
      gift(104, 282, 1, "leaf"),
      gift(130, 286, 0.8, "petal"),
      mirror(walking("iron", 56, 284, 56, { hat: thing("winter-hat", "leaf") }), 120),
      gift(214, 290, 0.9, "ice"),
      hang("candy-canes", "cloth", 20, 290, 26),
      flat(
        [
          [16, 30],
          [44, 112],
          [88, 42],
          [112, 98],
          [150, 40],
          [168, 116],
          [222, 30],
          [232, 110],
          [20, 150],
          [148, 148],
          [84, 236],
          [226, 250],
          [34, 240],
        ]
          .map(([x = 0, y = 0], index) => round(x, y, 1.6 + (index % 3) * 0.6))
          .join(""),
        "#ffffff",
        0.9,
      ),
      garland(14, 14),
    ),
  () => [WIDTH, HEIGHT],
);
