/*
 * Supplies the parts of a railway picture, all measured in one set of coordinates in which the
 * wheels rest on y 160. Engine and cart take their wheels as an argument, so a caller can put
 * others under the same body. What does not vary is built once on loading as a string; the rest
 * are functions.
 */
import {
  air,
  box,
  cloud,
  flat,
  ground,
  INK,
  line,
  mouse,
  peep,
  piece,
  planks,
  ridge,
  rod,
  round,
  sky,
  stand,
  thing,
} from "#drawings/scene";

/**
 * `size` is the radius and `foot` the lowest point: a wheel of 14 at 160 has its hub at y 146.
 */
export const wheel = (x: number, foot: number, size: number): string =>
  piece(round(x, foot - size, size), "iron", {
    inside: line(
      `M${x - size} ${foot - size}h${2 * size}M${x} ${foot - 2 * size}v${2 * size}`,
      INK,
      1.2,
    ),
  }) + flat(round(x, foot - size, size * 0.28), INK);

/** The engine looks to the left; its rails lie at y 160. `fire`: how it is stoked. */
export const engine = (fire: number, wheels = engineWheels): string =>
  [
    piece("M58 78l-5-26h24l-5 26z", "night"),
    piece("M50 44h30v9H50z", "iron"),
    piece("M104 76q0-14 12-14t12 14z", "gold"),
    piece("M40 78h106v48H40q-8-24 0-48z", "cloth", {
      inside: flat("M66 70h8v60h-8zM96 70h8v60h-8zM126 70h8v60h-8z", "#e9b34a"),
    }),
    piece("M32 84q-8 18 0 36h10V84z", "night"),
    piece("M28 78h9v10h-9z", "iron"),
    piece(round(32, 73, 7), "gold"),
    piece("M146 62h50v66h-50z", "night"),
    piece("M140 54h62v9h-62z", "iron"),
    flat("M156 72h28v24h-28z", fire > 0 ? "#ffd27a" : "#f7ead0"),
    peep(170, 88, 24, "fur"),
    line("M156 72h28v24h-28z", INK, 1.6),
    piece("M28 126h168v10H28z", "iron"),
    piece("M28 132l-20 24h34v-24z", "gold", { inside: line("M18 156l14-22M28 156l8-22", INK, 1) }),
    wheels,
  ].join("");

/**
 * `engine` names this above its definition, which works because a default is read only at the
 * call. Calling `engine` before this line has run would throw.
 */
export const engineWheels = [
  ...[62, 94, 126].map(x => wheel(x, 160, 14)),
  wheel(176, 160, 11),
  rod("M62 148H126", 3, "#cc8a1d", "#ffeaa2"),
].join("");

/**
 * With radius 11 the wheels reach up to y 138, just below the cart's floor, which ends at 137.
 */
export const cartWheels = wheel(238, 160, 11) + wheel(312, 160, 11);

/**
 * The short line at x 196 begins where the engine's frame ends and couples the two. The crates are
 * drawn after the dark opening and fit inside it.
 */
export const cart = (door: "open" | "shut", wheels = cartWheels): string =>
  [
    piece("M214 70h122v62H214z", "wood", { inside: planks(214, 70, 122, 62, 9) }),
    piece("M208 62h134v10H208z", "cloth"),
    door === "open"
      ? flat("M252 84h46v48h-46z", "#2a1512") +
        stand("wooden-crate", "wood", 264, 132, 18) +
        stand("wooden-crate", "wood", 284, 132, 20)
      : piece("M254 84h42v48h-42z", "wood", {
          inside: line("M254 84l42 48M296 84l-42 48", INK, 1.4, 0.5),
        }),
    line("M196 134h20", INK, 4),
    piece("M212 130h126v7H212z", "iron"),
    wheels,
  ].join("");

export const SMOKE = [
  [68, 34, 8],
  [82, 24, 11],
  [102, 20, 14],
  [126, 22, 11],
  [146, 20, 8],
] as const;

export const canyon = [
  sky("#5fb0d8", "#c8e2d8", "#fde3b8"),
  cloud(220, 44, 60),
  ridge("mesas", 7, 74, 56, "#dd9a64", "#c67f4c"),
  air("#fde3b8", 78, 0.45),
].join("");

/**
 * Twenty sleepers, 19 apart, run from x -6 to 355. Use y 160 to meet the wheels.
 */
export const rails = (y: number): string =>
  flat(box(-10, y, 370, 4), "#5e3518") +
  line(`M-10 ${y}H360`, "#7f8894", 2.4) +
  line(
    Array.from({ length: 20 }, (_, index) => `M${index * 19 - 6} ${y + 3}l-4 7`).join(""),
    "#5e3518",
    3,
  );

/**
 * Its upper edge lies above the rails, so it has to be drawn before them.
 */
export const plain = ground(
  [
    [-10, 150],
    [180, 146],
    [360, 152],
  ],
  ["#d9995c", "#8a4a26"],
  "#f2c48c",
);

/** The near ground, which is dark. */
export const hill = flat("M-10 220v-18q60-8 110 6t130 4 130-8v16z", "#5e2e18");

/** A raider wears what raiders wear. */
export const raider = (x: number, foot: number, size: number): string =>
  mouse(
    "night",
    x,
    foot,
    size,
    {
      hat: thing("western-hat", "night"),
      mask: thing("domino-mask", "cloth"),
      held: thing("dynamite", "cloth"),
    },
    "fierce",
  );
