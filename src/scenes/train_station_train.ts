import { glow, hang, line, move, shadow, states, steam } from "#drawings/scene";
import { cart, engine, raider, SMOKE } from "#scenes/parts/train";

const RAIDERS = {
  roof: raider(236, 64, 34) + raider(286, 64, 38),
  door: raider(276, 134, 38) + raider(316, 196, 40),
};

const attacked = (where: keyof typeof RAIDERS): string =>
  [
    engine(1, ""),
    cart(where === "door" ? "open" : "shut", ""),
    steam(SMOKE.map(([x, y, size]) => [x + 20, y, size])),
    RAIDERS[where],
    line("M210 176h60M130 184h80M290 188h50", "#fff3d9", 1.6, 0.5),
  ].join("");

const HEAT = ["#00000000", "#ffb84a", "#ff9a2e", "#ff6a1e"];

/** On the brink: whoever is fast enough gets across. */
const startingUp = (fire: number): string =>
  [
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
  ].join("");

/**
 * The train on its way, to be laid over the land. `phase`: raiders are on its roof or at its door, and its wheels
 * are left to the screen that turns them; or it takes a run-up with a cold fire or a hotter one.
 */
export default states({ phase: ["roof", "door", "cold", "warm", "hot", "blazing"] }, ({ phase }) =>
  phase === "roof" || phase === "door"
    ? attacked(phase)
    : startingUp(["cold", "warm", "hot", "blazing"].indexOf(phase)),
);
