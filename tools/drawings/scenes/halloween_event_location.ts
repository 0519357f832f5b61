/*
 * Paints a night scene whose two states only add to a fixed background. The thresholds build on
 * each other: `spook` lights one window, then two, then a lantern with smoke from the chimney,
 * then a second lantern and a pale ghost, while `brewing` sets the large kettle going before the
 * small one. Five values by three make 15 pictures. A state that isn't given takes the first of
 * its list, which is why 2 and 1 lead, and a number that isn't listed takes the nearest, so a
 * `spook` of 7 shows as 4. Fires, lit windows and lanterns come after the dark call of `light`, so
 * that it doesn't paint over them.
 */
import {
  air,
  fade,
  flat,
  glow,
  ground,
  hang,
  INK,
  light,
  line,
  lit,
  mirror,
  moon,
  mouse,
  move,
  piece,
  planks,
  ridge,
  rod,
  round,
  scene,
  shadow,
  silhouette,
  sky,
  stand,
  stars,
  states,
  steam,
  thing,
} from "../scene.ts";

/**
 * Drawn round x 0 with its foot near y 0, so that `kettle` can scale it and set it down by its
 * foot. The sides bulge alike to left and right, and the flat top at -70 disappears under the iron
 * rim, which is painted later.
 */
const POT = "M-46-70q-14 34 0 54q14 20 46 20t46-20q14-20 0-54z";

/** A kettle over its fire. What brews in it rises as a ghost. */
const kettle = (x: number, foot: number, size: number, isBrewing: boolean): string =>
  move(
    [
      shadow(0, 10, 130),

      rod("M-34 14l68-8M-34 6l68 8", 7, "#8f5730", "#e9ba8a"),
      piece(POT, "night", { inside: flat(round(-22, -36, 8, 16), "#ffffff", 0.25) }),
      piece("M-54-74q0-10 54-10t54 10q0 10-54 10t-54-10z", "iron"),
      flat("M-46-74q0-6 46-6t46 6-46 6-46-6z", isBrewing ? "#a8f06a" : "#3a3a5a"),
      isBrewing ? flat(round(-18, -76, 5) + round(10, -74, 6) + round(26, -77, 4), "#e0ffb0") : "",
    ].join(""),
    x,
    foot,
    size / 100,
  );

/**
 * The hem is at y 0 and the head reaches -86, so `size` is nearly the height. A ghost belongs to
 * its kettle by numbers alone: the brew of the large one lies at 200 - 74 * 0.92, about 132, and
 * its ghost begins at 134; for the small one it is about 153 and 152. Whoever moves a kettle must
 * move its ghost and its fire too.
 */
const ghost = (x: number, foot: number, size: number, colours: [string, string]): string =>
  move(
    glow(0, -44, 60, colours[0], 0.5) +
      fade(
        "M-12 0q-4-10 2-18-18-10-16-36 2-30 28-32 28 2 28 32 0 22-12 32-10 8 0 22-14-2-18-8-6 8-12 8z",
        colours,
      ) +
      flat(round(-6, -56, 4, 6) + round(10, -56, 4, 6) + round(2, -40, 5, 7), "#1f4a1c"),
    x,
    foot,
    size / 90,
  );

/**
 * By night a small witch stirs her kettles before a hut on hen's legs.
 * `spook`: the more the armed cheese frightens, the more windows and lanterns shine. `brewing`: how many kettles boil.
 */
export default states({ spook: [2, 0, 1, 3, 4], brewing: [1, 0, 2] }, ({ spook, brewing }) =>
  scene(
    sky("#1f1848", "#5a3578", "#d0708a"),
    stars(8, 40, 90),
    moon(176, 34, 15),
    ridge("hills", 4, 92, 32, "#472a66", "#3a2156"),
    air("#c06a8a", 90, 0.35),
    silhouette("dead-wood", "#33204e", 300, 136, 60),
    silhouette("graveyard", "#3a2456", 216, 140, 46),
    ground(
      [
        [-10, 148],
        [120, 140],
        [360, 150],
      ],
      ["#5f3c70", "#2e1c42"],
    ),
    // The hut.
    rod("M70 134l-10 22 12 14M108 134l12 20-10 16M60 172h18M104 172h18", 4.4, "#cc8a1d", "#ffeaa2"),
    piece("M112 26h16v44h-16z", "iron"),
    spook > 2
      ? steam([
          [120, 18, 6],
          [128, 8, 8],
        ])
      : "",
    piece("M44 84h90l-6 54H52z", "wood", { inside: planks(40, 84, 100, 54, 9, true) }),
    piece("M28 92q26-12 34-38 6-26 40-32 6 22 22 40t32 28q-60 12-128 2z", "petal", {
      inside: line("M46 80q50 10 96 0M60 60q34 8 66 0", INK, 1, 0.35),
    }),
    piece("M82 138v-26a10 10 0 0 1 20 0v26z", "night"),
    ground(
      [
        [-10, 180],
        [150, 174],
        [360, 184],
      ],
      ["#6a447c", "#24143a"],
      "#a878b0",
    ),
    kettle(306, 196, 58, brewing > 1),
    kettle(212, 200, 92, brewing > 0),
    // Her spoon.
    rod("M232 126l26 70", 3.4, "#8f5730", "#e9ba8a"),
    mirror(mouse("iron", 266, 212, 56, { hat: thing("pointy-hat", "petal") }, "learned"), 266),
    stand("pumpkin", "ember", 40, 204, 34),
    stand("pumpkin", "ember", 146, 208, 30),
    light(212, 190, 270, "#0c0624", brewing ? 0.55 : 0.66),
    brewing > 0 ? glow(212, 206, 60, "#ff8a2a", 0.6) + hang("campfire", "ember", 212, 216, 36) : "",
    brewing > 1 ? hang("campfire", "ember", 306, 206, 24) : "",
    ...[
      [66, 124, 12],
      [118, 124, 12],
    ]
      .slice(0, spook)
      .map(([x = 0, y = 0, size = 0]) => lit(x, y, size)),
    spook > 2
      ? glow(40, 190, 30, "#ffae3a", 0.6) + hang("pumpkin-lantern", "ember", 40, 204, 34)
      : "",
    spook > 3
      ? glow(146, 194, 28, "#ffae3a", 0.6) +
          hang("pumpkin-lantern", "ember", 146, 208, 30) +
          ghost(196, 90, 34, ["#e8e0ff", "#b8a8e8"])
      : "",
    brewing > 0 ? ghost(216, 134, 78, ["#b8f47a", "#6ac84a"]) : "",
    brewing > 1 ? ghost(306, 152, 48, ["#e0b0ff", "#9a5ad8"]) : "",
    silhouette("high-grass", "#100828", 336, 226, 44),
  ),
);
