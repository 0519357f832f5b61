/*
 * Builds a single fixed picture from back to front: sky and clouds, four spires, the wall and main
 * tower with dome and gate, then the ground, the steps and the two mice. The wall has to come
 * after the spires, since it hides their feet. The lit windows follow the wall because the outer
 * pair, at 122, lies below its top at 112 and would vanish behind it.
 */
import {
  bank,
  battlement,
  cloud,
  flat,
  glow,
  ground,
  INK,
  line,
  lit,
  mouse,
  piece,
  roof,
  scene,
  sky,
  states,
  thing,
  tower,
  walking,
} from "#drawings/scene";

/**
 * The roof's height and width grow with the tower's width. `spire(96, 92, 24)` has its tip at
 * 63.2, a roof 36 wide and its eaves at 89, 3 above the tower's top.
 */
const spire = (x: number, top: number, width: number): string =>
  tower(x, top, width, 160, "bone") + roof(x, top - width * 1.2, width * 1.5, top - 3, "gold");

/** High above all islands an empress waits on the steps of her golden palace. */
export default states({}, () =>
  scene(
    sky("#3a56b8", "#8fa8ec", "#ffe6c0"),
    glow(176, 90, 170, "#fff0c0", 0.85),
    cloud(30, 50, 44),
    cloud(286, 40, 40),
    bank(5, 138, 16, "#fff4e6", "#e8c8d8"),
    spire(96, 92, 24),
    spire(256, 92, 24),
    spire(134, 66, 26),
    spire(218, 66, 26),
    battlement(176, 112, 176, 176, "bone"),
    tower(176, 58, 44, 176, "bone"),
    piece("M148 56q0-34 28-40q28 6 28 40z", "gold", {
      inside: line("M176 14q-14 16-14 44M176 14q14 16 14 44", INK, 1, 0.35),
    }),
    piece("M173 4h6v14h-6z", "gold"),
    piece("M156 176v-40q0-18 20-18t20 18v40z", "gold"),
    flat("M161 176v-38q0-14 15-14t15 14v38z", "#3a2a6a"),
    lit(96, 122),
    lit(256, 122),
    lit(134, 98),
    lit(218, 98),
    ground(
      [
        [-10, 184],
        [176, 172],
        [360, 184],
      ],
      ["#fff6e6", "#d8b8d0"],
      "#ffffff",
    ),
    piece("M140 176h72l8 10h-88zM132 186h88l10 12h-108z", "bone"),
    mouse(
      "bone",
      176,
      194,
      62,
      { hat: thing("queen-crown", "gold"), behind: thing("cloak", "petal") },
      "fierce",
    ),
    walking("fur", 72, 206, 52, { hat: thing("steampunk-goggles", "gold") }),
    bank(8, 198, 13, "#ffffff", "#f2d8e4"),
  ),
);
