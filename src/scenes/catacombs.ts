import {
  box,
  fade,
  flat,
  floor,
  hang,
  INK,
  light,
  line,
  piece,
  round,
  scene,
  stand,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";
import { torchInPaw } from "#scenes/parts/furniture";

/** A hunter with a torch walks between old bones, and one of them is behind him. */
export default states({}, () =>
  scene(
    fade(box(0, 0, 350, 220), ["#2c2838", "#5c5668"]),
    stones(0, 0, 350, 160, 4),
    // A vault behind the vault.
    piece("M104 162V92q0-62 71-62t71 62v70z", "iron", { inside: stones(104, 30, 142, 130, 6) }),
    fade("M118 162V94q0-50 57-50t57 50v68z", ["#0c0a18", "#2a2440", "#3c3458"]),
    piece("M146 162v-44q0-22 29-22t29 22v44z", "iron", { line: 1.3 }),
    flat("M153 162v-42q0-16 22-16t22 16v42z", "#0c0a18"),
    flat(round(169, 134, 2.4, 3.2) + round(181, 134, 2.4, 3.2), "#ff5a3a"),
    // Shelves full of skulls.
    ...[22, 266].flatMap(x =>
      [44, 84, 124].map(
        y =>
          piece(`M${x} ${y + 24}v-18q0-14 30-14t30 14v18z`, "night") +
          hang("pirate-skull", "bone", x + 15, y + 22, 18) +
          hang("crossed-bones", "bone", x + 43, y + 22, 20),
      ),
    ),
    floor(158, ["#6c6478", "#2c2838"]),
    line("M-10 176h370M-10 198h370M90 158l-40 62M175 158v62M260 158l40 62", INK, 1, 0.3),
    stand("coffin", "wood", 300, 206, 62),
    stand("pirate-skull", "bone", 126, 206, 20),
    stand("crossed-bones", "bone", 100, 212, 20),
    walking("fur", 210, 206, 66, { hat: thing("outback-hat", "wood") }),
    walking("bone", 62, 208, 60, { hat: thing("hood", "night"), held: thing("scythe", "iron") }),
    light(238, 170, 230, "#07061a", 0.78, "#ffb04a"),
    torchInPaw("fur", 210, 206, 66),
  ),
);
