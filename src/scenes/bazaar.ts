/*
 * Draws one fixed picture of a covered market; the set of states is empty, so the callback takes
 * no arguments. The parts run from back to front: arches that shrink towards a bright opening, two
 * stalls built by one mapping from their left edges, the goods, the floor, and then the figures.
 * The counter boards begin at 146, the same height at which the goods end, so the goods seem to
 * stand on them. The hanging lamps come after `light`, which keeps their colours out of its
 * darkness.
 */
import {
  box,
  fade,
  flat,
  floor,
  glow,
  hang,
  INK,
  light,
  line,
  mirror,
  mouse,
  piece,
  scene,
  shadow,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/**
 * `foot` is the lowest point of the lamp, and all else is measured up from it. With a foot of 66
 * the body reaches from 40 to 66, the glow is centred at 54, and the cord runs from the top of the
 * picture to 42, which is 2 inside the body so that no gap shows. A foot below 24 would turn the
 * cord upwards. The body is a path of its own because it is filled with a plain colour, where
 * `piece` is given a material name.
 */
const lamp = (x: number, foot: number, colour: string): string =>
  line(`M${x} 0v${foot - 24}`, INK, 1.3) +
  glow(x, foot - 12, 34, colour, 0.7) +
  `<path d="M${x} ${foot - 26}q13 8 13 14t-13 12q-13-6-13-12t13-14z" fill="${colour}" stroke="${INK}" stroke-width="1.8"/>` +
  line(`M${x - 12} ${foot - 14}h24M${x} ${foot - 26}v26`, INK, 1, 0.6);

/** Rolled and laid carpets in a heap. */
const carpets = (x: number, foot: number): string =>
  shadow(x, foot, 88) +
  (["cloth", "night", "gold", "petal"] as const satisfies MaterialName[])
    .map((material, index) =>
      piece(
        `M${x - 40 + index * 3} ${foot - index * 9}q-8-5 0-9h${80 - index * 6}q8 4 0 9z`,
        material,
        {
          line: 1.4,
          inside: line(
            `M${x - 34 + index * 3} ${foot - 4 - index * 9}h${68 - index * 6}`,
            "#fff0c0",
            1.6,
            0.7,
          ),
        },
      ),
    )
    .join("");

/** Under the vaults of the great bazaar a merchant shows what his carpet can do. */
export default states({}, () =>
  scene(
    fade(box(0, 0, 350, 170), ["#8a5a34", "#e0b070"]),
    stones(0, 0, 350, 150, 6),
    // Vault behind vault, and the sun at their end.
    piece("M92 162V84q0-72 83-72t83 72v78z", "bone", { inside: stones(92, 12, 166, 150, 4) }),
    fade("M106 162V88q0-60 69-60t69 60v74z", ["#b07a44", "#e8c084"]),
    piece("M130 162v-58q0-42 45-42t45 42v58z", "bone", { line: 1.4 }),
    fade("M140 162v-56q0-34 35-34t35 34v56z", ["#ffe9a8", "#fffbe6"]),
    flat("M160 162v-30q0-12 15-12t15 12v30z", "#f4cf8a"),
    ...[
      [-14, "cloth"],
      [292, "night"],
    ].map(
      ([x, cloth]) =>
        piece(`M${x} 104h72v72h-72z`, "wood") +
        piece(
          `M${Number(x) - 6} 106l8-26h68l8 26q-6 9-14 0-7 9-14 0-7 9-14 0-7 9-14 0-7 9-14 0-8 9-14 0z`,
          cloth as MaterialName,
          {
            inside: flat(
              `M${Number(x) + 10} 80h12v34h-12zM${Number(x) + 36} 80h12v34h-12z`,
              "#fff6e2",
              0.85,
            ),
          },
        ),
    ),
    hang("column-vase", "ember", 22, 146, 28),
    hang("magic-lamp", "gold", 46, 146, 20),
    hang("painted-pottery", "ice", 308, 146, 28),
    hang("round-bottom-flask", "petal", 332, 146, 24),
    piece("M-14 146h72v8h-72zM292 146h72v8h-72z", "wood"),
    floor(162, ["#d8a468", "#7c4c28"]),
    line("M-10 180h370M-10 200h370M110 162l-50 60M175 162v60M240 162l50 60", INK, 1, 0.25),
    carpets(78, 206),
    // The shadow shows that the carpet flies.
    shadow(190, 204, 100),
    mouse("bone", 190, 150, 62, {
      hat: thing("turban", "petal"),
      held: thing("magic-lamp", "gold"),
    }),
    piece("M128 148q30 12 62 4t62-2l6 10q-32-6-64 4t-70-4z", "cloth", {
      inside: line("M134 156q28 8 58 0t58-2", "#ffd27a", 2.2, 0.9),
    }),
    line("M126 152l-8 5M128 158l-7 6M256 154l8 4M258 160l7 5", "#ffd27a", 1.8),
    mirror(
      walking("fur", 286, 210, 60, {
        hat: thing("turban", "cloth"),
        held: thing("swap-bag", "gold"),
      }),
      286,
    ),
    mouse("iron", 132, 212, 46, { hat: thing("turban", "leaf") }, "up"),
    light(175, 110, 260, "#2a0e10", 0.4),
    lamp(92, 66, "#ffb84a"),
    lamp(258, 66, "#6fd0e8"),
    lamp(128, 40, "#f07a5a"),
    lamp(222, 40, "#b0e06a"),
  ),
);
