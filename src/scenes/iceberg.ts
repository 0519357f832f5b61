/*
 * Draws the iceberg in one of six states, chosen by `depth`. A number shows the berg from the
 * side, with the drill at a matching height between four inhabited rooms; a word shows a single
 * hall from within. The rooms and the `hidden` hall never change and are built once at loading,
 * while `mountain` and `lair` draw anew from what they are given. Only the side view calls `sky`;
 * the halls fill their whole background themselves.
 */
import {
  box,
  climbing,
  cloud,
  fade,
  flat,
  glints,
  glow,
  ground,
  hang,
  INK,
  line,
  mouse,
  peep,
  piece,
  rod,
  round,
  scene,
  silhouette,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";

/**
 * The outline has a level saddle at y 52, from x 158 to 194. The derrick, between 160 and 190, and
 * the shaft, between 159 and 191, are placed to fit it. The white cap in `mountain` repeats these
 * upper points, so a change here has to be made there too.
 */
const BERG =
  "M26 84L40 50l22 6 18-28 24 14 22-20 32 30h36l20-22 24 10 22-16 26 32 24 4 16 26-10 40 10 44-22 44-12 20H48l-12-24-14-40 12-42z";

/** A hollow in the ice, with a floor at `foot`. */
const room = (x: number, foot: number, width: number, height: number, content: string): string => {
  // The dark outline is painted first and the gradient over it along the same path, which leaves
  // the outer half of the stroke to be seen. The floor and then the content follow, so that those
  // who live there stand in front.
  const half = width / 2;
  // The three curves go 0.6, 0.9 and 0.5 of `half` to the right, which together is the whole
  // width: 25.2, 37.8 and 21 for a width of 84. The rise of 0.94 of the height is taken back by
  // the last curve, so the path ends level with the floor. Other factors have to keep both sums.
  const d = `M${x - half} ${foot}q-6-${height * 0.7} ${half * 0.6}-${height * 0.94}q${half * 0.4}-6 ${half * 0.9} 0q${half * 0.6} ${height * 0.2} ${half * 0.5} ${height * 0.94}z`;
  return [
    `<path d="${d}" fill="#16305a" stroke="${INK}" stroke-width="3.4" stroke-linejoin="round"/>`,
    fade(d, ["#16305a", "#4c86b8"]),
    line(`M${x - half + 1} ${foot}h${width - 3}`, "#eaf7ff", 2.4),
    content,
  ].join("");
};

/** The rooms on the way down. */
const ROOMS = [
  room(
    96,
    122,
    84,
    44,
    mouse("iron", 78, 121, 30, { hat: thing("mining-helmet", "gold") }) +
      hang("mine-wagon", "wood", 112, 121, 26),
  ),
  room(
    254,
    122,
    84,
    44,
    mouse("bone", 254, 121, 36, { held: thing("spiked-mace", "iron") }, "fierce"),
  ),
  room(
    96,
    184,
    84,
    44,
    mouse("fur", 78, 183, 30, {}, "up") + hang("rolling-bomb", "night", 112, 183, 24),
  ),
  room(
    254,
    184,
    84,
    44,
    mouse("iron", 242, 183, 32, { hat: thing("pointy-hat", "petal") }, "fierce") +
      hang("crystal-growth", "petal", 276, 183, 24),
  ),
];

/**
 * Painted after the shaft and before the drill, so that its legs stand over the opening and the
 * drill's rod, which begins at 22, hangs in front of it.
 */
const derrick =
  rod("M160 66L174 18L190 66M165 48h20", 3.6, "#8f5730", "#e9ba8a") +
  piece("M166 14h18v7h-18z", "gold");

/** A drill whose point is at `foot`. */
const drill = (foot: number): string =>
  [
    rod(`M175 22V${foot - 40}`, 1.6, "#c9a35e", "#fff0c0"),
    piece(`M162 ${foot - 42}h26v22h-26z`, "gold", {
      inside: line(`M160 ${foot - 36}h30`, INK, 1, 0.4),
    }),
    flat(round(175, foot - 31, 8), INK) + flat(round(175, foot - 31, 6.6), "#cfeaff"),
    peep(175, foot - 30, 15, "fur"),
    piece(`M162 ${foot - 20}h26l-13 22z`, "iron", {
      inside: line(
        `M160 ${foot - 12}l28-6M164 ${foot - 5}l20-6M168 ${foot + 2}l12-5`,
        INK,
        1.2,
        0.6,
      ),
    }),
  ].join("");

/**
 * The shaft starts at 66, where the derrick's legs end, and its tip lies 14 below `foot`.
 * `mountain` passes 6 less than the drill's foot, so for a drill at 126 the tip is at 134, a
 * little under the drill's own point at 128.
 */
const cut = (foot: number): string =>
  fade(`M159 66h32v${foot - 66}l-16 14-16-14z`, ["#0f2a52", "#1d4a7c"]) +
  line(`M159 68V${foot}l16 14 16-14V68`, "#d8f0ff", 1.6, 0.8) +
  line(
    `M152 ${foot + 6}l-9-4M154 ${foot + 16}l-8 5M198 ${foot + 6}l9-4M196 ${foot + 16}l8 5`,
    "#ffffff",
    1.6,
    0.9,
  );

/** Below the ice sheet a mouse drills its way down, past those who live there. */
const mountain = (foot: number): string =>
  scene(
    sky("#5fa6d8", "#bfe2f2", "#f2fafd"),
    glow(30, 8, 130, "#ffffff", 0.8),
    cloud(262, 34, 46),
    fade(box(0, 74, 350, 146), ["#3f8fc0", "#15406f", "#0b2348"]),
    glints(3, 0, 78, 350, 14),
    piece(BERG, "ice", {
      inside: [
        fade(box(-20, 76, 400, 150), ["#7db7de00", "#3f78b0", "#1f4a86"]),
        flat(
          "M20 84L40 50l22 6 18-28 24 14 22-20 32 30h36l20-22 24 10 22-16 26 32 24 4 20 30-16-6-24 6-30-10-26 10-30-8-30 8-34-8-26 8-36-8-22 8-30-6z",
          "#ffffff",
          0.92,
        ),
        line(
          "M40 92l-8 40 14 30M322 96l10 40-12 40M136 96l-8 26M214 90l8 30M130 180l10 26M222 176l-8 30",
          "#ffffff",
          1.4,
          0.35,
        ),
      ].join(""),
    }),
    ...ROOMS,
    cut(foot - 6),
    derrick,
    drill(foot),
  );

/** The lowest hall: the queen of the ice looks down at whoever comes in through the ceiling. */
const lair = (isDeep: boolean): string =>
  scene(
    fade(
      box(0, 0, 350, 220),
      isDeep ? ["#1a1046", "#3a2a78", "#6a4aa0"] : ["#0f2a52", "#2f69a0", "#7fbbe0"],
    ),
    flat(
      "M0 0h350v40l-24 26-14-30-26 44-18-40-30 22-16-26-24 30-20-34-26 46-18-44-30 24-20-30-26 46-18-40-10 20z",
      isDeep ? "#120b36" : "#0b2348",
      0.75,
    ),
    glow(196, 96, 120, isDeep ? "#d08cff" : "#dff4ff", 0.55),
    piece(
      "M136 184l-12-96 22 18 8-52 24 34 18-60 18 60 24-34 8 52 22-18-12 96z",
      isDeep ? "petal" : "ice",
      {
        inside: line("M154 60l6 60M196 30v60M238 60l-6 60", "#ffffff", 1.6, 0.5),
      },
    ),
    ground(
      [
        [-10, 176],
        [120, 186],
        [230, 182],
        [360, 176],
      ],
      isDeep ? ["#8a6ac0", "#2a1a5c"] : ["#e6f6ff", "#5f9dcb", "#2f69a0"],
      "#ffffff",
    ),
    mouse(
      isDeep ? "fur" : "iron",
      196,
      184,
      92,
      {
        hat: thing("crown", isDeep ? "gold" : "ice"),
        behind: thing("cloak", isDeep ? "night" : "petal"),
      },
      "fierce",
    ),
    stand("crystal-growth", isDeep ? "petal" : "ice", 292, 196, 44),
    rod("M66 -6V112", 1.6, "#c9a35e", "#fff0c0"),
    climbing("fur", 66, 132, 50, { hat: thing("mining-helmet", "gold") }),
    flat("M-10 220v-30l40 8 30 22zM360 220v-26l-40 12-26 14z", isDeep ? "#120b36" : "#0b2348"),
  );

/** Under the berg: old treasure that few have seen. */
const hidden = scene(
  fade(box(0, 0, 350, 220), ["#0c2a48", "#1f6a80", "#5fc0b8"]),
  glow(180, 120, 130, "#c8fff0", 0.5),
  flat(
    "M0 0h350v34l-30 20-20-24-34 34-26-34-30 20-34-22-20 34-34-30-30 26-28-34-30 34-24-20z",
    "#08203c",
    0.8,
  ),
  silhouette("greek-temple", "#2b8090", 180, 150, 120),
  ground(
    [
      [-10, 160],
      [90, 172],
      [200, 158],
      [360, 170],
    ],
    ["#8fe0d0", "#1f6a80", "#0c2a48"],
    "#e0fff6",
  ),
  stand("open-treasure-chest", "gold", 230, 186, 68),
  stand("crystal-growth", "ice", 300, 180, 50),
  stand("crystal-growth", "petal", 34, 188, 46),
  walking("fur", 128, 192, 62, {
    hat: thing("mining-helmet", "gold"),
    held: thing("old-lantern", "gold"),
  }),
  glow(152, 170, 46, "#ffe6a0", 0.55),
  flat("M-10 220v-14q60-10 120 14zM360 220v-20q-70-6-110 20z", "#08203c"),
);

/** `depth`: how many feet the drill has come down, or a hall of its own. */
export default states({ depth: [0, 600, 1800, "lair", "hidden", "deep"] }, ({ depth }) => {
  // Every 25 feet are one unit down from 102, so 0, 600 and 1800 put the drill at 102, 126 and
  // 174. The last two are beside the upper rooms, with their floor at 122, and the lower ones, at
  // 184.
  if (typeof depth === "number") return mountain(102 + Math.round(depth / 25));
  // The two remaining words share `lair`: "deep" gives it the violet colours and "lair" the blue
  // ones.
  return depth === "hidden" ? hidden : lair(depth === "deep");
});
