import {
  box,
  fade,
  floor,
  glow,
  hang,
  INK,
  line,
  mirror,
  peep,
  piece,
  scene,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";
import { banner, torch } from "#scenes/parts/furniture";

/** Two fencers fight for the king's cup, and the whole hall looks on. */
export default states({}, () =>
  scene(
    fade(box(0, 0, 350, 170), ["#6f7c98", "#c4c0bc"]),
    stones(0, 0, 350, 100, 5),
    banner(60, 10, 46, 56, "cloth", "crossed-swords"),
    banner(290, 10, 46, 56, "night", "crossed-swords"),
    piece("M128 96V44a47 47 0 0 1 94 0v52z", "gold"),
    fade("M136 94V44a39 39 0 0 1 78 0v50z", ["#4a86c0", "#fff0c0"]),
    line("M175 6v88M136 52h78", INK, 1.6, 0.7),
    // The spectators.
    ...[20, 54, 88, 122, 156, 194, 228, 262, 296, 330].map((x, index) =>
      peep(x, 112 + (index % 2) * 5, 32, (["fur", "iron", "bone"] as const)[index % 3] ?? "fur"),
    ),
    piece("M-10 122h370v16H-10z", "wood", {
      inside: line(
        Array.from({ length: 15 }, (_, post) => `M${post * 26} 122v16`).join(""),
        INK,
        1.2,
        0.4,
      ),
    }),
    piece("M-10 136h370v10H-10z", "cloth"),
    floor(146, ["#e4c48c", "#9a7440"]),
    line("M60 196q115 20 230 0M-10 164h370", "#fff3d0", 2, 0.5),
    // The cup stands between them.
    piece("M156 176h38l5 18h-48z", "bone"),
    glow(175, 156, 40, "#ffe27a", 0.7),
    hang("trophy-cup", "gold", 175, 178, 40),
    walking("fur", 90, 210, 72, {
      hat: thing("crested-helmet", "gold"),
      held: thing("broadsword", "iron"),
    }),
    mirror(
      walking("iron", 260, 210, 72, {
        hat: thing("crested-helmet", "night"),
        held: thing("broadsword", "iron"),
      }),
      260,
    ),
    torch(112, 92, 22),
    torch(238, 92, 22),
  ),
);
