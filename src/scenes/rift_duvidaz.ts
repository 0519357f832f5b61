/*
 * Turns the bait into a number from 0 to 3 that drives the whole picture: how wide and bright the
 * rift is, and which single figure stands at the right. The houses come from one helper at
 * different scales, and the floating ones are painted before the ground so that they stay in the
 * distance.
 */
import {
  air,
  cast,
  flat,
  glow,
  ground,
  INK,
  line,
  lit,
  mirror,
  mouse,
  move,
  piece,
  ridge,
  scene,
  silhouette,
  sky,
  stars,
  states,
  thing,
  walking,
} from "#drawings/scene";

/**
 * Drawn around the middle of its foot at (0, 0), then scaled and moved there. At size 1 the walls
 * are 40 wide and the roof tops out 46 above the foot; at 1.25 that makes 50 and 57.5. The roof
 * starts two units below the top of the wall, which closes the seam.
 */
const house = (
  x: number,
  foot: number,
  size: number,
  material: "cloth" | "petal" | "night",
): string =>
  move(
    piece("M-20 0v-26h40v26z", "bone", { inside: line("M-20-13h40M0-26v26", INK, 1, 0.3) }) +
      piece("M-27-24l12-22h30l12 22z", material) +
      flat("M-5 0v-14h10v14z", "#3a2440"),
    x,
    foot,
    size,
  );

/**
 * The town's other self: houses that float, and a tower of crystal where the rift is open.
 * `bait`: what the armed cheese draws: nothing of here, those of the rift, their captain, or their lord.
 */
export default states({ bait: ["none", "rift", "miniboss", "boss"] }, ({ bait }) => {
  // The order of this list is the scale of strength, so a new bait must go in at its rank and the
  // comparisons with 1, 2 and 3 below must follow.
  const power = ["none", "rift", "miniboss", "boss"].indexOf(bait);
  // Power 0 leaves a thin line; from 1 up the rift is a shape whose tip rises six units a step, to
  // y 24, 18 and 12, while the glow grows from 80 to 128. The rocks under the floating houses have
  // fixed coordinates one unit below each foot, so they must be moved by hand with their house.
  return scene(
    sky("#341f6e", "#8850b0", "#f0a4c8"),
    stars(12, 44, 90),
    ridge("hills", 8, 92, 32, "#6f4a98"),
    air("#f0a4c8", 90, 0.4),
    // The rift itself.
    glow(196, 62, 80 + power * 16, power > 2 ? "#ff9ac8" : "#c8a0ff", 0.35 + power * 0.12),
    power
      ? piece(
          `M196 ${30 - power * 6}l${10 + power * 4} 26 ${-4 - power} 22 ${6 + power} 30-14 20-${10 + power * 3}-24 6-22-${6 + power * 2}-24z`,
          "snow",
          { line: 1.2 },
        )
      : line("M196 24l6 26-8 20 6 26", "#f0e0ff", 2.6),
    house(60, 96, 0.8, "petal"),
    flat("M40 97h40l-8 14-12 8-14-8z", "#4a3068"),
    house(318, 84, 0.7, "cloth"),
    flat("M300 85h36l-8 12-12 6-10-6z", "#4a3068"),
    ground(
      [
        [-10, 150],
        [180, 142],
        [360, 150],
      ],
      ["#8a60a8", "#4c3070"],
    ),
    house(48, 168, 1.25, "cloth"),
    house(106, 162, 1.05, "night"),
    house(330, 166, 1.25, "petal"),
    cast(236, 176, 60, 50),
    piece("M206 178l4-76 14-26 12-34 14 34 12 24 6 78z", "petal", {
      inside: line(
        "M224 76l6 100M250 76l-8 100M236 42v40M210 102l20 10M262 100l-18 14",
        "#ffffff",
        1.4,
        0.5,
      ),
    }),
    piece("M190 178l6-34 12-12 6 46zM264 178l4-50 14-10 6 60z", "ice"),
    lit(48, 154, 9),
    lit(106, 150, 8),
    lit(330, 152, 9),
    ground(
      [
        [-10, 184],
        [180, 176],
        [360, 186],
      ],
      ["#a078bc", "#3a2260"],
      "#e4b8ec",
    ),
    power === 1 ? mirror(walking("iron", 290, 208, 46, { hat: thing("hood", "petal") }), 290) : "",
    power === 2
      ? mirror(
          mouse(
            "iron",
            290,
            208,
            66,
            { hat: thing("pointy-hat", "petal"), held: thing("crystal-wand", "ice") },
            "fierce",
          ),
          290,
        )
      : "",
    power === 3
      ? mirror(
          mouse(
            "iron",
            284,
            208,
            100,
            {
              hat: thing("crown", "gold"),
              behind: thing("cloak", "petal"),
              held: thing("crystal-wand", "ice"),
            },
            "fierce",
          ),
          284,
        )
      : "",
    mouse(
      "fur",
      150,
      210,
      58,
      { hat: thing("robin-hood-hat", "leaf"), held: thing("radar-dish", "iron") },
      "up",
    ),
    silhouette("crystal-growth", "#22123e", 20, 226, 50),
  );
});
