/*
 * Paints a beach with a wreck at three heights of the water. The callback turns `tide` into one
 * `surface` value, and the water, its crest, the glints, the swimming shapes and the boat are all
 * placed from that. Separate checks on `tide` choose the figures: at 0 the hunter walks, at 50 he
 * has a boat and shapes swim while the pirate still stands ashore, and at 100 the pirate is gone.
 */
import {
  air,
  box,
  cast,
  fade,
  flat,
  glints,
  glow,
  ground,
  hang,
  line,
  mirror,
  mouse,
  move,
  piece,
  planks,
  ridge,
  rod,
  scene,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";

/**
 * Drawn in coordinates of its own and then placed by `move`, so the numbers inside are not
 * positions in the scene. The mast comes first so that the hull hides its foot.
 */
const wreck = move(
  rod("M92 74L78-6M78 14l34 6", 5, "#8f5730", "#e9ba8a") +
    piece("M80 8l30 6-8 34q-16-12-24-10z", "night") +
    hang("pirate-skull", "bone", 92, 34, 14) +
    piece("M0 66l22-10 20 8 30-6 34 10 26-14 16 6-10 46-30 18H26q-22-16-26-58z", "wood", {
      inside: planks(-6, 60, 160, 70, 9, true),
    }) +
    flat("M34 82l18-4 8 14-10 18-18-4-8-12zM92 84h12v11H92z", "#1c1018"),
  96,
  68,
  1,
  -7,
);

/**
 * Round the wreck of a cursed captain the water rises, and his slaves with it.
 * `tide`: how high it stands, in percent.
 */
export default states({ tide: [0, 50, 100] }, ({ tide }) => {
  // SVG's y grows downwards, so a higher tide means a smaller number: 0 gives 186, 50 gives 166
  // and 100 gives 146.
  const surface = 186 - Math.round(tide * 0.4);
  // What should be under water must come before the water's shape, and the boat after it. The
  // crest line repeats the upper edge of that shape, so the two paths must change together. The
  // hunter precedes his boat, whose side then covers his legs.
  return scene(
    sky("#3a4a70", "#7a8aa0", "#e8c8a0"),
    glow(280, 90, 110, "#ffe6b0", 0.7),
    ridge("peaks", 7, 70, 60, "#6a7890", "#5c6a84"),
    air("#e8c8a0", 88, 0.4),
    fade(box(0, 128, 350, 30), ["#7aa0a8", "#4a7c8c"]),
    ground(
      [
        [-10, 164],
        [60, 150],
        [180, 152],
        [290, 146],
        [360, 142],
      ],
      ["#d8bc84", "#a07c4a"],
      "#f6e4b4",
    ),
    stand("palm-tree", "leaf", 318, 150, 96),
    stand("palm-tree", "leaf", 290, 148, 62),
    cast(170, 182, 120, 40),
    wreck,
    stand("pirate-grave", "iron", 264, 178, 40),
    stand("skull-crossed-bones", "bone", 60, 180, 20),
    tide === 100
      ? ""
      : mirror(
          mouse(
            "bone",
            234,
            186,
            48,
            { hat: thing("pirate-hat", "night"), held: thing("lantern-flame", "leaf") },
            "fierce",
          ),
          234,
        ),
    glow(226, 168, 30, "#a0ff8a", 0.4),
    // Somebody swims there.
    tide === 0
      ? ""
      : flat(`M200 ${surface + 3}l12-18 5 18zM286 ${surface + 3}l9-14 4 14z`, "#2f4a68"),
    // The water covers everything that stands lower.
    fade(`M-10 ${surface}q24-8 46 0t46 0 46 0 46 0 46 0 46 0 46 0 46 0V224H-10z`, [
      "#6ab8c8d8",
      "#2f7c9cf0",
      "#17486c",
    ]),
    line(`M-10 ${surface}q24-8 46 0t46 0 46 0 46 0 46 0 46 0 46 0 46 0`, "#ffffff", 2, 0.85),
    glints(5, 0, surface + 8, 350, 30),
    // The hunter: on the sand, then in a boat.
    tide === 0
      ? walking("fur", 44, 186, 56, {
          hat: thing("captain-hat-profile", "cloth"),
          held: thing("old-lantern", "gold"),
        })
      : mouse(
          "fur",
          56,
          surface + 20,
          54,
          { hat: thing("captain-hat-profile", "cloth") },
          tide === 100 ? "up" : undefined,
        ) +
          piece(`M20 ${surface + 6}h76q-4 24-18 28H36q-14-6-16-28z`, "wood", {
            inside: planks(20, surface + 6, 76, 28, 8, true),
          }) +
          line(`M14 ${surface + 32}q22 6 44 0t44 0`, "#ffffff", 1.6, 0.8),
  );
});
