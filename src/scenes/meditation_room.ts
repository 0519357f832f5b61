import {
  box,
  cut,
  fade,
  floor,
  glow,
  hang,
  INK,
  light,
  line,
  mouse,
  piece,
  round,
  scene,
  silhouette,
  states,
  thing,
} from "#drawings/scene";

/** Among candles a monk thinks of nothing. */
export default states({}, () =>
  scene(
    fade(box(0, 0, 350, 160), ["#3c3458", "#7a5c7c"]),
    piece(round(175, 84, 72), "wood"),
    fade(round(175, 84, 63), ["#4a70a8", "#b0a8cc", "#ffd8a8"]),
    piece(round(206, 58, 13), "gold", { line: 1.2 }),
    cut(
      silhouette("peaks", "#7a7ca8", 152, 146, 80) +
        silhouette("bamboo", "#3c5a4c", 128, 150, 74) +
        silhouette("bonsai-tree", "#4a3a5c", 214, 144, 40),
      round(175, 84, 62),
    ),
    line("M112 84h126M175 21v126", "#5e3518", 3),
    ...[24, 302].map(
      x =>
        piece(box(x, 20, 24, 100), "bone", {
          inside: line(
            `M${x + 8} 34q8 4 6 14t-4 14M${x + 6} 78h12M${x + 12} 70v22`,
            "#b23a2e",
            2.4,
          ),
        }) +
        piece(box(x - 3, 16, 30, 6), "wood") +
        piece(box(x - 3, 118, 30, 6), "wood"),
    ),
    floor(156, ["#a87c5c", "#4c3040"]),
    line("M-10 176h370M-10 198h370M70 156l-30 64M175 156v64M280 156l30 64", INK, 1, 0.25),
    piece("M112 196q63-12 126 0 4 16-8 18-55 8-110 0-12-2-8-18z", "cloth", {
      inside: line("M116 204q60-8 118 0", "#ffd27a", 1.8, 0.8),
    }),
    glow(175, 144, 76, "#fff0b0", 0.55),
    mouse("bone", 175, 201, 88, { hat: thing("lotus-flower", "petal") }, "asleep"),
    light(175, 140, 250, "#140c30", 0.5),
    ...[
      [52, 206, 26],
      [84, 214, 22],
      [262, 214, 22],
      [300, 206, 26],
    ].map(
      ([x = 0, y = 0, size = 0]) =>
        hang("candle-light", "gold", x, y, size) +
        glow(x, y - size * 0.8, size * 1.3, "#ffc05a", 0.6),
    ),
  ),
);
