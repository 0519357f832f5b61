/*
 * Builds one fixed tavern picture; `states({}, …)` has nothing to choose from. The pieces are
 * listed from back to front, so a later one covers an earlier one: the landlord comes before the
 * front of the bar, which hides his lower half, and the steins on the tables come after the
 * tables. The dimming `light` is laid over nearly all of it, and the two lanterns with their glows
 * follow it so that they stay bright.
 */
import {
  box,
  fade,
  floor,
  glow,
  hang,
  INK,
  light,
  line,
  mirror,
  mouse,
  piece,
  planks,
  round,
  scene,
  shadow,
  states,
  thing,
} from "#drawings/scene";

/**
 * `x` is the middle, `foot` the line where the leg meets the ground. The top's upper edge lies 30
 * above `foot`, and the leg reaches 26 up, into the 7 thick board, so no gap shows. `table(98,
 * 212, 66)` spans 65 to 131 with its edge at 182, the very y given to the cheese and stein on it:
 * move both together.
 */
const table = (x: number, foot: number, width: number): string =>
  shadow(x, foot, width) +
  piece(`M${x - 6} ${foot}v-26h12v26z`, "wood") +
  piece(`M${x - width / 2} ${foot - 30}h${width}v7h${-width}z`, "wood");

/** In the king's tavern a landlord draws beer, and two guests play and sing. */
export default states({}, () =>
  scene(
    fade(box(0, 0, 350, 170), ["#6a4326", "#b07c48"]),
    planks(0, 0, 350, 170, 24),
    piece("M-10 8h370v11H-10z", "wood"),
    line("M60 19v150M290 19v150", "#4a2a14", 7, 0.7),
    piece("M26 100V62a24 24 0 0 1 48 0v38z", "bone"),
    fade("M31 96V62a19 19 0 0 1 38 0v34z", ["#2a2450", "#8a5a90"]),
    line("M50 43v53M31 72h38", INK, 1.6),
    // The bar with its barrels.
    ...[
      [158, 92],
      [198, 92],
      [238, 92],
    ].map(
      ([x = 0, y = 0]) =>
        piece(round(x, y - 14, 19), "wood", {
          inside: line(
            `M${x - 19} ${y - 14}h38M${x - 15} ${y - 24}h30M${x - 15} ${y - 4}h30`,
            INK,
            1,
            0.4,
          ),
        }) + piece(round(x, y - 14, 4), "gold", { line: 1.2 }),
    ),
    piece("M134 92h128v6H134z", "wood"),
    hang("crown", "gold", 198, 50, 34),
    mouse("iron", 198, 150, 62, {
      held: thing("beer-stein", "gold"),
      beard: thing("mustache", "wood"),
    }),
    piece("M124 132h148v42H124z", "wood", { inside: planks(124, 132, 148, 42, 12) }),
    piece("M118 126h160v9H118z", "wood"),
    hang("beer-stein", "gold", 148, 127, 20),
    hang("beer-stein", "gold", 252, 127, 20),
    floor(168, ["#a06c3c", "#54321a"]),
    planks(0, 168, 350, 52, 11, true),
    mouse("fur", 40, 200, 58, { hat: thing("feather", "cloth"), hugged: thing("banjo", "wood") }),
    table(98, 212, 66),
    hang("cheese-wedge", "cheese", 88, 182, 22),
    hang("beer-stein", "gold", 112, 182, 18),
    table(264, 214, 70),
    hang("beer-stein", "gold", 252, 184, 18),
    mirror(
      mouse("bone", 312, 206, 60, {
        hat: thing("pirate-hat", "night"),
        held: thing("beer-stein", "gold"),
      }),
      312,
    ),
    light(180, 90, 260, "#1c0a08", 0.5, "#ffb85a"),
    ...[104, 290].map(
      x =>
        line(`M${x} 19v14`, INK, 1.6) +
        hang("lantern-flame", "gold", x, 58, 25) +
        glow(x, 46, 46, "#ffc860", 0.6),
    ),
  ),
);
