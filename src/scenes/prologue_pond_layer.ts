import {
  box,
  cloud,
  fade,
  flat,
  glints,
  ground,
  hang,
  line,
  move,
  ridge,
  round,
  scene,
  silhouette,
  stand,
  states,
} from "#drawings/scene";

const WIDTH = 720;

/** A shape that changes its colour from left to right, because the boat leaves the shore that way. */
const along = (d: string, name: string, from: string, to: string): string =>
  `<linearGradient id="${name}"><stop offset=".2" stop-color="${from}" stop-opacity="0"/><stop offset=".85" stop-color="${to}"/></linearGradient><path d="${d}" fill="url(#${name})"/>`;

const wave = (y: number, height: number): string =>
  `M-10 ${y}${`q15-${height} 30 0t30 0`.repeat(13)}V240H-10z`;

const LAYERS = {
  /** Sky and hills. */
  far: () => [
    fade(box(0, 0, WIDTH, 140), ["#5fa8b8", "#b8dcc0", "#f6f0cc"]),
    along(box(0, 0, WIDTH, 140), "dusk", "#33476e", "#33476e"),
    cloud(90, 46, 60),
    cloud(250, 34, 44),
    cloud(400, 30, 50),
    ridge("hills", 5, 92, 34, "#8fb890"),
    move(ridge("hills", 9, 96, 30, "#6f969a"), 330, 0),
  ],
  /** The water, deeper and deeper. */
  middle: () => [
    silhouette("pine-tree", "#5a8a5c", 30, 132, 62),
    silhouette("pine-tree", "#6a9a6a", 66, 130, 44),
    silhouette("pine-tree", "#6a9a6a", 250, 130, 40),
    silhouette("pine-tree", "#5a8a5c", 286, 132, 56),
    fade(box(0, 126, WIDTH, 94), ["#a8dcc8", "#4f9f9a", "#2b6a70"]),
    along(box(0, 126, WIDTH, 94), "depth", "#123a58", "#101f3a"),
    glints(7, 20, 134, 680, 60, "#ffffff", 26),
    line("M40 128h26M96 130h18M280 129h30", "#ffffff", 2, 0.5),
    ground(
      [
        [-10, 150],
        [50, 156],
        [96, 178],
        [130, 224],
      ],
      ["#9cc468", "#55802f"],
      "#dcee9c",
    ),
    stand("wooden-sign", "wood", 34, 164, 30),
  ],
  /** The things that swim before the boat. */
  near: () => [
    silhouette("high-grass", "#284a24", 18, 226, 76),
    silhouette("high-grass", "#284a24", 70, 228, 48),
    hang("lily-pads", "leaf", 274, 208, 40),
    hang("lily-pads", "leaf", 372, 210, 40),
    silhouette("tropical-fish", "#123a58", 470, 212, 30),
    flat(wave(210, 9), "#1b4a68", 0.55),
    silhouette("shark-fin", "#0d1a30", 640, 214, 34),
  ],
  clouds: () => [
    fade(
      [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16]
        .map(index => round(index * 45, 6 + (index % 3) * 8, 36))
        .join(""),
      ["#2a2c4e", "#565c80"],
    ),
  ],
};

/** The pond in planes that slide past each other when the boat goes farther out. 720 × 220. */
export default states(
  { layer: ["far", "middle", "near", "clouds"] },
  ({ layer }) => scene(...LAYERS[layer as keyof typeof LAYERS]()),
  [WIDTH, 220],
);
