/*
 * Paints one of two pictures, chosen by `wave`: the battlefield for the numbers 1 to 4, or the
 * inside of a tent for "portal". The battlefield is built from back to front: burning sky, far
 * ground with tents and flags, near ground, the army, then the defender with his cannon and sacks.
 * What is joined later is painted over what came earlier, so the order of the arguments is the
 * depth of the scene. The armies in `WAVES` are put together once, when the module loads, and a
 * picture only picks one of them.
 */
import {
  air,
  box,
  fade,
  flat,
  glow,
  ground,
  LANDMARK,
  light,
  line,
  mirror,
  mouse,
  piece,
  ridge,
  rod,
  scene,
  silhouette,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { tent, torch } from "#scenes/parts/furniture";

/**
 * The figure is drawn at `x` and mirrored with the same `x`, so the two must change together or
 * the soldier lands elsewhere. `cloth` colours the hat alone; what he holds is iron for each
 * soldier.
 */
const soldier = (
  x: number,
  foot: number,
  size: number,
  fur: MaterialName,
  hat: string,
  held: string,
  cloth: MaterialName,
): string =>
  mirror(walking(fur, x, foot, size, { hat: thing(hat, cloth), held: thing(held, "iron") }), x);

/**
 * Everything is measured from the top of the pole, `foot - height`. For `flag(334, 156, 66)` the
 * pole rises from 156 to 90, the cloth reaches left from 334 to 308 and down to 106, and the flame
 * sign has its foot at 104, inside the cloth.
 */
const flag = (x: number, foot: number, height: number): string =>
  rod(`M${x} ${foot}v${-height}`, 2.2, "#8f5730", "#e9ba8a") +
  piece(`M${x} ${foot - height}h-26l6 8-6 8h26z`, "cloth") +
  silhouette("flame", "#ffe27a", x - 11, foot - height + 14, 12);

/** Each wave is larger than the one before. */
const WAVES = [
  soldier(222, 192, 54, "fur", "dunce-cap", "broadsword", "cloth") +
    soldier(290, 200, 59, "iron", "hood", "bow-arrow", "cloth"),
  soldier(204, 186, 51, "fur", "spartan-helmet", "broadsword", "cloth") +
    soldier(250, 192, 56, "iron", "hood", "bow-arrow", "cloth") +
    soldier(306, 202, 63, "bone", "pointy-hat", "wizard-staff", "ember"),
  soldier(196, 182, 51, "fur", "spartan-helmet", "broadsword", "gold") +
    soldier(238, 186, 54, "iron", "hood", "bow-arrow", "night") +
    stand("catapult", "wood", 306, 176, 62) +
    soldier(282, 204, 63, "bone", "pointy-hat", "wizard-staff", "ember"),
  soldier(190, 186, 54, "iron", "spartan-helmet", "spears", "gold") +
    mirror(
      mouse(
        "fur",
        270,
        200,
        104,
        {
          hat: thing("viking-helmet", "gold"),
          held: thing("battle-axe", "iron"),
          behind: thing("cloak", "cloth"),
        },
        "fierce",
      ),
      270,
    ),
];

/**
 * The backdrop has two moods and not four: waves 1 and 2 share the light colours, waves 3 and 4
 * the dark red ones. The glow and the haze stay the same in both.
 */
const burning = (heat: number): string =>
  [
    sky(...(heat > 2 ? ["#4a1c3c", "#c0482e", "#ffb052"] : ["#b8583c", "#ee9a5a", "#ffe0a0"])),
    glow(60, 120, 130, "#ffe9a0", 0.7),
    ridge("mesas", 5, 66, 62, heat > 2 ? "#a8452e" : "#d9824e", heat > 2 ? "#8a3424" : "#c26a3c"),
    air("#ffc070", 84, 0.45),
  ].join("");

/**
 * Behind a wall of sacks a mouse with a cannon waits for an army that comes over the burning sand.
 * `wave`: who comes, up to the giant of the fourth; "portal" is the tent of their commander.
 */
export default states({ wave: [1, 2, 3, 4, "portal"] }, ({ wave }) => {
  // This branch has to return before the battlefield code: after it `wave` can only be a number,
  // which the comparisons, `burning(wave)` and the index into `WAVES` below rely on.
  if (wave === "portal")
    return scene(
      fade(box(0, 0, 350, 170), ["#5a1c20", "#a83a2c", "#d8683a"]),
      line(
        "M175-10L-20 110M175-10L60 160M175-10v170M175-10l115 170M175-10l195 120",
        "#3a0f14",
        2,
        0.5,
      ),
      fade(box(0, 158, 350, 62), ["#c98a4a", "#5a2a1a"]),
      piece("M60 176q115-16 230 0l24 44H36z", "cloth", {
        inside: line("M66 184q109-14 218 0M50 206q125-14 250 0", "#ffd27a", 2, 0.8),
      }),
      piece("M118 170V80l14-18h86l14 18v90z", "gold", {
        inside: flat("M130 90h90v70h-90z", "#7a1f24"),
      }),
      mouse(
        "iron",
        175,
        186,
        110,
        {
          hat: thing("crested-helmet", "gold"),
          behind: thing("cloak", "cloth"),
          held: thing("battle-axe", "iron"),
        },
        "fierce",
      ),
      stand("drum", "wood", 286, 196, 40),
      light(175, 120, 240, "#2a0614", 0.62, "#ffae4a"),
      torch(72, 126, 30),
      torch(282, 126, 30),
      walking("fur", 58, 212, 46, { held: thing("broadsword", "iron") }),
    );
  // Extras pile up with the wave: a third tent from wave 2, a second flag and a fiery glow from
  // wave 3. Waves count from 1 and the array from 0, so wave 3 takes `WAVES[2]`, the one with the
  // catapult. A new wave needs an entry there as well as in the list of states.
  return scene(
    burning(wave),
    LANDMARK,
    ground(
      [
        [-10, 146],
        [140, 134],
        [360, 128],
      ],
      ["#e09a52", "#a85a30"],
    ),
    tent(306, 140, 44, 34, "cloth"),
    tent(262, 138, 32, 24, "bone"),
    wave > 1 ? tent(216, 138, 30, 22, "cloth") : "",
    flag(334, 156, 66),
    wave > 2 ? flag(224, 150, 56) : "",
    ground(
      [
        [-10, 172],
        [120, 166],
        [360, 176],
      ],
      ["#d98a48", "#8a4426"],
      "#ffd9a0",
    ),
    WAVES[wave - 1] ?? "",
    wave > 2 ? glow(300, 120, 60, "#ff7a2e", 0.4) : "",
    mouse("fur", 42, 204, 68, { hat: thing("brodie-helmet", "leaf") }, "fierce"),
    mirror(stand("cannon", "iron", 104, 206, 66), 104),
    piece("M-8 222q-4-14 12-15t26 2q16-6 28 0t26 0 26 2 24 0q12 2 10 14z", "bone", {
      inside: line(
        "M24 208q4 8 0 14M54 208q4 8 0 14M84 208q4 8 0 14M112 209q4 8 0 14",
        "#84714f",
        1.4,
        0.7,
      ),
    }),
    silhouette("dead-wood", "#4a1c14", 338, 224, 46),
  );
});
