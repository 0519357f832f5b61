/*
 * Draws one fixed picture of a stepped tower around the axis x = 190, with a knight and a small
 * companion before it. The tower comes from `TIERS`, one group of guard, wall and lit window per
 * row. Guards are drawn before their walls, so that the battlements cover them from below.
 */
import {
  battlement,
  cast,
  cloud,
  ground,
  hang,
  lit,
  mirror,
  mouse,
  peep,
  piece,
  rod,
  scene,
  silhouette,
  states,
  thing,
} from "#drawings/scene";
import { door, torch } from "#scenes/parts/furniture";
import { land } from "#scenes/parts/land";

/**
 * Listed from the lowest step up; the second number is the width, the third the foot. The scene
 * reverses a copy, because `reverse` changes an array in place and this one is readonly. The
 * narrow top thus gets `tier` 0 and a guard of size 18, the lowest `tier` 3 and size 24.
 */
const TIERS = [
  [152, 136, 178],
  [152, 108, 138],
  [152, 82, 106],
  [152, 58, 84],
] as const;

/** A knight looks up at a tower of steps; on each one somebody stronger stands guard. */
export default states({}, () =>
  scene(
    land("kings_gauntlet", 8),
    cloud(250, 48, 50),
    cloud(24, 40, 36),
    cast(190, 178, 150, 60),
    ...[...TIERS]
      .reverse()
      .map(([, width, foot], tier) =>
        [
          peep(190 - width * 0.26, foot - 38, 18 + tier * 2, tier % 2 ? "iron" : "fur"),
          battlement(190, foot - 32, width, foot + 2, "iron"),
          lit(190 + width * 0.28, foot - 8, 8),
        ].join(""),
      ),
    rod("M190 30V4", 2.4, "#8f5730", "#e9ba8a"),
    piece("M190 5l24 6-24 8z", "cloth"),
    door(190, 180, 36, 40, "wood", "crown"),
    ground(
      [
        [-10, 188],
        [190, 180],
        [360, 190],
      ],
      ["#a09884", "#5c5446"],
      "#d8d0b8",
    ),
    rod("M262 206v-40M290 210v-40M318 206v-40", 4, "#8f5730", "#e9ba8a"),
    hang("spiked-mace", "iron", 262, 178, 24),
    hang("battle-axe", "iron", 290, 182, 28),
    hang("halberd", "iron", 318, 178, 26),
    mouse(
      "fur",
      74,
      210,
      68,
      {
        hat: thing("crested-helmet", "iron"),
        held: thing("broadsword", "iron"),
        behind: thing("cloak", "cloth"),
      },
      "up",
    ),
    mirror(mouse("bone", 136, 212, 42, { held: thing("shield", "gold") }), 136),
    torch(162, 176, 18),
    torch(218, 176, 18),
    silhouette("stone-pile", "#38332a", 14, 226, 44),
  ),
);
