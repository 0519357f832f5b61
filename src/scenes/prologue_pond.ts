/*
 * Draws the pond in four states of water, with or without chum. The state selects a row of colours
 * and a place for the boat; two flags derived from it then swap the scenery between near and far,
 * calm and storm. Mouse, rod, float, boat and chum are all placed from the boat's x, so they move
 * out together. The parts are painted from back to front, and an empty string stands for whatever
 * a state leaves out.
 */
import {
  box,
  cloud,
  fade,
  flat,
  glints,
  glow,
  ground,
  hang,
  line,
  move,
  piece,
  planks,
  ridge,
  round,
  scene,
  silhouette,
  sky,
  somebody,
  stand,
  states,
  sunk,
  thing,
} from "#drawings/scene";
import { angler } from "#scenes/parts/angler";

/**
 * The keys must match the values of `water` below, which look them up directly. `boat` is the left
 * edge of the boat's drawing and grows with the distance from the shore. `as const` keeps each
 * list at exactly three colours, so that it can be spread into the arguments of a call.
 */
const WATERS = {
  shore: {
    sky: ["#5fa8b8", "#b8dcc0", "#f6f0cc"],
    pond: ["#a8dcc8", "#4f9f9a", "#2b6a70"],
    boat: 118,
  },
  shallow_water: {
    sky: ["#5a9cb8", "#a8d2c4", "#f2eecc"],
    pond: ["#8ccdc4", "#3a8a94", "#1f5868"],
    boat: 150,
  },
  deep_water: {
    sky: ["#4a6f9c", "#8ca8b8", "#e8d8b8"],
    pond: ["#5f9cb0", "#25607c", "#123a58"],
    boat: 176,
  },
  stormy_water: {
    sky: ["#2a2c4e", "#4f5678", "#8a8a9c"],
    pond: ["#50708c", "#24405e", "#101f3a"],
    boat: 190,
  },
} as const;

/**
 * Drawn near the origin, with the rim at y 40 and the keel at 70. Moved down by 110 they come to
 * 150 and 180, on either side of the 170 that is passed on for the water.
 */
const boat = [
  piece("M4 40h106q-6 26-22 30H26Q8 64 4 40z", "wood", { inside: planks(0, 40, 120, 30, 9, true) }),
  flat("M12 40h90l-4 5H16z", "#3a2010"),
].join("");

/**
 * A mouse in a boat fishes for words; the farther out, the deeper the pond.
 * `water`: the record's `pond_state`. `chum`: there is chum in the water.
 */
export default states(
  { water: ["shore", "shallow_water", "deep_water", "stormy_water"], chum: [false, true] },
  ({ water, chum }) => {
    // The new names are needed: `sky` is also the imported function called below, and `boat` the
    // drawing above.
    const { sky: colours, pond, boat: x } = WATERS[water];
    const isStormy = water === "stormy_water";
    // A storm counts as far out too. Far out, the pines and the grass are dropped, and the lily
    // pads go to x = -60, left of the picture.
    const isFar = isStormy || water === "deep_water";
    // The tip of the rod at 96 and a depth of 82 add up to 178, the height of the red float;
    // change them together. The dark veil of the storm comes after water and boat to dim them, but
    // before the rain, which stays bright.
    return scene(
      sky(...colours),
      isStormy ? "" : glow(280, 30, 130, "#fffbe0", 0.7),
      isStormy
        ? fade(
            [0, 40, 84, 130, 172, 220, 262, 306, 346]
              .map((cloud, index) => round(cloud, 4 + (index % 3) * 7, 30))
              .join(""),
            ["#3a3e62", "#5c6288"],
          )
        : cloud(196, 50, 52),
      ridge("hills", 5, 90, 34, isStormy ? "#3f4a66" : isFar ? "#7a9c9c" : "#8fb890"),
      isFar
        ? ""
        : silhouette("pine-tree", "#5a8a5c", 300, 130, 52) +
            silhouette("pine-tree", "#6a9a6a", 268, 128, 40) +
            silhouette("pine-tree", "#6a9a6a", 330, 130, 44),
      fade(box(0, 126, 350, 94), pond),
      glints(7, 20, 134, 320, 60, "#ffffff", isStormy ? 6 : 14),
      isStormy
        ? line(
            "M-10 150q20-14 40 0t40 0 40 0 40 0 40 0 40 0 40 0 40 0 40 0M-10 188q26-16 52 0t52 0 52 0 52 0 52 0 52 0 52 0",
            "#a8c4dc",
            2.6,
            0.7,
          ) + flat("M268 20l-26 44h18l-14 34 40-48h-20l18-30z", "#fff0a0")
        : "",
      water === "shore"
        ? ground(
            [
              [-10, 168],
              [60, 172],
              [110, 196],
              [150, 224],
            ],
            ["#9cc468", "#55802f"],
            "#dcee9c",
          ) + stand("wooden-sign", "wood", 32, 178, 30)
        : "",
      angler("fur", x + 52, 156, 62, {
        hat: thing("outback-hat", "leaf"),
        tip: [x + 112, 96],
        depth: 82,
        made: [2, "#8f5730", "#e9ba8a"],
      }),
      sunk(move(boat, x, 110), x + 56, 170, 124),
      somebody(flat(round(x + 114, 178, 3.4), "#d5493f")),
      chum
        ? [
            [134, 194],
            [146, 200],
            [160, 192],
            [172, 200],
          ]
            .map(([dx = 0, y = 0]) => piece(round(x + dx - 40, y, 3), "gold", { line: 1 }))
            .join("") +
            silhouette("tropical-fish", pond[2], x + 70, 214, 30) +
            silhouette("tropical-fish", pond[2], x + 132, 206, 24)
        : "",
      hang("lily-pads", "leaf", isFar ? -60 : 316, 206, 46),
      isStormy
        ? flat(box(0, 0, 350, 220), "#141a38", 0.22) +
            line(
              "M30 20l-8 20M80 40l-8 20M130 14l-8 20M190 60l-8 20M300 110l-8 20M330 60l-8 20M60 100l-8 20M20 150l-8 20M336 160l-8 20",
              "#c8dcf0",
              1.4,
              0.6,
            )
        : "",
      isFar ? "" : silhouette("high-grass", "#284a24", 336, 226, 60),
    );
  },
);
