import {
  box,
  fade,
  flat,
  glow,
  ground,
  hang,
  light,
  line,
  mirror,
  mouse,
  move,
  piece,
  round,
  scene,
  silhouette,
  sky,
  stand,
  states,
  stones,
  thing,
  walking,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";

/** A king, too large for his crypt. With salt he shrinks from whoever comes. */
const crypt = (isSalted: boolean): string =>
  scene(
    fade(box(0, 0, 350, 160), ["#5a3f2c", "#a8804e"]),
    stones(0, 0, 350, 156, 7),
    ...[44, 306].map(x =>
      piece(`M${x - 15} 0h30v166h-30z`, "bone", { inside: stones(x - 15, 0, 30, 166, x) }),
    ),
    hang("eye-of-horus", "gold", 175, 44, 40),
    ground(
      [
        [-10, 160],
        [175, 154],
        [360, 160],
      ],
      ["#dcb46a", "#8a5f30"],
      "#ffeebc",
    ),
    stand("sarcophagus", "gold", 94, 172, 58),
    stand("open-treasure-chest", "gold", 284, 186, 40),
    // At his right there is room for the gauge.
    move(
      mirror(
        mouse(
          "bone",
          206,
          192,
          124,
          { hat: thing("crown", "gold"), behind: thing("maggot", "gold") },
          "fierce",
        ),
        206,
      ) +
        (isSalted
          ? piece(
              "M130 204q14-12 26-12q14-18 32-12q16-14 34 0q20-6 30 10q16 2 24 14q-70 8-146 0z",
              "snow",
            ) +
            hang("salt-shaker", "snow", 116, 180, 34) +
            flat(
              [
                [150, 176],
                [160, 164],
                [172, 184],
                [246, 180],
                [258, 168],
              ]
                .map(([x = 0, y = 0]) => round(x, y, 2))
                .join(""),
              "#ffffff",
            )
          : ""),
      0,
      20,
      0.9,
    ),
    light(90, 150, 260, "#1a0c08", 0.72, "#ffb24a"),
    torch(44, 110, 26),
    torch(306, 110, 26),
    walking("fur", 62, 212, 52, {
      hat: thing("outback-hat", "wood"),
      held: thing("salt-shaker", "snow"),
    }),
  );

/**
 * From a dune a mouse watches the hungry packs of the desert.
 * `busy`: they are about to pass by; a screen lets them run. `is_corrupted`: the crypts with their king, then `busy` when he is well salted.
 */
export default states(
  { is_corrupted: [false, true], busy: [false, true] },
  ({ is_corrupted: corrupted, busy }) =>
    corrupted
      ? crypt(busy)
      : scene(
          sky("#e0904a", "#f6c070", "#fff0c0"),
          glow(250, 60, 120, "#fffbe0", 0.9),
          flat(round(250, 60, 20), "#fffbe6"),
          ground(
            [
              [-10, 118],
              [70, 92],
              [170, 124],
              [270, 98],
              [360, 116],
            ],
            ["#f0c880", "#e0a858"],
          ),
          flat("M70 92q40 4 100 32l-60-4z", "#c98a40", 0.4),
          silhouette("great-pyramid", "#e2b064", 184, 120, 44),
          ground(
            [
              [-10, 150],
              [120, 134],
              [230, 142],
              [360, 126],
            ],
            ["#eebb66", "#cc8c42"],
            "#ffe9b4",
          ),
          busy
            ? ""
            : mirror(walking("bone", 262, 166, 34, { hat: thing("hood", "gold") }), 262) +
                line("M290 166q14-6 28 0t30-2", "#b87a38", 2, 0.6),
          ground(
            [
              [-10, 162],
              [70, 160],
              [150, 200],
              [250, 222],
              [360, 224],
            ],
            ["#e8ae58", "#a86a2c"],
            "#ffe9b4",
          ),
          stand("cactus", "leaf", 24, 180, 50),
          mouse(
            "fur",
            86,
            192,
            62,
            { hat: thing("western-hat", "wood"), held: thing("spyglass", "gold") },
            busy ? "fierce" : undefined,
          ),
          stand("desert-skull", "bone", 306, 206, 26),
        ),
);
