/** Where something stands on a page with two columns. */
export type Side = "left" | "right" | "middle" | "across";

/** What stands on a page: mostly a card. */
export interface Piece {
  height: number;
  /** Words above the next piece. */
  isTitle: boolean;
  /** Where it stands already, or has to. */
  side: Side | undefined;
}

/** A column that is so much shorter than the other one would be a hole. */
const HOLE = 0.3;

/** Finds a side for each piece that has none. The others keep theirs, unless a column has lost all of its own. */
export function findSides(pieces: readonly Piece[]): Side[] {
  const held = new Set(pieces.map(({ side }) => side));
  const isTorn = held.has("left") !== held.has("right");
  const sides: Side[] = [];
  let added: Piece[] = [];
  const place = (after?: Side) => {
    const before = sides.at(-1);
    const beside = before && before !== "across" ? before : after;
    // What comes into a column stays there. After the last card two new columns may begin.
    const isFixed = beside === "left" || beside === "middle";
    const start = isFixed ? 0 : findBreak(added).start;
    const other = isFixed || beside === "right" ? beside : "middle";
    sides.push(...added.map((_, i) => (start === 0 ? other : i < start ? "left" : "right")));
    added = [];
  };
  for (const piece of pieces)
    if (!piece.side || (isTorn && piece.side !== "across")) added.push(piece);
    else {
      place(piece.side);
      sides.push(piece.side);
    }
  place();
  return sides;
}

/**
 * Finds the piece with which the right column begins, so that the longer one is as short as can be: `end`. 0:
 * they fill only one.
 */
export function findBreak(pieces: readonly Piece[]): { start: number; end: number } {
  const total = pieces.reduce((sum, { height }) => sum + height, 0);
  let found = { start: 0, end: total };
  let top = 0;
  for (const [index, { height }] of pieces.entries()) {
    const end = Math.max(top, total - top);
    const isHole = total - end < HOLE * end;
    if (end <= found.end && !isHole && !pieces[index - 1]?.isTitle) found = { start: index, end };
    top += height;
  }
  return found;
}
