import {
  box,
  flat,
  glow,
  hang,
  INK,
  line,
  move,
  piece,
  round,
  shadow,
  states,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

const SIDE = 56;

/** One side of a piece, with a knob or a hole in its middle. */
function side(x: number, y: number, toX: number, toY: number, knob: number): string {
  const [alongX, alongY] = [(toX - x) / SIDE, (toY - y) / SIDE];
  const at = (along: number, out: number): string =>
    `${Math.round(x + alongX * along + alongY * out * knob)} ${Math.round(y + alongY * along - alongX * out * knob)}`;
  if (knob === 0) return `L${toX} ${toY}`;
  return `L${at(22, 0)}C${at(12, 17)} ${at(44, 17)} ${at(34, 0)}L${toX} ${toY}`;
}

/** A piece by its column and row; the knobs are those of its top, right, foot and left. */
function jigsaw(column: number, row: number, knobs: readonly number[]): string {
  const [left, top] = [46 + column * SIDE, 74 + row * SIDE];
  const [right, foot] = [left + SIDE, top + SIDE];
  const [a = 0, b = 0, c = 0, d = 0] = knobs;
  return `M${left} ${top}${side(left, top, right, top, a)}${side(right, top, right, foot, b)}${side(right, foot, left, foot, c)}${side(left, foot, left, top, d)}z`;
}

type Piece = [column: number, row: number, knobs: number[], material: MaterialName, sign: string];

/** The pieces by their codes: two each of fealty, tech and scholar. */
const PIECES: Record<string, Piece> = {
  f1: [0, 0, [0, 1, -1, 0], "cloth", "shield"],
  h1: [1, 0, [0, -1, 1, -1], "ember", "gears"],
  s1: [2, 0, [0, 0, -1, 1], "ice", "open-book"],
  s2: [0, 1, [1, -1, 0, 0], "ice", "open-book"],
  f2: [1, 1, [-1, 1, 0, 1], "cloth", "shield"],
  h2: [2, 1, [1, 0, 0, -1], "ember", "gears"],
};

const chest = (): string =>
  shadow(130, 204, 210) +
  piece("M22 62q4-46 40-46h136q36 0 40 46z", "wood", {
    inside: line("M26 44h208M40 28h180", "#5e3518", 1.6, 0.6),
  }) +
  piece("M58 16h16l-8 46H46zM186 16h16l12 46h-20z", "gold") +
  piece(box(22, 60, 216, 140), "wood", {
    inside: line("M22 96h216M22 132h216M22 168h216", "#5e3518", 1.6, 0.6),
  }) +
  piece(box(38, 66, 184, 128), "gold") +
  piece(round(130, 40, 15), "gold", { inside: flat(round(130, 40, 5), INK) }) +
  flat(box(45, 73, 170, 114), "#24182c") +
  Object.values(PIECES)
    .map(([column, row, knobs]) => line(jigsaw(column, row, knobs), "#5b4668", 1.6))
    .join("");

/** The labyrinth's puzzle box, and the pieces that lie over it, each in its place. */
export default states(
  { part: ["box", "f1", "f2", "h1", "h2", "s1", "s2", "open"] },
  ({ part }) => {
    if (part === "box") return chest();
    if (part === "open")
      return glow(130, 120, 128, "#ffe27a", 0.75) + glow(130, 120, 60, "#ffffff", 0.6);
    const [column, row, knobs, material, sign] = PIECES[part] as Piece;
    return (
      piece(jigsaw(column, row, knobs), material, { line: 1.6 }) +
      move(hang(sign, "gold", 0, 14, 28), 46 + (column + 0.5) * SIDE, 74 + (row + 0.5) * SIDE)
    );
  },
  () => [260, 212],
);
