/*
 * Draws a gate in an underground city or, for two of its seven districts, the lair of a horned
 * mouse. The exported callback sends "napping" and "awake" to the lair and the other five to the
 * city, which looks up its colour and sign by district. Both scenes start from the same cave
 * string and list their parts from back to front, as SVG paints later shapes over earlier ones.
 * `alert` never picks a scene; it only adds guards or torches.
 */
import {
  air,
  battlement,
  box,
  fade,
  flat,
  ground,
  hang,
  INK,
  light,
  line,
  lit,
  mouse,
  peep,
  piece,
  ridge,
  rod,
  roof,
  scene,
  silhouette,
  sleeping,
  stand,
  states,
  thing,
  tower,
  walking,
} from "#drawings/scene";
import { banner, door, torch } from "#scenes/parts/furniture";

/** The sign of each quarter, on its banners. */
const SIGNS = {
  fealty: ["shield", "cloth"],
  tech: ["gears", "ember"],
  scholar: ["open-book", "ice"],
  farming: ["mushrooms-cluster", "leaf"],
  treasure: ["two-coins", "gold"],
} as const;

/**
 * Joined once when the module loads, so both scenes share one backdrop. The ceiling's lower edge
 * is a chain of relative steps, so changing one moves every point after it; the lowest is at 30 +
 * 34 - 28 + 44 = 80.
 */
const cave = [
  fade(box(0, 0, 350, 220), ["#1c1a38", "#3f3a68", "#6a5a86"]),
  flat(
    "M0 0h350v30l-18 34-14-28-20 44-18-46-30 22-24-20-30 16-30-18-24 24-34-20-20 40-22-36-16 22-20-30z",
    "#100e26",
  ),
  ridge("mesas", 4, 76, 44, "#4e4678"),
  air("#7a6a98", 80, 0.4),
].join("");

/**
 * The order is the order of arrival, because `city` takes the first `alert` entries: level 1 shows
 * the left guard, level 2 adds the right one, level 3 the middle one.
 */
const PEEPS = [
  [124, 98],
  [224, 98],
  [176, 98],
] as const;

/**
 * Accepts only keys of `SIGNS`, so the caller must rule out the two lair names first. `alert`
 * counts twice here: level 2 gives two guards on the wall, and from that level a helmeted one also
 * stands on the ground.
 */
const city = (district: keyof typeof SIGNS, alert: number): string => {
  // The material colours all four roofs and both banners, so a quarter is known by its colour even
  // where the sign is too small to read.
  const [sign, material] = SIGNS[district];
  // Each x is that of a tower below, so a tower that moves must take its window along.
  const windows = [
    [64, 116],
    [286, 132],
    [106, 66],
    [143, 80],
  ] as const;
  // The rear towers come first, then the guards, then the wall in front of them. Windows and
  // torches follow `light`, so its darkness doesn't dim them. The torches stand 30 to either side
  // of the door at 176.
  return scene(
    cave,
    // The right upper corner is the sign's.
    tower(106, 44, 24, 130, "night"),
    roof(106, 18, 36, 42, material),
    tower(143, 58, 24, 130, "night"),
    roof(143, 32, 34, 56, material),
    ...PEEPS.slice(0, alert).map(
      ([x, y]) =>
        rod(`M${x + 15} ${y + 14}V${y - 26}`, 1.4, "#8f5730", "#e9ba8a") +
        hang("spear-feather", "iron", x + 15, y - 18, 12) +
        peep(x, y, 26, "iron"),
    ),
    battlement(176, 104, 230, 172, "bone"),
    tower(64, 84, 38, 174, "bone"),
    roof(64, 46, 56, 82, material),
    tower(286, 104, 38, 174, "bone"),
    roof(286, 72, 56, 104, material),
    door(176, 174, 42, 54, "wood"),
    banner(124, 114, 26, 40, material, sign),
    banner(228, 114, 26, 40, material, sign),
    ground(
      [
        [-10, 176],
        [120, 170],
        [230, 172],
        [360, 178],
      ],
      ["#6f6290", "#2b2548"],
      "#a596c4",
    ),
    walking("fur", 92, 208, 52, { hat: thing("hood", "night") }),
    alert > 1
      ? mouse(
          "iron",
          236,
          204,
          46,
          { hat: thing("spartan-helmet", "iron"), held: thing("spears", "wood") },
          "fierce",
        )
      : "",
    light(176, 150, 230, "#0b0824", 0.62, "#ffae4a"),
    ...windows.map(([x, foot]) => lit(x, foot)),
    torch(146, 150, 20),
    torch(206, 150, 20),
    flat("M-10 220v-44l24 10 18 34zM360 220v-50l-30 14-20 36z", "#0a0820"),
    silhouette("mushrooms-cluster", "#0a0820", 300, 222, 46),
  );
};

/**
 * `isNapping` decides pose, axe, light colour and the drawn Zs together, so they can't disagree.
 * The dark hollow runs from 92 to 260 inside a mound from 70 to 282, which leaves a rim of 22 on
 * both sides.
 */
const lair = (isNapping: boolean, alert: number): string =>
  scene(
    cave,
    piece("M70 176q-4-106 106-110t106 110z", "iron", {
      inside: line("M96 124l20-16M240 102l14 20M150 78l24-6", INK, 1.2, 0.4),
    }),
    flat("M92 176q0-88 84-90t84 90z", "#0d0a22"),
    ground(
      [
        [-10, 172],
        [120, 168],
        [360, 174],
      ],
      ["#6f6290", "#2b2548"],
      "#a596c4",
    ),
    stand("open-treasure-chest", "gold", 88, 190, 44),
    stand("gold-stack", "gold", 268, 188, 40),
    isNapping
      ? sleeping("fur", 176, 190, 120, { hat: thing("bull-horns", "bone") })
      : mouse(
          "fur",
          176,
          194,
          124,
          { hat: thing("bull-horns", "bone"), held: thing("battle-axe", "iron") },
          "fierce",
        ),
    light(176, 140, 230, "#0b0824", 0.7, isNapping ? "#ffae4a" : "#ff5a3a"),
    isNapping ? line("M226 92h8l-8 10h8M242 72h11l-11 13h11", "#ffffff", 2.4) : "",
    ...[40, 312, 76].slice(0, alert).map(x => torch(x, 126, 24)),
    walking("fur", 50, 214, 40, { hat: thing("hood", "night") }),
  );

/**
 * A hooded mouse steals up to the gate of a city below the earth.
 * `district`: whose quarter it is, by colour and sign; the last two are the bull's lair, awake or not.
 * `alert`: one guard on the wall, or one torch in the lair, for each level.
 */
export default states(
  {
    district: ["fealty", "tech", "scholar", "farming", "treasure", "napping", "awake"],
    alert: [1, 2, 3],
  },
  ({ district, alert }) =>
    district === "napping" || district === "awake"
      ? lair(district === "napping", alert)
      : city(district, alert),
);
