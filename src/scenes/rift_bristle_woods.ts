/*
 * Draws either a fixed view of the tree from outside or a hollow dressed for one chamber. The
 * chamber's row in CHAMBERS gives a material, a sign and a costume, and MATERIALS turns that
 * material into the colours of floor and light. Fragments are painted in argument order, so doors
 * come before the floor, and glows and torches come after the light.
 */
import {
  air,
  box,
  cast,
  fade,
  glow,
  ground,
  hang,
  INK,
  light,
  line,
  lit,
  mirror,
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
import { MATERIALS } from "#drawings/thing";
import { CHAMBER_NAMES, CHAMBERS } from "#scenes/parts/chambers";
import { torch } from "#scenes/parts/furniture";

/** The rings and the grain of the great tree's wood. */
const grain = line(
  "M20-10q16 60-4 110t8 70M62-10q-14 70 4 120t-6 60M112-10q12 50-6 90t10 80M238-10q-12 60 6 100t-8 70M288-10q14 50-6 100t6 70M330-10q-10 80 8 170",
  "#2a1608",
  2,
  0.4,
);

/**
 * Takes no state, so one string built on import serves every use. Door, clock and glow share the
 * centre x 178, and the second ground, painted after them, covers the foot of the trunk and the
 * door's lower edge at y 186.
 */
const entrance = scene(
  sky("#3a2470", "#8a58a8", "#f0a8c0"),
  stars(9, 30, 80),
  ridge("hills", 6, 96, 30, "#6a4a90"),
  air("#f0a8c0", 90, 0.45),
  wood("#553a80", 40, 152, 76),
  wood("#553a80", 320, 150, 70),
  ground(
    [
      [-10, 152],
      [170, 144],
      [360, 152],
    ],
    ["#7a5a98", "#44306a"],
  ),
  cast(176, 180, 110, 60),
  piece(
    "M66 186q44-12 46-60q0-40-20-70q-28-10-40-34q34 14 52 12q14-20 12-44h34q2 26 10 36 14-14 20-36h40q-6 34 8 44 30-4 54-20-14 34-48 46-18 26-16 66 4 48 46 60-50 10-110 6t-108-6z",
    "wood",
    {
      inside: line(
        "M128 0q14 60 2 110t-18 70M160 20q10 60 2 80M216 10q-12 60 0 110t22 60M196 20q-6 40-4 70",
        "#3a2010",
        1.8,
        0.5,
      ),
    },
  ),
  piece("M146 186v-46q4-32 32-32t32 32v46z", "gold"),
  fade("M152 186v-44q4-28 26-28t26 28v44z", ["#d8a0ff", "#7a3ad0"]),
  glow(178, 156, 60, "#d8a0ff", 0.7),
  hang("clockwork", "gold", 178, 96, 34),
  ground(
    [
      [-10, 190],
      [176, 184],
      [360, 192],
    ],
    ["#8a68a8", "#38265a"],
    "#c8a0d8",
  ),
  walking("fur", 92, 210, 58, {
    hat: thing("mining-helmet", "gold"),
    held: thing("lantern-flame", "gold"),
  }),
  lit(142, 70, 11),
  lit(214, 66, 11),
  silhouette("crystal-growth", "#2a1a48", 322, 222, 50),
);

/**
 * In a hollow of the great tree its keeper stands between three doors, and a mouse with a lantern must choose.
 * `chamber`: whose it is, by colour, sign and costume; "summoned": the acolyte has come to his own. The doors stand at (62, 150), (176, 150) and (290, 150).
 */
export default states(
  { chamber: ["entrance_chamber", ...CHAMBER_NAMES, "summoned"] },
  ({ chamber }) => {
    // Returning here keeps the entrance out of the CHAMBERS lookup below.
    if (chamber === "entrance_chamber") return entrance;
    // The summoned acolyte borrows the row of his own chamber and differs from it just in size,
    // footing and a red glow behind him.
    const isSummoned = chamber === "summoned";
    const [material, sign, hat, held] = CHAMBERS[isSummoned ? "acolyte_chamber" : chamber];
    // Renamed because light is also the imported drawing function called further down.
    const { light: bright, dark, shade } = MATERIALS[material];
    // x is the middle of the door. For x 62 the wood spans 35 to 89 and the opening 42 to 82,
    // leaving a frame of seven units on either side.
    const doorway = (x: number): string =>
      piece(`M${x - 27} 154v-52q4-30 27-30t27 30v52z`, "wood") +
      fade(`M${x - 20} 154v-50q4-24 20-24t20 24v50z`, ["#c890ff", "#5a2aa8"]) +
      line(`M${x} 98a14 14 0 1 1-13 16a9 9 0 1 0 12-8`, "#f0d8ff", 2, 0.7);
    // The signs at 119 and 233 sit halfway between doors at 62, 176 and 290, and the three late
    // glows repeat those door positions, so they all move together. The mirror axis 218 equals the
    // keeper's own x, which turns him round without shifting him.
    return scene(
      fade(box(0, 0, 350, 170), ["#4a2c18", "#8a5a34"]),
      grain,
      glow(176, 60, 150, dark, 0.55),
      doorway(62),
      doorway(176),
      doorway(290),
      ...[119, 233].map(x => piece(round(x, 92, 21), "wood") + hang(sign, material, x, 106, 28)),
      fade(box(0, 152, 350, 70), [dark, shade, "#24140c"]),
      line(
        "M-10 170q180-14 370 0M-10 192q180-14 370 0M80 152l-50 68M176 152v70M270 152l50 68",
        INK,
        1,
        0.3,
      ),
      stand(sign, material, 152, 186, 52),
      isSummoned ? glow(218, 130, 90, "#ff5a4a", 0.8) : "",
      mirror(
        mouse(
          "iron",
          218,
          isSummoned ? 204 : 196,
          isSummoned ? 124 : 74,
          { hat: thing(hat, material), held: thing(held, material === "bone" ? "gold" : "iron") },
          "fierce",
        ),
        218,
      ),
      walking("fur", 82, 206, 60, {
        hat: thing("mining-helmet", "gold"),
        held: thing("lantern-flame", "gold"),
      }),
      light(150, 150, 250, "#180a26", 0.62, bright),
      glow(62, 120, 40, "#c890ff", 0.4),
      glow(176, 120, 40, "#c890ff", 0.4),
      glow(290, 120, 40, "#c890ff", 0.4),
      glow(106, 186, 36, "#ffe08a", 0.6),
      torch(28, 96, 22),
      torch(324, 96, 22),
    );
  },
);
