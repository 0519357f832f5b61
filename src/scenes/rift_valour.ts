/*
 * Chooses between two pictures by the type of the state: a number goes to the stairs inside, a
 * word to the view before the door. Inside, the number picks a row of FLOORS, which colours the
 * banners and door and equips the guard. Number 8 also changes the window and the darkness.
 */
import {
  air,
  bank,
  box,
  cast,
  fade,
  flat,
  glow,
  ground,
  light,
  lit,
  mirror,
  mouse,
  piece,
  ridge,
  roof,
  round,
  scene,
  sky,
  stand,
  stars,
  states,
  stones,
  thing,
  tower,
  walking,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { banner, door, torch } from "#scenes/parts/furniture";

/** The seven kinds of floors, and the one under the dark sun: colour, sign, who guards the stairs. */
const FLOORS: [MaterialName, string, string, string][] = [
  ["iron", "shield", "crested-helmet", "broadsword"],
  ["leaf", "vines", "robin-hood-hat", "bow-arrow"],
  ["ice", "ice-cube", "winter-hat", "ice-spear"],
  ["gold", "scales", "crown", "broadsword"],
  ["petal", "spell-book", "pointy-hat", "wizard-staff"],
  ["ember", "flame", "viking-helmet", "battle-axe"],
  ["night", "moon", "hood", "scythe"],
  ["cloth", "eclipse", "executioner-hood", "battle-axe"],
];

/**
 * Everything on the tower is balanced around x 196: side towers at 128 and 264, torches at 166 and
 * 226. The cache changes one thing, a glowing chest in place of the crystals.
 */
const outside = (hasCache: boolean): string =>
  scene(
    sky("#2e1f62", "#7a4a9c", "#f0a0b0"),
    stars(3, 40, 90),
    glow(196, 40, 130, "#ffd8f0", 0.5),
    ridge("peaks", 11, 84, 44, "#67478f", "#563a7c"),
    air("#f0a0b0", 90, 0.4),
    bank(4, 142, 10, "#b890c8", "#7a58a0"),
    ground(
      [
        [-10, 166],
        [180, 158],
        [360, 166],
      ],
      ["#8464a4", "#4a3370"],
    ),
    cast(196, 178, 90, 60),
    // The tower goes on above the picture.
    piece("M158 178l6-190h64l6 190z", "bone", { inside: stones(156, 0, 80, 176, 9) }),
    piece("M150 112h92v9h-92zM153 50h86v8h-86z", "gold"),
    tower(128, 118, 24, 178, "bone"),
    roof(128, 84, 38, 115, "petal"),
    tower(264, 118, 24, 178, "bone"),
    roof(264, 84, 38, 115, "petal"),
    door(196, 180, 38, 50, "petal", "swords-emblem"),
    lit(196, 100, 12),
    lit(196, 38, 11),
    lit(128, 142),
    lit(264, 142),
    ground(
      [
        [-10, 188],
        [190, 180],
        [360, 190],
      ],
      ["#9a78b8", "#3c285e"],
      "#d8b0e0",
    ),
    walking("fur", 96, 210, 62, {
      hat: thing("crested-helmet", "iron"),
      held: thing("broadsword", "iron"),
    }),
    hasCache
      ? glow(284, 186, 50, "#ffe27a", 0.7) + stand("open-treasure-chest", "gold", 284, 206, 56)
      : stand("crystal-growth", "petal", 300, 206, 42),
    torch(166, 164, 18),
    torch(226, 164, 18),
  );

/** The stairs run round the wall; the guard of the floor stands on them. */
const floor = (kind: number): string => {
  // Kinds count from 1 and rows from 0, so kind 8 reads the last row, the eclipse. The fallback
  // gives a number outside 1 to 8 a plain iron floor.
  const [material, sign, hat, held] = FLOORS[kind - 1] ?? ["iron", "shield", "hood", "scythe"];
  // Nine slabs climb from (64, 184) to (264, 88), 25 across and 12 up at a time.
  const steps = Array.from({ length: 9 }, (_, step) => {
    const [x, y] = [64 + step * 25, 184 - step * 12];
    // Every slab runs on to x 360, past the right edge, and is 13 high against a rise of 12, so
    // neighbours overlap by one unit and no wall shows between them.
    return piece(`M${x} ${y}h${360 - x}v13h${x - 360}z`, "bone", { line: 1.2 });
  });
  // Reversing paints the top step first, so each lower step keeps its upper edge in the overlap.
  // The figures are placed by hand on the steps: the guard at (204, 126) stands on the sixth,
  // which starts at (189, 124), and the door's foot at 86 meets the top one at 88. Changing the
  // step sizes means moving them too. For kind 8 a dark disc of radius 8 over a bright one of 10
  // leaves a burning rim.
  return scene(
    fade(box(0, 0, 350, 220), ["#3a3054", "#7d7098"]),
    stones(0, 0, 350, 210, kind),
    piece("M52 80V42a24 24 0 0 1 48 0v38z", "iron"),
    fade(
      "M58 76V42a18 18 0 0 1 36 0v34z",
      kind === 8 ? ["#3a0a1c", "#c0402e"] : ["#2e1f62", "#c080c0"],
    ),
    kind === 8
      ? flat(round(76, 46, 10), "#ffcf7a") + flat(round(76, 46, 8), "#1c0812")
      : flat(round(82, 40, 5), "#fff3c8"),
    banner(142, 18, 38, 48, material, sign),
    banner(206, 13, 34, 42, material, sign),
    ...steps.reverse(),
    door(304, 86, 32, 50, material),
    mirror(
      mouse(
        "iron",
        204,
        126,
        58,
        { hat: thing(hat, material), held: thing(held, "iron") },
        "fierce",
      ),
      204,
    ),
    fade(box(0, 194, 350, 30), ["#a898b8", "#4a3d60"]),
    walking("fur", 112, 180, 60, {
      hat: thing("crested-helmet", "iron"),
      held: thing("broadsword", "iron"),
    }),
    light(170, 120, 250, kind === 8 ? "#26040c" : "#140a30", 0.6, "#ffb45a"),
    torch(46, 128, 24),
    torch(270, 70, 20),
  );
};

/**
 * A knight climbs a tower whose top nobody has seen.
 * `floor`: before the door, with a cache to claim, or the kind of floor, of which the last is the eclipse.
 */
export default states({ floor: ["entrance", "cache", 1, 2, 3, 4, 5, 6, 7, 8] }, ({ floor: at }) =>
  typeof at === "number" ? floor(at) : outside(at === "cache"),
);
