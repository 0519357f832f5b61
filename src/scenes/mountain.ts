/*
 * Draws a mountain pass whose middle depends on `pass`, while sky, cliffs and ground stay. A
 * number goes to `hewn`, which sets the boulder, its rubble and the two diggers; a name calls the
 * matching function in `SUBJECTS`. The pines come last, in front of it all.
 */
import {
  air,
  cast,
  cloud,
  fade,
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
  planks,
  ridge,
  round,
  scene,
  shadow,
  silhouette,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";

/**
 * The cliffs run out past both edges of the picture and leave a gap from about 130 to 220 at the
 * foot, where the boulder sits at 176.
 */
const cliffs = [
  piece("M-20 190L-6 40l22-26 20 22 22-14 18 40 16 14 8 44 20 24 10 46z", "iron", {
    inside:
      flat("M-20 40L16 8l20 26 22-14 16 34-14-6-10 12-14-12-12 14-16-10-20 12z", "#ffffff", 0.9) +
      line("M18 60l-8 50 18 30M60 70l8 40-12 34M86 116l-8 40", INK, 1.2, 0.3),
  }),
  piece("M370 190L360 44l-28-30-20 28-18-10-20 46-14 12-6 44-22 22-12 46z", "iron", {
    inside:
      flat("M370 44L332 8l-20 28-18-10-16 36 16-8 10 12 16-12 12 12 18-10 20 12z", "#ffffff", 0.9) +
      line("M326 60l10 50-18 30M286 76l-8 40 12 34M258 120l8 40", INK, 1.2, 0.3),
  }),
].join("");

/**
 * The rock is drawn around its own origin with its foot at y = 58, then moved and scaled.
 * Subtracting `58 * size` keeps that foot on y = 182 while it shrinks: size 1 is placed at 124,
 * size 0.7 at 141.4, and 141.4 + 40.6 is 182 again. `cracks` is a path in the rock's own
 * coordinates, so it shrinks along.
 */
const boulder = (size: number, cracks: string): string =>
  move(
    shadow(0, 58, 150) +
      piece("M-50 58l-14-22 2-36 20-30 30-18 32 4 26 20 16 32-4 30-16 20q-44 8-92 0z", "fur", {
        inside: [
          flat("M-62 0l20-30 30-18 14 26-24 24zM2-22l30-22 26 20-10 26-30 2z", "#ffffff", 0.22),
          flat("M48 2l26 6-4 30-16 20-22-8-14-26z", "#3a2417", 0.22),
          line(
            "M-62 0l40 4 24-26 30-22M2-22l16 26 30-2 10-26M18 4l-2 24 18 22M-22 4l4 32-20 20M16 28l-34 8",
            INK,
            1.2,
            0.28,
          ),
          line(cracks, INK, 2.8, 0.85),
        ].join(""),
      }),
    176,
    182 - 58 * size,
    size,
  );

/**
 * Used for any boulder already struck; the whole one shows just a short first crack from the same
 * starting point.
 */
const CRACKS = "M-4-54l8 26-16 18 14 24-10 20M4-28l22 10 8 20M-12-10l-24 4-12 18M2 14l26 14";

/**
 * Chimney and wall come before the roof, which overlaps the upper edge of the wall by 2 and hides
 * the chimney's lower end.
 */
const hut = [
  cast(214, 172, 80, 40),
  piece("M178 64h18v30h-18z", "iron"),
  piece("M172 116h84v58h-84z", "wood", { inside: planks(172, 116, 84, 58, 8, true) }),
  piece("M162 118l12-34h80l12 34z", "petal", {
    inside: line("M160 100h110M166 108h100", INK, 1, 0.3),
  }),
  piece("M182 174v-26q10-14 20 0v26z", "night"),
  piece("M214 136h34v20h-34z", "gold"),
  hang("gem-pendant", "ice", 231, 155, 17),
].join("");

/** The moustachioed maker of charms, at his door. */
const shop =
  hut +
  mouse("bone", 128, 190, 62, {
    beard: thing("mustache", "wood"),
    hat: thing("pointy-hat", "night"),
  }) +
  stand("gem-pendant", "ice", 284, 192, 34);

/**
 * `isWorking` adds the sparks by the two tools; their places are fixed, so they must be moved with
 * the mice.
 */
const digging = (isWorking: boolean): string =>
  walking("fur", 78, 194, 58, {
    hat: thing("mining-helmet", "gold"),
    held: thing("war-pick", "iron"),
  }) +
  mirror(walking("iron", 280, 198, 52, { held: thing("flat-hammer", "wood") }), 280) +
  (isWorking ? line("M116 138l-12-6M118 126l-6-12M240 138l12-8M236 126l6-12", "#fff3c0", 2.4) : "");

/** The boulder. The pieces hewn off lie beside it. `left`: what is left of it, in percent. */
function hewn(left: number): string {
  // Untouched rock: full size, no rubble and no sparks yet.
  if (left === 100) return boulder(1, "M-4-54l4 14") + digging(false);
  // Grows as the rock shrinks. At 75 it is 6.25, so one pile of 20 lies on the right; at 40 it is
  // 15, giving piles of 29 and 15 beside a boulder of size 0.7. At 1 the boulder still has size
  // 0.505, as the scale never falls below half.
  const rubble = (100 - left) * 0.25;
  return [
    boulder(0.5 + left * 0.005, CRACKS),
    stand("stone-pile", "fur", 226, 194, Math.round(14 + rubble)),
    left < 60 ? stand("stone-pile", "fur", 124, 196, Math.round(rubble)) : "",
    digging(true),
  ].join("");
}

/**
 * Keys are the named values of `pass`. A name added there needs an entry here, or the call in the
 * scene has nothing to run.
 */
const SUBJECTS = {
  treasure: () =>
    glow(176, 150, 70, "#ffe27a", 0.75) +
    stand("stone-pile", "fur", 226, 188, 40) +
    stand("gold-nuggets", "gold", 172, 192, 60) +
    mouse("fur", 88, 194, 58, { hat: thing("mining-helmet", "gold") }, "up"),
  // The mouth of the cave is filled first and then outlined with an open path, so no stroke runs
  // along the ground.
  lair: () =>
    piece("M86 186l6-50 22-34 30-24 38-8 34 14 28 30 14 38 6 34z", "iron", {
      inside: line("M100 150l14-20M230 110l12 30M150 86l20-6M206 92l14 12", INK, 1.2, 0.35),
    }) +
    fade("M122 187q-2-70 54-76t56 76z", ["#0d0b22", "#302f5c"]) +
    line("M122 187q-2-70 54-76t56 76", INK, 2) +
    flat(round(164, 150, 3.4, 4.4) + round(180, 150, 3.4, 4.4), "#ffe14a"),
  shop: () => shop,
};

/**
 * Two mice hew at the boulder that blocks the pass.
 * `pass`: how much is left of it, in percent, the treasure behind it, the cave of those who come then; or the charm maker's hut.
 */
export default states({ pass: [100, 75, 40, 1, "treasure", "lair", "shop"] }, ({ pass }) =>
  scene(
    sky("#5b93c8", "#b5d4e8", "#fbecd0"),
    glow(170, 96, 130, "#fff2cc", 0.8),
    cloud(120, 48, 50),
    cloud(206, 30, 34),
    ridge("peaks", 6, 88, 76, "#a9bdd2", "#93a9c3"),
    air("#fbecd0", 80, 0.6),
    cliffs,
    ground(
      [
        [-10, 168],
        [100, 160],
        [180, 164],
        [360, 166],
      ],
      ["#c9bfa8", "#7f7462"],
      "#f4ead2",
    ),
    typeof pass === "number" ? hewn(pass) : SUBJECTS[pass](),
    silhouette("pine-tree", "#263a36", 14, 226, 62),
    silhouette("pine-tree", "#263a36", 338, 228, 54),
  ),
);
