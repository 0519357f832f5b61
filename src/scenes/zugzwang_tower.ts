/*
 * Draws a battle of chessmen before a striped tower as one fixed scene. The board is made of two
 * layers: a pale field, and over it the dark squares that `board` computes in perspective. Tower,
 * field, squares and figures follow each other from back to front, so the chessmen stand on the
 * squares. The iron army is on the left and its opponents are on the right, where the wizard is
 * mirrored about his own x to stay in place.
 */
import {
  air,
  box,
  cast,
  fade,
  flat,
  glow,
  ground,
  line,
  lit,
  mirror,
  piece,
  ridge,
  scene,
  sky,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";

/** The squares of a board that runs to the tower's door. */
const board = (): string => {
  // Heights of the five lines that bound four rows. The gaps grow from 8 to 24, so the squares
  // seem to come nearer.
  const rows = [166, 174, 184, 198, 222];
  let dark = "";
  for (let row = 0; row < 4; row += 1)
    for (let column = 0; column < 8; column += 1)
      if ((row + column) % 2) {
        const at = (line: number, edge: number): string => {
          const y = rows[line] ?? 0;
          return `${(150 + (edge - 4) * (22 + (y - 166) * 0.9)).toFixed()} ${y}`;
        };
        dark += `M${at(row, column)}L${at(row, column + 1)}L${at(row + 1, column + 1)}L${at(row + 1, column)}z`;
      }
  return dark;
};

/** On a board as wide as a field two armies of chessmen, of iron and of magic, fight before a black and white tower. */
export default states({}, () =>
  scene(
    sky("#5a7cb4", "#a8c0dc", "#f8ecd4"),
    glow(150, 80, 140, "#ffffff", 0.7),
    ridge("peaks", 4, 74, 54, "#a4b4cc", "#94a4c0"),
    air("#f8ecd4", 84, 0.5),
    ground(
      [
        [-10, 152],
        [150, 146],
        [360, 152],
      ],
      ["#a8a490", "#7a7664"],
    ),
    cast(150, 168, 60, 50),
    piece("M126 168l4-112h40l4 112z", "bone", {
      inside: [68, 92, 116, 140].map(y => flat(box(120, y, 60, 12), "#2f2a48", 0.85)).join(""),
    }),
    piece("M118 58V34h11v9h10v-9h22v9h10v-9h11v24z", "bone"),
    piece("M140 168v-26a10 10 0 0 1 20 0v26z", "night"),
    lit(150, 88, 10),
    lit(150, 136 - 24, 9),
    fade("M62 166h176l90 58H-28z", ["#f8f0dc", "#d8c8a4"]),
    flat(board(), "#4a4468", 0.9),
    stand("chess-rook", "iron", 40, 182, 38),
    stand("chess-knight", "iron", 76, 190, 40),
    stand("chess-king", "iron", 30, 212, 56),
    stand("chess-bishop", "petal", 196, 182, 36),
    stand("chess-queen", "petal", 218, 200, 50),
    stand("chess-pawn", "petal", 230, 214, 30),
    walking("iron", 104, 214, 50, {
      hat: thing("crested-helmet", "iron"),
      held: thing("broadsword", "iron"),
    }),
    mirror(
      walking("bone", 170, 214, 48, {
        hat: thing("pointy-hat", "petal"),
        held: thing("wizard-staff", "petal"),
      }),
      170,
    ),
    line("M134 190l6 8M140 186v8M146 190l-6 8", "#fff0a0", 2),
  ),
);
