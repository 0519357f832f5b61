import {
  air,
  cast,
  fade,
  flat,
  glints,
  glow,
  ground,
  light,
  line,
  mouse,
  piece,
  ridge,
  round,
  scene,
  silhouette,
  sky,
  stand,
  stars,
  states,
  thing,
  walking,
  wood,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** The three kinds of mice that live in a place, from calm to the boss. They grow with their rage, up to 50. */
const angry = (
  x: number,
  foot: number,
  rage: number,
  hats: readonly [string, string, string],
  cloth: MaterialName,
): string => {
  const kind = Math.floor(rage / 25);
  const size = Math.round(34 + rage * 0.72);
  return (
    (kind > 1 ? glow(x, foot - 34, 54, "#ff6a4a", 0.6) : "") +
    mouse(
      kind > 1 ? "iron" : "fur",
      x,
      foot,
      size,
      { hat: thing(hats[kind] ?? hats[0], cloth) },
      kind ? "fierce" : undefined,
    )
  );
};

/**
 * In the wood of the rift three tribes live in a clearing, a tree and a lagoon, and a hunter stirs them up.
 * `clearing`, `tree`, `lagoon`: the rage of each, from 0 to 50.
 */
export default states(
  { clearing: [0, 25, 50], tree: [0, 25, 50], lagoon: [0, 25, 50] },
  ({ clearing, tree, lagoon }) => {
    const isStirred = clearing + tree + lagoon > 75;
    return scene(
      sky(...(isStirred ? ["#4a1c50", "#a84868", "#f8a078"] : ["#3a2a78", "#8a60b0", "#e8b0c8"])),
      stars(5, 26, 70),
      ridge("hills", 7, 90, 34, "#6a5098"),
      wood("#55408a", 40, 146, 70),
      wood("#55408a", 318, 146, 70),
      air("#e8b0c8", 88, 0.35),
      ground(
        [
          [-10, 150],
          [180, 142],
          [360, 150],
        ],
        ["#6f9a78", "#3c5a5c"],
      ),
      // The tree in the middle.
      cast(176, 168, 60, 50),
      piece(
        "M150 170q18-16 16-50l-22-22 8-6 20 14 4-26h12l2 24 20-16 8 6-22 26q0 34 16 50z",
        "wood",
        { inside: line("M172 110l2 52M186 112l-2 50", "#3a2010", 1.4, 0.5) },
      ),
      piece(
        "M118 92q-16-4-10-20-6-18 14-22 4-22 28-20 14-18 34-6 22-8 32 10 22 0 22 20 16 8 8 24-6 16-28 12-14 12-30 2-16 10-32 0-22 10-38 0z",
        "leaf",
        {
          inside: flat(
            round(140, 60, 6) + round(196, 50, 7) + round(170, 76, 5) + round(214, 76, 5),
            "#e08af0",
            0.8,
          ),
        },
      ),
      piece("M166 136a10 10 0 0 1 20 0v12h-20z", "night", { line: 1.3 }),
      // The lagoon at the right.
      fade("M226 194q-4-18 44-20t90 2v30q-40 8-84 4t-50-16z", ["#8fe0e0", "#3a90b0", "#2a5a90"]),
      glints(4, 240, 180, 110, 22),
      // A fire in the clearing.
      stand("campfire", "ember", 66, 180, 26),
      glow(66, 168, 30, "#ffb04a", 0.6),
      angry(104, 188, clearing, ["hood", "pointy-hat", "viking-helmet"], "leaf"),
      angry(186, 190, tree, ["feather", "robin-hood-hat", "horned-helm"], "wood"),
      angry(298, 194, lagoon, ["lotus-flower", "turban", "crown"], "ice"),
      ground(
        [
          [-10, 206],
          [160, 198],
          [360, 212],
        ],
        ["#7cab80", "#2a4048"],
        "#b8dca8",
      ),
      walking("fur", 40, 214, 44, {
        hat: thing("outback-hat", "wood"),
        held: thing("magnifying-glass", "gold"),
      }),
      isStirred ? light(186, 140, 270, "#3a0824", 0.35) : "",
      silhouette("high-grass", "#16263a", 336, 228, 48),
      silhouette("mushrooms-cluster", "#16263a", 240, 226, 30),
    );
  },
);
