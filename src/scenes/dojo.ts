import {
  box,
  fade,
  floor,
  glow,
  hang,
  INK,
  light,
  line,
  mirror,
  mouse,
  piece,
  round,
  scene,
  silhouette,
  states,
  thing,
  walking,
} from "#drawings/scene";

/** On the mats two fighters bow, and a gong waits to be struck. */
export default states({}, () =>
  scene(
    fade(box(0, 0, 350, 160), ["#8a5a3c", "#c89864"]),
    // Walls of paper.
    ...[10, 94, 178, 262].map(x =>
      piece(box(x, 26, 78, 122), "bone", {
        inside: line(`M${x + 26} 26v122M${x + 52} 26v122M${x} 66h78M${x} 106h78`, "#8f5730", 2.4),
      }),
    ),
    silhouette("bonsai-tree", "#b8a888", 50, 138, 56),
    silhouette("bamboo", "#b8a888", 300, 144, 66),
    piece("M-10 12h370v12H-10z", "cloth"),
    piece("M-10-6h370v12H-10z", "wood"),
    piece("M146 24h58v74h-58z", "bone"),
    hang("yin-yang", "night", 175, 84, 42),
    piece("M142 20h66v7h-66zM142 96h66v7h-66z", "wood"),
    floor(152, ["#d8cc8a", "#94a050"]),
    line(
      "M60 152L10 222M150 152l-20 70M240 152l20 70M320 152l50 70M-10 178h370M-10 200h370",
      "#5a6430",
      2,
      0.6,
    ),
    // The gong.
    piece("M284 168V92h8v76zM336 168V92h8v76z", "cloth"),
    piece("M276 86h76v9h-76z", "cloth"),
    line("M300 95v10M328 95v10", INK, 1.4),
    piece(round(314, 122, 20), "gold"),
    line(round(314, 122, 12), "#8a5c14", 1.6, 0.7),
    walking("fur", 108, 208, 74, {
      hat: thing("ninja-mask", "cloth"),
      held: thing("katana", "iron"),
    }),
    mirror(
      walking("iron", 232, 208, 74, {
        hat: thing("ninja-mask", "night"),
        held: thing("nunchaku", "wood"),
      }),
      232,
    ),
    mouse("bone", 40, 186, 50, { beard: thing("beard", "bone") }, "asleep"),
    light(175, 110, 260, "#2a0c10", 0.34, "#ffd08a"),
    ...[96, 254].map(
      x =>
        line(`M${x} 24v10M${x} 60v12`, INK, 1.4) +
        piece(round(x, 48, 13, 11), "cloth", {
          inside: line(`M${x - 14} 44h28M${x - 14} 52h28`, INK, 1, 0.35),
        }) +
        piece(`M${x - 6} 34h12v4h-12zM${x - 6} 58h12v4h-12z`, "gold", { line: 1.2 }) +
        glow(x, 48, 36, "#ffb45a", 0.6),
    ),
  ),
);
