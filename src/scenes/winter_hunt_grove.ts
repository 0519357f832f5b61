/*
 * Draws the shed on its hill, with a heap of cinnamon that follows the state of the stock. The
 * state is turned into a number of sticks and a flag for the closed shed, and the rest of the
 * scene stays the same. The order of the arguments is the order of the layers: sticks come after
 * the dark doorway and before the roof, and the sledge and mice after the ground, which would
 * otherwise cover them.
 */
import {
  cast,
  flat,
  glow,
  ground,
  hang,
  INK,
  line,
  mirror,
  mouse,
  piece,
  planks,
  rod,
  scene,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { snowfall, snowyPine, winter } from "#scenes/parts/winter";

/** A rolled stick of cinnamon. */
const stick = (x: number, y: number): string =>
  piece(`M${x} ${y}h34a5 6 0 0 1 0 12h-34a5 6 0 0 1 0-12z`, "fur", {
    line: 1.4,
    inside: line(`M${x + 4} ${y + 4}h26M${x + 2} ${y + 8}h28`, "#573d2a", 1, 0.6),
  }) + line(`M${x} ${y + 6}m-3 0a3 3.4 0 1 1 3 3a1.6 1.6 0 0 1 0-3`, "#573d2a", 1.3);

/**
 * Places of the sticks from the bottom row up, in rows of 3, 2, 3, 2 and 1. The heap is cut from
 * the front of this list, so a stick placed too early would hang in the air.
 */
const HEAP = [
  [196, 176],
  [234, 177],
  [272, 176],
  [214, 163],
  [252, 163],
  [196, 150],
  [233, 150],
  [270, 150],
  [214, 137],
  [252, 137],
  [233, 124],
];

/**
 * Two mice bring cinnamon down the snowy hill to the shed.
 * `stock`: the stockpile's `state`, more sticks at each level; at last the shed is closed.
 */
export default states(
  { stock: ["level-3", "level-0", "level-1", "level-2", "level-4", "shutdown"] },
  ({ stock }) => {
    // Besides emptying the heap, this boards up the doorway, puts out the lantern's glow and
    // clears the sledge.
    const isClosed = stock === "shutdown";
    // The last character of the state is the index: "level-3" gives 8 sticks, which fill the three
    // lowest rows. Only a single digit is read, so a "level-10" would count as level 0.
    const count = isClosed ? 0 : ([1, 3, 5, 8, 11][Number(stock.slice(-1))] ?? 0);
    return scene(
      winter(5),
      snowyPine(36, 150, 76),
      snowyPine(84, 142, 56),
      snowyPine(324, 146, 62),
      snowyPine(128, 138, 40),
      cast(250, 186, 120, 40),
      // The shed.
      piece("M182 190V104h136v86z", "wood", { inside: planks(182, 104, 136, 86, 11) }),
      isClosed
        ? piece("M194 190v-70h112v70z", "wood", { inside: planks(194, 120, 112, 70, 9, true) }) +
            rod("M190 126l120 56M310 126l-120 56", 5, "#8f5730", "#e9ba8a")
        : flat("M192 190v-72h116v72z", "#3a2214"),
      ...HEAP.slice(0, count).map(([x = 0, y = 0]) => stick(x, y)),
      piece("M168 112l20-38h124l20 38q-10 8-20 0t-22 2-24-2-24 2-24-2-26 2-24-2z", "snow"),
      line("M176 114v8", INK, 1.6),
      hang("lantern", "gold", 176, 140, 18),
      isClosed ? "" : glow(176, 132, 34, "#ffd27a", 0.6),
      ground(
        [
          [-10, 176],
          [90, 170],
          [230, 190],
          [360, 184],
        ],
        ["#ffffff", "#bcd0f0"],
        "#ffffff",
      ),
      line("M150 140q-60 30-110 76M160 142q-50 30-90 78", "#a8bde0", 1.8, 0.8),
      // A sledge.
      rod("M62 210h74q10 0 12-10", 3, "#8f5730", "#e9ba8a"),
      piece("M66 196h68v7H66z", "wood"),
      isClosed ? "" : stick(76, 184) + stick(94, 173),
      walking("fur", 162, 212, 60, { hat: thing("winter-hat", "cloth") }),
      rod("M134 200l20-10", 1.6, "#8f5730", "#e9ba8a"),
      mirror(mouse("iron", 52, 208, 48, { hat: thing("winter-hat", "leaf") }), 52),
      snowfall,
    );
  },
);
