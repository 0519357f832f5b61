/*
 * Draws one desert scene in which the temple stays the same while sky, sand haze and light change
 * around it. `is_corrupted` picks the night colours and lights the doorway; `curses` adds up, with
 * mist from 1, eyes from 2 and a darker shade at 3. Either one brings the `light` layer, whose
 * strength is looked up by the count: 0.5, 0.45, 0.62, 0.9. The torch follows that layer and
 * repeats the position and size of the fur mouse, so the two calls must be changed together.
 */
import {
  air,
  cast,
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
  piece,
  ridge,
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
} from "#drawings/scene";
import { torchInPaw } from "#scenes/parts/furniture";

/**
 * `x` is the middle of the shaft, which widens from 16 at the top to 20 at the foot, from y = 92
 * to 158. The capital reaches down to 93 and is drawn last, so it covers the joint.
 */
const pillar = (x: number): string =>
  piece(`M${x - 8} 92h16l2 66h-20z`, "bone", {
    inside: line(`M${x - 3} 92v66M${x + 3} 92v66`, INK, 0.9, 0.3),
  }) + piece(`M${x - 12} 86h24v7h-24z`, "gold");

/**
 * Everything is centred on x = 186: the pillars stand 42 and 74 to either side and leave the door
 * free. `map` also hands `pillar` the index, which it ignores; a second parameter added there
 * would receive it.
 */
const temple = [
  cast(186, 166, 180, 50),
  piece("M96 158l14-74h152l14 74z", "bone", { inside: stones(96, 84, 180, 74, 6) }),
  piece("M92 74h188v12H92z", "gold"),
  piece("M122 74l64-38 64 38z", "bone", { inside: line("M138 68l48-26 48 26", INK, 1, 0.3) }),
  hang("eye-of-horus", "gold", 186, 70, 26),
  piece("M168 158v-42h36v42z", "wood"),
  flat("M172 158v-38h28v38z", "#1c1230"),
  ...[112, 144, 228, 260].map(pillar),
  piece("M84 158h204v8H84zM76 166h220v8H76z", "bone"),
].join("");

/** Each curse covers more of the city: mist, eyes, the dark. */
const curse = (count: number): string =>
  [
    count > 0
      ? fade("M-10 150q40-26 90-12t100-6 90 8 90-6v40q-60 20-130 8t-130 6-110-8z", [
          "#c9b8e800",
          "#b8a8e0",
          "#9a88c800",
        ])
      : "",
    count > 1
      ? [
          [40, 116],
          [318, 108],
          [298, 140],
          [186, 142],
        ]
          .map(([x = 0, y = 0]) => flat(round(x - 5, y, 3, 4) + round(x + 5, y, 3, 4), "#f4e04a"))
          .join("")
      : "",
  ].join("");

/**
 * Two mice with a torch stand before a temple that the sand has given back.
 * `is_corrupted`: by night, the cursed city. `curses`: how many lie on it.
 */
export default states(
  { is_corrupted: [false, true], curses: [0, 1, 2, 3] },
  ({ is_corrupted: corrupted, curses }) =>
    scene(
      corrupted ? sky("#1f1a4a", "#5a3f7a", "#d07a6a") : sky("#4aa8cc", "#a9dcd8", "#fdebb4"),
      corrupted ? stars(5, 30, 70) : glow(186, 60, 140, "#fff3c0", 0.8),
      ridge(
        "mesas",
        8,
        92,
        36,
        corrupted ? "#6a4570" : "#dcc07a",
        corrupted ? "#573860" : "#cbab64",
      ),
      air(corrupted ? "#d07a6a" : "#fdebb4", 90, 0.4),
      ground(
        [
          [-10, 152],
          [180, 146],
          [360, 152],
        ],
        ["#ddc480", "#b08a48"],
      ),
      stand("obelisk", "bone", 36, 166, 76),
      stand("obelisk", "bone", 330, 168, 70),
      temple,
      ground(
        [
          [-10, 182],
          [186, 174],
          [360, 184],
        ],
        ["#e6cd88", "#9c7a3c"],
        "#fff3c8",
      ),
      curse(curses),
      mirror(stand("egyptian-sphinx", "bone", 286, 206, 66), 286),
      walking("fur", 110, 208, 56, { hat: thing("outback-hat", "wood") }),
      walking("iron", 58, 212, 50, {
        hat: thing("outback-hat", "leaf"),
        held: thing("treasure-map", "bone"),
      }),
      corrupted || curses
        ? light(
            126,
            180,
            260,
            curses > 2 ? "#05031a" : "#140c38",
            [0.5, 0.45, 0.62, 0.9][curses] ?? 0.5,
            "#ffb24a",
          ) + torchInPaw("fur", 110, 208, 56)
        : "",
      corrupted ? lit(186, 148, 14) : "",
      silhouette("palm-tree", corrupted ? "#0e0824" : "#4a5a24", 6, 228, 92),
    ),
);
