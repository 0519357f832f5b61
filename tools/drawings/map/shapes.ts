/**
 * Geometry on lists of points: repeatable random numbers, a noise field that bends straight lines,
 * SVG paths, and tests for distance and inside. The noise reads a table of heights filled once at
 * load, and a point's shift depends only on where it is. Lines are open unless `closed` repeats
 * the first point, and the tests see only the segments that are listed.
 */
export type Point = readonly [x: number, y: number];

/** Corners of a coast, or the bends of a road or a river. */
export type Line = readonly Point[];

/** Always the same numbers from 0 to 1, so that each map is like the one before. */
export function dice(seed: number): () => number {
  let state = seed;
  return () => {
    // The product stays below 2 to the power of 53, so the arithmetic is exact and gives the same
    // row everywhere.
    state = (state * 1664525 + 1013904223) % 4294967296;
    return state / 4294967296;
  };
}

const roll = dice(7);
const GRID = 64;
const heights = Array.from({ length: GRID * GRID }, roll);
/**
 * Wraps round at the edge of the table. Column and row mustn't be negative, since the remainder
 * would then be negative too and miss the table.
 */
const heightAt = (column: number, row: number): number =>
  heights[(row % GRID) * GRID + (column % GRID)] as number;
/**
 * Level at both ends (0.25 becomes about 0.16), so no creases show where two cells of the grid
 * meet.
 */
const soft = (part: number): number => part * part * (3 - 2 * part);
const between = (one: number, other: number, part: number): number => one + (other - one) * part;

/** Hills of one size, from -0.5 to 0.5. */
function hills(x: number, y: number): number {
  const [column, row] = [Math.floor(x), Math.floor(y)];
  const [east, south] = [soft(x - column), soft(y - row)];
  const north = between(heightAt(column, row), heightAt(column + 1, row), east);
  return (
    between(north, between(heightAt(column, row + 1), heightAt(column + 1, row + 1), east), south) -
    0.5
  );
}

/** Each octave half as large and half as strong as the one before. */
function noise(x: number, y: number): number {
  // Five octaves, whose strengths add up to less than 0.97 either way. Times a strength of 62,
  // that is a shift of 60 at most.
  let sum = 0;
  for (let octave = 1; octave <= 16; octave *= 2)
    sum += hills((x * octave) / 90, (y * octave) / 90) / octave;
  return sum;
}

const STEP = 5;

/** What was drawn with a ruler goes as nature would have it; what touches, still touches. */
export function roughen(line: Line, strength: number): Line {
  return line.slice(1).flatMap(([toX, toY], index) => {
    const [fromX, fromY] = line[index] as Point;
    // One point for about every 5 units, and at least one: a side of 90.6 gets 18. The end is left
    // out because the next side starts with it, so the line's very last point is missing from the
    // result.
    const count = Math.max(1, Math.round(Math.hypot(toX - fromX, toY - fromY) / STEP));
    return Array.from({ length: count }, (_, step): Point => {
      const x = between(fromX, toX, step / count);
      const y = between(fromY, toY, step / count);
      // The offsets of 900 read different parts of the noise, so that x and y shift independently.
      return [x + noise(x, y + 900) * strength, y + noise(x + 900, y) * strength];
    });
  });
}

export const closed = (line: Line): Line => [...line, ...line.slice(0, 1)];

const write = (...numbers: number[]): string => numbers.map(number => number.toFixed(1)).join(" ");

export const polygon = (line: Line): string => `M${line.map(point => write(...point)).join("L")}z`;

/** Softly through all points. */
export function curve(line: Line): string {
  // Past either end, the end point stands in for its missing neighbour.
  const at = (index: number): Point => line[Math.max(0, Math.min(line.length - 1, index))] as Point;
  const parts = line.slice(1).map((to, index) => {
    const [before, from, after] = [at(index - 1), at(index), at(index + 2)];
    // The handles follow the line between the neighbours on both sides, a sixth of it long, so
    // adjoining pieces meet without a corner.
    return `C${write(
      from[0] + (to[0] - before[0]) / 6,
      from[1] + (to[1] - before[1]) / 6,
      to[0] - (after[0] - from[0]) / 6,
      to[1] - (after[1] - from[1]) / 6,
      ...to,
    )}`;
  });
  return `M${write(...at(0))}${parts.join("")}`;
}

export function distanceTo([x, y]: Point, line: Line): number {
  let least = Number.POSITIVE_INFINITY;
  for (let index = 1; index < line.length; index += 1) {
    const [ax, ay] = line[index - 1] as Point;
    const [bx, by] = line[index] as Point;
    const [dx, dy] = [bx - ax, by - ay];
    // Two equal points give a length of 0; the 1 then avoids 0 / 0, and the distance to that point
    // is used.
    const part = ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1);
    const way = Math.max(0, Math.min(1, part));
    least = Math.min(least, Math.hypot(x - ax - way * dx, y - ay - way * dy));
  }
  return least;
}

/**
 * Counts the sides crossed by a ray to the right: an odd number means inside. The ring must be
 * closed. A level side is never counted, so the division can't be by zero.
 */
export function isInside([x, y]: Point, coast: Line): boolean {
  let isIn = false;
  for (let index = 1; index < coast.length; index += 1) {
    const [ax, ay] = coast[index - 1] as Point;
    const [bx, by] = coast[index] as Point;
    if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) isIn = !isIn;
  }
  return isIn;
}
