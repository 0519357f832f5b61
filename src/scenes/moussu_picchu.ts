/*
 * Composes a temple scene from two weather levels and a switch for the fire. The levels become
 * numbers from 0 to 3; the higher one sets the sky and the gloom, while rain alone sets the clouds
 * and the drops, and wind alone the gusts and the slant of the rain. The temple is the same in
 * every state, so it is built once on loading. Layers are listed from back to front.
 */
import {
  air,
  cast,
  cloud,
  fade,
  flat,
  glow,
  ground,
  INK,
  light,
  line,
  mirror,
  mouse,
  move,
  piece,
  ridge,
  round,
  scene,
  shadow,
  silhouette,
  sky,
  stand,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";

/**
 * The position in this list is the strength used in all sums below, so the order matters. The sky
 * table has one row for each level and must grow with it.
 */
const LEVELS = ["low", "medium", "high", "max"] as const;

/**
 * `top` is the upper edge and `half` is half the width at the foot; the upper edge is 6 shorter at
 * both ends. The calls lie 22 apart while a terrace is 24 high, so each one covers the upper edge
 * of the one drawn before it.
 */
const terrace = (top: number, half: number): string =>
  piece(`M${190 - half} ${top + 24}l6-24h${2 * half - 12}l6 24z`, "bone", {
    inside: stones(190 - half, top, 2 * half, 24, top),
  });

/** It stands between the two gauges. */
const temple = move(
  [
    cast(190, 178, 200, 40),
    terrace(154, 112),
    terrace(132, 92),
    terrace(110, 72),
    terrace(88, 52),
    piece("M160 88V62h60v26z", "bone", { inside: stones(160, 62, 60, 26, 3) }),
    piece("M150 64l12-18h56l12 18z", "gold"),
    flat("M182 88V70h16v18z", "#2a1c30"),
    piece("M176 178l6-90h16l6 90z", "bone", {
      inside: line(
        Array.from({ length: 12 }, (_, step) => `M170 ${94 + step * 7}h40`).join(""),
        INK,
        1,
        0.35,
      ),
    }),
    flat(
      "M78 176l8-10 14 2 10-4 8 14zM266 178l10-12 14 4 12-2 4 10zM104 132l6-8 12 4 2 6z",
      "#5c9a3c",
    ),
  ].join(""),
  12,
  26,
  0.85,
);

/**
 * Two mice keep the fire bowl before a temple in the clouds, where rain and wind meet.
 * `rain`, `wind`: the `level` of each; both high are a storm. `torch`: the bowl burns.
 */
export default states(
  { rain: LEVELS, wind: LEVELS, torch: [true, false] },
  ({ rain, wind, torch }) => {
    // Level 0 counts as false further down: no drops, no gusts, and one single cloud. High rain
    // with medium wind gives 2 and 1: 44 drops, each moving 5 to the left on its way down, and one
    // gust line.
    const [drops, gusts] = [LEVELS.indexOf(rain), LEVELS.indexOf(wind)];
    // The stronger of the two decides, so wind without rain darkens the sky too.
    const gloom = Math.max(drops, gusts);
    // Both must be at least high. Maximal rain with medium wind has the darkest sky but no
    // lightning.
    const isStorm = drops > 1 && gusts > 1;
    // The lightning comes before the temple, which therefore stands in front of it. The light
    // follows the mice and the bowl but precedes rain and gusts, so these keep their bright
    // colours.
    return scene(
      sky(
        ...([
          ["#5aa8cc", "#b4dcd8", "#f4f0cc"],
          ["#5f98b4", "#a8c8c8", "#e4e0c4"],
          ["#50708c", "#8fa4ac", "#c4c4b4"],
          ["#34466a", "#65748c", "#9a9ca0"],
        ][gloom] ?? []),
      ),
      gloom ? "" : glow(60, 20, 140, "#fffbe0", 0.7),
      ridge(
        "peaks",
        47,
        56,
        74,
        gloom > 1 ? "#5f7c80" : "#8fbc9c",
        gloom > 1 ? "#52707a" : "#7eac8e",
      ),
      air("#e8ecd8", 84, 0.4),
      ground(
        [
          [-10, 158],
          [190, 148],
          [360, 158],
        ],
        ["#7fb04a", "#3f6a2c"],
      ),
      isStorm ? flat("M262 14l-24 42h16l-12 34 36-46h-18l18-30z", "#fff0a0") : "",
      temple,
      // As many clouds as there is rain.
      drops
        ? fade(
            Array.from({ length: 13 }, (_, puff) =>
              round(puff * 30, 2 + (puff % 3) * 4, 15 + drops * 5 + (puff % 2) * 5),
            ).join(""),
            gloom > 2 ? ["#4a5878", "#7a88a0"] : ["#c4d0d8", "#8fa4b4"],
          )
        : cloud(268, 60, 50),
      ground(
        [
          [-10, 188],
          [180, 180],
          [360, 190],
        ],
        ["#8fbc50", "#3a6228"],
        "#d0e88c",
      ),
      // The fire bowl.
      torch
        ? stand("fire-bowl", "ember", 173, 208, 54) + glow(173, 176, 60, "#ffb03a", 0.75)
        : shadow(173, 208, 44) +
            piece("M147 188q2 20 26 20t26-20z", "iron") +
            piece(round(173, 188, 26, 5), "night"),
      walking("fur", 104, 210, 60, {
        hat: thing("feather", "cloth"),
        held: thing("primitive-torch", torch ? "ember" : "wood"),
      }),
      mirror(
        mouse(
          "bone",
          244,
          208,
          54,
          { hat: thing("tribal-mask", "gold") },
          gusts > 1 ? "fierce" : "up",
        ),
        244,
      ),
      gloom > 1 ? light(173, 180, 280, "#101a3c", 0.42, torch ? "#ffb45a" : undefined) : "",
      drops
        ? line(
            Array.from(
              { length: drops * 22 },
              (_, drop) =>
                `M${(drop * 97 + (drop % 7) * 13) % 350} ${(drop * 59 + (drop % 5) * 31) % 210}l${-2 - gusts * 3} 11`,
            ).join(""),
            "#e0f2ff",
            1.2,
            0.7,
          )
        : "",
      gusts
        ? line(
            [
              "M-10 74h120q22 0 20-14t-20-6",
              "M370 100H236q-18 0-16 12t16 4",
              "M-10 132h80q18 0 16 12t-16 4",
            ]
              .slice(0, gusts)
              .join(""),
            "#ffffff",
            2.6,
            0.85,
          )
        : "",
      silhouette("high-grass", "#1c3a1c", 14, 226, 56),
    );
  },
);
