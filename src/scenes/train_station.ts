import {
  air,
  box,
  cloud,
  fade,
  flat,
  glow,
  ground,
  hang,
  INK,
  line,
  mouse,
  move,
  peep,
  piece,
  planks,
  ridge,
  rod,
  round,
  scene,
  shadow,
  silhouette,
  sky,
  stand,
  states,
  steam,
  thing,
  walking,
} from "#drawings/scene";

const wheel = (x: number, foot: number, size: number): string =>
  piece(round(x, foot - size, size), "iron", {
    inside: line(
      `M${x - size} ${foot - size}h${2 * size}M${x} ${foot - 2 * size}v${2 * size}`,
      INK,
      1.2,
    ),
  }) + flat(round(x, foot - size, size * 0.28), INK);

/** The engine looks to the left; its rails lie at y 160. `fire`: how it is stoked. */
const engine = (fire: number): string =>
  [
    piece("M58 78l-5-26h24l-5 26z", "night"),
    piece("M50 44h30v9H50z", "iron"),
    piece("M104 76q0-14 12-14t12 14z", "gold"),
    piece("M40 78h106v48H40q-8-24 0-48z", "cloth", {
      inside: flat("M66 70h8v60h-8zM96 70h8v60h-8zM126 70h8v60h-8z", "#e9b34a"),
    }),
    piece("M32 84q-8 18 0 36h10V84z", "night"),
    piece(round(30, 72, 7), "gold"),
    piece("M146 62h50v66h-50z", "night"),
    piece("M140 54h62v9h-62z", "iron"),
    flat("M156 72h28v24h-28z", fire > 0 ? "#ffd27a" : "#f7ead0"),
    peep(170, 88, 24, "fur"),
    line("M156 72h28v24h-28z", INK, 1.6),
    piece("M28 126h168v10H28z", "iron"),
    piece("M28 132l-20 24h34v-24z", "gold", { inside: line("M18 156l14-22M28 156l8-22", INK, 1) }),
    ...[62, 94, 126].map(x => wheel(x, 160, 14)),
    wheel(176, 160, 11),
    rod("M62 148H126", 3, "#cc8a1d", "#ffeaa2"),
  ].join("");

const cart = (door: "open" | "shut"): string =>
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
    wheel(238, 160, 11),
    wheel(312, 160, 11),
  ].join("");

const SMOKE = [
  [68, 34, 8],
  [82, 24, 11],
  [102, 20, 14],
  [126, 22, 11],
  [146, 20, 8],
] as const;

const canyon = [
  sky("#5fb0d8", "#c8e2d8", "#fde3b8"),
  cloud(220, 44, 60),
  ridge("mesas", 7, 74, 56, "#dd9a64", "#c67f4c"),
  air("#fde3b8", 78, 0.45),
].join("");

const rails = (y: number): string =>
  flat(box(-10, y, 370, 4), "#5e3518") +
  line(`M-10 ${y}H360`, "#7f8894", 2.4) +
  line(
    Array.from({ length: 20 }, (_, index) => `M${index * 19 - 6} ${y + 3}l-4 7`).join(""),
    "#5e3518",
    3,
  );

const plain = ground(
  [
    [-10, 150],
    [180, 146],
    [360, 152],
  ],
  ["#d9995c", "#8a4a26"],
  "#f2c48c",
);

const platform = (people: string): string =>
  [
    canyon,
    plain,
    rails(160),
    engine(0),
    cart("open"),
    steam(SMOKE),
    piece("M-10 170h370v60H-10z", "bone", {
      inside: line("M-10 186h370M50 186v40M130 186v40M210 186v40M290 186v40", INK, 1, 0.25),
    }),
    people,
    rod("M336 172V22", 6, "#6a3f22", "#c08a5a"),
    piece("M232 14h128v10H232z", "wood"),
    flat("M232 24h128v8l-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7z", "#4a2a1a"),
    piece(round(270, 52, 12), "gold"),
    flat(round(270, 52, 9), "#fffaee"),
    line("M270 52v-6M270 52l4 2M270 39v-7", INK, 1.6),
  ].join("");

