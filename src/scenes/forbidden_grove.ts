/*
 * Builds one woodland scene in two moods from a single flag. Sky, far wood, ground, leaves and
 * grass ask `isOpen` for their colours, while the two trunks, the stone arch and the rune hung on
 * it stay the same. The doorway has one outline for both states, filled with a pale gradient or
 * with barred wood, so either filling fits the arch. The flag also swaps the figures before the
 * gate. The closed scene then gets a `light` after its figures, and the front grass comes last in
 * both.
 */
import {
  air,
  fade,
  glow,
  ground,
  hang,
  INK,
  light,
  line,
  mirror,
  mouse,
  piece,
  rod,
  round,
  scene,
  silhouette,
  sky,
  stand,
  stars,
  states,
  stones,
  thing,
  walking,
  wood,
} from "#drawings/scene";

/**
 * A rune stone with its glow, which comes first so that the stone lies over it. `foot` is the y of
 * the ground under the stone, and y grows downwards, so the glow is centred 0.6 of the size above
 * it: foot 210 and size 26 give y 194.4. Both take the same `size`, so a bigger stone also shines
 * wider. Only the open gate uses it.
 */
const rune = (x: number, foot: number, size: number): string =>
  glow(x, foot - size * 0.6, size, "#8af0c0", 0.6) + stand("rune-stone", "iron", x, foot, size);

/**
 * Two trees hold a gate to another realm; a mouse gathers the runes that lie before it.
 * `isOpen`: the gate; when it is closed, only the ripper of realms comes through.
 */
export default states({ isOpen: [true, false] }, ({ isOpen }) =>
  scene(
    isOpen ? sky("#4f9c98", "#a8d0a8", "#f0f4c4") : sky("#1c1a40", "#553c70", "#9a6488"),
    isOpen ? glow(176, 90, 150, "#fffbdc", 0.85) : stars(4, 30, 80),
    wood(isOpen ? "#9cc49c" : "#342c58", 60, 150, 96),
    wood(isOpen ? "#9cc49c" : "#342c58", 300, 150, 96),
    air(isOpen ? "#f0f4c4" : "#7a5080", 86, 0.4),
    ground(
      [
        [-10, 152],
        [176, 144],
        [360, 152],
      ],
      isOpen ? ["#7ca65c", "#3c6130"] : ["#3c4a48", "#1c2a28"],
    ),
    // Two trees lean to each other.
    piece(
      "M52 186q30-20 26-62-8-36-40-56 26 4 40 20 2-30 26-54 6 26-2 50 20-24 56-26-34 16-46 46-4 50 18 82z",
      "wood",
      { inside: line("M86 80q12 40 0 100M100 100q4 40 10 80", "#3a2010", 1.6, 0.5) },
    ),
    piece(
      "M300 186q-30-20-26-62 8-36 40-56-26 4-40 20-2-30-26-54-6 26 2 50-20-24-56-26 34 16 46 46 4 50-18 82z",
      "wood",
      { inside: line("M266 80q-12 40 0 100M252 100q-4 40-10 80", "#3a2010", 1.6, 0.5) },
    ),
    piece(
      "M26 84q-20-8-8-26 0-26 30-22 14-26 44-14 30-10 42 12 20 6 10 24-12 14-32 4-14 16-34 4-24 20-52 18zM326 84q20-8 8-26 0-26-30-22-14-26-44-14-30-10-42 12-20 6-10 24 12 14 32 4 14 16 34 4 24 20 52 18z",
      isOpen ? "leaf" : "night",
    ),
    // The gate.
    piece("M130 186V112a46 46 0 0 1 92 0v74h-14v-72a32 32 0 0 0-64 0v72z", "iron", {
      inside: stones(128, 62, 96, 124, 5),
    }),
    isOpen
      ? fade("M144 186v-72a32 32 0 0 1 64 0v72z", ["#fffef0", "#d8f8c8", "#8ad0a0"])
      : piece("M144 186v-72a32 32 0 0 1 64 0v72z", "wood", {
          inside: line("M176 82v104M160 86v100M192 86v100", INK, 1.2, 0.5),
        }) + rod("M144 128h64M144 156h64", 4, "#4d5560", "#aab4c0"),
    hang("rune-stone", "gold", 176, 80, 18),
    ground(
      [
        [-10, 190],
        [176, 184],
        [360, 192],
      ],
      isOpen ? ["#8ab466", "#2f5226"] : ["#4a5a54", "#141f1e"],
      isOpen ? "#d8ec9c" : "#7a9a8a",
    ),
    isOpen
      ? rune(214, 206, 22) +
          rune(256, 202, 18) +
          rune(296, 210, 26) +
          walking("fur", 140, 212, 56, {
            hat: thing("hood", "leaf"),
            held: thing("rune-stone", "ice"),
          })
      : glow(256, 168, 56, "#d070ff", 0.7) +
          fade(round(256, 166, 26, 38), ["#f0c8ff", "#9a3ae0", "#3a1070"]) +
          mirror(
            mouse(
              "iron",
              256,
              210,
              66,
              { hat: thing("hood", "petal"), held: thing("scythe", "iron") },
              "fierce",
            ),
            256,
          ) +
          mouse("fur", 84, 212, 48, { hat: thing("hood", "leaf") }, "up"),
    isOpen ? "" : light(190, 150, 270, "#08061c", 0.45),
    silhouette("high-grass", isOpen ? "#1f3a1a" : "#0a1210", 16, 226, 56),
    silhouette("high-grass", isOpen ? "#1f3a1a" : "#0a1210", 338, 228, 50),
  ),
);
