/*
 * Builds one fixed picture from back to front: the mountain with its tunnel, the town, then the
 * ground with the rails, and last the wagon and the miners. The ground comes after the mountain
 * and the tunnel so that it covers their feet. The glow of the lantern is added late, over all
 * that is already there.
 */
import {
  fade,
  flat,
  glow,
  ground,
  hang,
  INK,
  line,
  lit,
  mirror,
  mouse,
  piece,
  planks,
  scene,
  silhouette,
  stand,
  states,
  steam,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";

/** Out of the mountain a miner pushes his cart to the town of diggers. */
export default states({}, () =>
  scene(
    land("town_of_digby", 4),
    piece("M-14 182l10-80 26-46 34-22 28 10 26-18 34 26 20 48 26 26 12 56z", "fur", {
      inside:
        line("M22 56l20 40-14 40M84 44l10 36M118 26l-8 40 30 26M164 100l-20 30", INK, 1.2, 0.35) +
        flat("M118 26l40 60 44 50 10 50h-60l-10-60z", "#3a2417", 0.25),
    }),
    piece("M58 182v-62l12-14h62l12 14v62z", "wood", { inside: line("M70 120h62", INK, 1.4, 0.5) }),
    fade("M68 182v-56l8-10h50l8 10v56z", ["#0c0812", "#2c1c24"]),
    hang("lantern-flame", "gold", 101, 142, 18),
    hang("war-pick", "iron", 101, 114, 16),
    // The town.
    ...[
      [240, 158, "cloth"],
      [292, 162, "night"],
      [338, 158, "leaf"],
    ].map(([x, foot, cover]) => {
      // Each row mixes numbers with a colour name, so its values must be turned into plain numbers
      // before the sums. The first house, at 240 and 158, has walls from 220 to 260 and a roof
      // from 214 to 266 with its top at 102. The roof starts 2 below the top of the wall, which
      // leaves no gap. The chimney, its steam and the two lit windows are placed by hand further
      // down, so they don't follow a house that is moved here.
      const [at, base] = [Number(x), Number(foot)];
      return (
        piece(`M${at - 20} ${base}v-32h40v32z`, "wood", {
          inside: planks(at - 20, base - 32, 40, 32, 6, true),
        }) +
        piece(`M${at - 26} ${base - 30}l26-26 26 26z`, cover as "cloth") +
        flat(`M${at - 6} ${base}v-16h12v16z`, "#2a1a14")
      );
    }),
    piece("M252 106h9v20h-9z", "iron"),
    steam([
      [257, 98, 5],
      [262, 88, 7],
      [270, 78, 8],
    ]),
    lit(252, 146, 7),
    lit(304, 150, 7),
    ground(
      [
        [-10, 182],
        [170, 174],
        [360, 182],
      ],
      ["#a08c70", "#5c4a38"],
      "#d8c8a8",
    ),
    line("M100 180q20 22 120 26t150-4M92 184q20 28 126 32t150-4", "#4d5560", 2.6),
    line(
      "M112 194l-8 8M134 202l-8 8M162 206l-6 9M192 208l-3 9M222 208v9M252 208l2 9M282 206l3 9M312 205l4 8",
      "#6a4328",
      3,
    ),
    stand("mine-wagon", "wood", 196, 210, 58),
    hang("gold-nuggets", "gold", 196, 180, 26),
    walking("fur", 146, 206, 64, { hat: thing("mining-helmet", "gold") }),
    mirror(
      mouse("iron", 290, 208, 54, {
        hat: thing("mining-helmet", "iron"),
        held: thing("war-pick", "iron"),
      }),
      290,
    ),
    glow(101, 134, 34, "#ffc860", 0.7),
    silhouette("stone-pile", "#2c2018", 18, 226, 54),
  ),
);
