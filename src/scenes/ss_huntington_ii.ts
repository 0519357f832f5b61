import {
  box,
  climbing,
  cloud,
  fade,
  glints,
  glow,
  hang,
  line,
  mirror,
  mouse,
  piece,
  planks,
  rod,
  scene,
  silhouette,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";

/** A captain steers the king's ship over the open sea; a sailor climbs to look out. */
export default states({}, () =>
  scene(
    sky("#3f90d0", "#9cd4ec", "#f8f2d8"),
    glow(40, 16, 140, "#ffffff", 0.7),
    cloud(14, 60, 54),
    cloud(276, 48, 48),
    fade(box(0, 124, 350, 60), ["#6cc4d8", "#2a80b0"]),
    glints(8, 0, 128, 350, 34),
    silhouette("sailboat", "#8cb8cc", 300, 130, 22),
    // Mast, sail and shrouds.
    rod("M186 180V-8", 9, "#8f5730", "#e9ba8a"),
    rod("M110 22h152M104 112h164", 5, "#8f5730", "#e9ba8a"),
    piece("M114 26h144q16 40-2 84-72 12-140 0-18-44-2-84z", "bone", {
      inside: line("M150 26q-8 42 0 84M186 26v88M222 26q8 42 0 84", "#84714f", 1.2, 0.5),
    }),
    hang("crown", "gold", 186, 88, 44),
    rod("M292 176L186 -14M318 176L186 -14", 1.6, "#5e3518", "#b98a4e"),
    line("M280 158h28M268 136h24M255 114h22M243 92h19M231 70h16M219 48h12", "#5e3518", 1.6),
    climbing("iron", 282, 148, 44, { hat: thing("captain-hat-profile", "bone") }),
    // The deck.
    piece("M-10 158h70l14 14h202l14-12h70v70H-10z", "wood", {
      inside: planks(-10, 172, 370, 60, 11, true),
    }),
    rod(
      "M-10 150h66M294 152h66M6 150v14M30 150v14M52 150v14M300 152v14M324 152v14M346 152v14",
      3.4,
      "#cc8a1d",
      "#ffeaa2",
    ),
    rod("M96 208v-34", 6, "#8f5730", "#e9ba8a"),
    hang("ship-wheel", "gold", 96, 196, 56),
    walking("fur", 52, 208, 74, { hat: thing("captain-hat-profile", "night") }),
    stand("cannon", "iron", 226, 206, 52),
    stand("barrel", "wood", 316, 206, 38),
    stand("wooden-crate", "wood", 280, 212, 30),
    mirror(
      mouse("bone", 166, 210, 50, {
        hat: thing("pirate-hat", "cloth"),
        held: thing("spyglass", "gold"),
      }),
      166,
    ),
  ),
);