const LOADING = [
  stand("wooden-crate", "wood", 206, 202, 30),
  stand("wooden-crate", "wood", 234, 206, 22),
  walking("fur", 172, 206, 46, {
    hat: thing("billed-cap", "night"),
    held: thing("wooden-crate", "wood"),
  }),
  mouse("iron", 62, 208, 42, { held: thing("suitcase", "wood") }),
].join("");

const LEAVING = [
  walking("iron", 70, 206, 44, { held: thing("suitcase", "wood") }),
  walking("fur", 130, 208, 42, { hat: thing("western-hat", "wood") }),
  mouse("bone", 212, 208, 44, {
    hat: thing("billed-cap", "night"),
    held: thing("ringing-bell", "gold"),
  }),
].join("");

/** Where the raiders are; they wear what raiders wear. */
const raider = (x: number, foot: number, size: number): string =>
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

const RAIDERS = {
  roof: raider(236, 64, 34) + raider(286, 64, 38),
  door: raider(276, 134, 38) + raider(316, 196, 40),
  rails: raider(40, 190, 46) + stand("log", "wood", 18, 168, 34),
};

const attack = (where: keyof typeof RAIDERS): string =>
  [
    canyon,
    plain,
    rails(160),
    engine(1),
    cart(where === "door" ? "open" : "shut"),
    steam(SMOKE.map(([x, y, size]) => [x + 20, y, size])),
    RAIDERS[where],
    line("M210 176h60M130 184h80M290 188h50", "#fff3d9", 1.6, 0.5),
    silhouette("cactus", "#5e2e18", 128, 220, 40),
    flat("M-10 220v-18q60-8 110 6t130 4 130-8v16z", "#5e2e18"),
  ].join("");

const HEAT = ["#00000000", "#ffb84a", "#ff9a2e", "#ff6a1e"];

/** A broken bridge: whoever is fast enough gets across. */
const jump = (fire: number): string =>
  [
    canyon,
    fade("M96 130h90v100H96z", ["#b9704a", "#6b3550"]),
    fade("M100 196q40-8 86 0v34h-86z", ["#8fd0e0", "#3d7fa0"]),
    piece("M-10 142h112l-8 24 10 26-8 40H-10z", "wood", {
      inside: flat("M-10 166h110v8H-10zM-10 196h110v8H-10z", "#8a4426", 0.5),
    }),
    piece("M360 142H182l8 26-10 24 10 40h170z", "wood", {
      inside: flat("M180 166h180v8H180zM180 196h180v8H180z", "#8a4426", 0.5),
    }),
    rod("M100 146l12 5-4 6", 4, "#8f5730", "#e9ba8a"),
    rod("M184 146l-14 6 4 7", 4, "#8f5730", "#e9ba8a"),
    line("M-10 143h112M182 143h178", "#7f8894", 2.6),
    shadow(270, 143, 150),
    move(
      [
        fire > 0 ? glow(168, 96, 60, HEAT[fire] ?? "", 0.9) : "",
        engine(fire),
        fire > 0 ? hang("fire", "ember", 65, 52, 14 + fire * 10) : "",
        cart("shut"),
      ].join(""),
      186,
      44,
      0.62,
    ),
    steam(
      SMOKE.slice(0, 2 + fire).map(([x, y, size]) => [200 + x * 0.62, 40 + y * 0.5, size * 0.8]),
    ),
    stand("wooden-sign", "wood", 76, 142, 26),
    flat("M-10 220v-20l50 6 30 14zM360 220v-24l-40 10-24 14z", "#4a2418"),
  ].join("");

/**
 * An old train and its mice.
 * `phase`: it is loaded, raiders are on its roof, at its door or on the rails, it takes a run-up with a cold fire
 * or a hotter one, or it has arrived.
 */
export default states(
  {
    phase: ["supplies", "roof", "door", "rails", "cold", "warm", "hot", "blazing", "complete"],
  },
  ({ phase }) => {
    if (phase === "supplies") return scene(platform(LOADING));
    if (phase === "complete") return scene(platform(LEAVING));
    if (phase === "roof" || phase === "door" || phase === "rails") return scene(attack(phase));
    return scene(jump(["cold", "warm", "hot", "blazing"].indexOf(phase)));
  },
);
