import {
  cast,
  flat,
  glow,
  ground,
  light,
  line,
  piece,
  round,
  scene,
  sky,
  stand,
  states,
  stones,
  thing,
  walking,
  wood,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";

/** With a machete a mouse finds a temple that looks back at it. */
export default states({}, () =>
  scene(
    sky("#123c38", "#2f6c54", "#a0b060"),
    glow(186, 80, 130, "#e0f08a", 0.5),
    wood("#235848", 40, 150, 120),
    wood("#235848", 320, 150, 120),
    wood("#2c6450", 180, 130, 80),
    ground(
      [
        [-10, 154],
        [176, 146],
        [360, 154],
      ],
      ["#3f6c38", "#1c3a28"],
    ),
    cast(188, 176, 120, 40),
    // A temple with a face.
    piece("M112 178l10-62h132l10 62z", "iron", { inside: stones(112, 116, 152, 62, 4) }),
    piece("M126 118l8-40h108l8 40z", "iron", { inside: stones(126, 78, 124, 40, 6) }),
    piece("M146 80V62h84v18z", "gold"),
    flat("M146 88h26l-4 18h-18zM204 88h26l-4 18h-18z", "#0c1a14"),
    flat(round(160, 97, 5) + round(216, 97, 5), "#ff7a2a"),
    piece("M180 104h16l4 16h-24z", "iron", { line: 1.3 }),
    piece("M148 178v-38q40-22 80 0v38z", "night"),
    flat("M150 142l8 14 8-16 8 15 8-16 7 16 8-16 8 15 8-15 7 13 8-8v6q-40-18-78 2z", "#fff6e2"),
    line("M118 120q6 20-2 40M248 82q10 14 4 30t8 32M140 60q-8 14-2 26", "#4c8a2c", 4),
    flat(
      round(116, 150, 5, 3) + round(256, 112, 5, 3) + round(138, 74, 5, 3) + round(260, 138, 5, 3),
      "#6fae4a",
    ),
    ground(
      [
        [-10, 188],
        [180, 180],
        [360, 190],
      ],
      ["#4c7c3c", "#14301e"],
      "#8cbc5c",
    ),
    walking("fur", 86, 208, 66, {
      hat: thing("outback-hat", "wood"),
      held: thing("machete", "iron"),
    }),
    stand("carnivorous-plant", "cloth", 296, 206, 54),
    stand("monstera-leaf", "leaf", 326, 216, 44),
    stand("monstera-leaf", "leaf", 26, 220, 46),
    light(150, 150, 260, "#04140e", 0.5),
    glow(160, 97, 18, "#ff8a3a", 0.7),
    glow(216, 97, 18, "#ff8a3a", 0.7),
    torch(138, 170, 20),
    torch(238, 170, 20),
    flat(
      round(54, 110, 2.4, 3) +
        round(64, 110, 2.4, 3) +
        round(288, 96, 2.4, 3) +
        round(298, 96, 2.4, 3),
      "#ffe14a",
    ),
    line("M-6-10q20 60 4 110M356-10q-20 70-4 130", "#0a1f16", 9),
  ),
);
