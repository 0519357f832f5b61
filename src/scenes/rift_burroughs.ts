import {
  box,
  fade,
  flat,
  glow,
  ground,
  INK,
  light,
  line,
  mirror,
  mouse,
  piece,
  rod,
  round,
  scene,
  silhouette,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";

/**
 * The mouse that each cheese lures, and the things around it: a ghost, a miner, or what lives in the sewage.
 */
const LURED = {
  mousoleum: ["iron", "hood", "petal", stand("tombstone", "iron", 172, 154, 34)],
  digby: ["fur", "mining-helmet", "gold", stand("mine-wagon", "wood", 172, 156, 40)],
  spill: ["leaf", "gas-mask", "iron", stand("barrel-leak", "leaf", 172, 156, 38)],
} as const;

/** The colour of the mist, its amount, and the place of the needle. */
const MISTS = {
  none: ["#8f9cb8", 0, -70],
  yellow: ["#f0dc6a", 1, -36],
  green: ["#8ae06a", 2, 10],
  red: ["#f0604a", 3, 66],
} as const;

/**
 * Deep in a burrow a mouse at its machine fills the halls with mist; in the thick of it somebody large is waiting.
 * `mist`: the band in which the level stands. `lured`: whose place the cheese smells of.
 */
export default states(
  { mist: ["green", "none", "yellow", "red"], lured: ["mousoleum", "digby", "spill"] },
  ({ mist, lured }) => {
    const [fur, hat, cloth, thingThere] = LURED[lured];
    const [colour, amount, needle] = MISTS[mist];
    const tip = `${56 + 13 * Math.sin((needle * Math.PI) / 180)} ${92 - 13 * Math.cos((needle * Math.PI) / 180)}`;
    return scene(
      fade(box(0, 0, 350, 220), ["#2c1a44", "#5c3a70", "#7a5080"]),
      // Tunnels into the dark.
      ...[
        [176, 150, 44, 60],
        [284, 152, 54, 76],
      ].map(
        ([x = 0, foot = 0, half = 0, height = 0]) =>
          piece(`M${x - half} ${foot}q-4-${height} ${half}-${height}t${half} ${height}z`, "fur") +
          fade(
            `M${x - half + 9} ${foot}q-2-${height - 12} ${half - 9}-${height - 12}t${half - 9} ${height - 12}z`,
            ["#140a24", amount ? colour : "#3a2450"],
          ),
      ),
      flat("M0 0h350v22q-26 26-50 8t-52 6-60-4-56 10-60-6-40 14-32-8z", "#1c0f30"),
      ground(
        [
          [-10, 154],
          [180, 148],
          [360, 156],
        ],
        ["#8a6088", "#3c2450"],
      ),
      thingThere,
      amount > 1
        ? mirror(
            mouse(
              fur,
              284,
              158,
              amount > 2 ? 92 : 56,
              { hat: thing(hat, cloth), behind: amount > 2 ? thing("cloak", "cloth") : undefined },
              "fierce",
            ),
            284,
          )
        : flat(round(278, 120, 2.6, 3.4) + round(292, 120, 2.6, 3.4), "#ffe14a"),
      // The machine: boiler, dial and pipes.
      rod("M92 150h46v-34h34", 9, "#cc8a1d", "#ffeaa2"),
      piece("M168 108h14v17h-14z", "gold"),
      piece("M18 176v-92q0-18 38-18t38 18v92z", "iron", {
        inside: line("M18 116q38 10 76 0M18 162q38 10 76 0", INK, 1.2, 0.5),
      }),
      piece(round(56, 92, 20), "gold"),
      flat(round(56, 92, 15.4), "#fffaee"),
      line("M44 98a13 13 0 0 1 2-16", "#e0c030", 4),
      line("M48 81a13 13 0 0 1 18 1", "#5aa83a", 4),
      line("M67 84a13 13 0 0 1 2 12", "#d8402e", 4),
      line(`M56 92L${tip}`, INK, 2.4),
      flat(round(56, 92, 2.6), INK),
      piece("M36 138h40v22H36z", "night"),
      flat(box(40, 142, 9, 14), amount > 0 ? colour : "#4a4a78"),
      flat(box(52, 142, 9, 14), amount > 1 ? colour : "#4a4a78"),
      flat(box(64, 142, 9, 14), amount > 2 ? colour : "#4a4a78"),
      ground(
        [
          [-10, 182],
          [180, 174],
          [360, 184],
        ],
        ["#9a7098", "#2a1638"],
        "#d0a0c8",
      ),
      walking("fur", 118, 210, 60, {
        hat: thing("gas-mask", "leaf"),
        held: thing("oil-drum", "leaf"),
      }),
      stand("oil-drum", "leaf", 206, 208, 32),
      stand("oil-drum", "leaf", 234, 212, 32),
      light(120, 140, 280, "#120624", 0.5, "#ffc07a"),
      // Each band has one more bank of mist.
      ...Array.from({ length: amount }, (_, bank) =>
        fade(
          `M130 ${146 + bank * 20}q30-26 70-14t80-8 90 6v${34 + bank * 6}q-60 12-120 4t-120-22z`,
          [`${colour}00`, `${colour}b0`, `${colour}00`],
        ),
      ),
      amount ? glow(178, 116, 40, colour, 0.6) : "",
      torch(225, 98, 20),
      silhouette("crystal-growth", "#140824", 336, 226, 46),
    );
  },
);
