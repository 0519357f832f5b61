import type { Box, Outline } from "#drawings/outlines";

/** Numbers that follow a command of a path. */
const ARGUMENTS: Record<string, number> = {
  m: 2,
  l: 2,
  h: 1,
  v: 1,
  c: 6,
  s: 4,
  q: 4,
  t: 2,
  a: 7,
  z: 0,
};

type Point = [x: number, y: number];

interface Shape {
  path: string;
  /** Its corners and what pulls its curves. */
  corners: Point[];
}

/**
 * A path of 512 units: finer than one of them can't be seen. Each closed shape begins at a place of
 * its own, so that it can stand alone.
 */
export function readOutline(path: string): Outline {
  const shapes = splitShapes(path);
  const join = (some: Shape[]): string => some.map(shape => shape.path).join("");
  const forwards = join(shapes.filter(runsForwards));
  const backwards = join(shapes.filter(shape => !runsForwards(shape)));
  return {
    path: join(shapes),
    // Where lines run both ways round, the fewer of them are the holes.
    holes: forwards.length < backwards.length ? forwards : backwards,
    box: getBox(shapes.flatMap(shape => shape.corners)),
  };
}

function getBox(points: Point[]): Box {
  const across = points.map(([x]) => x);
  const down = points.map(([, y]) => y);
  return {
    left: Math.min(...across),
    top: Math.min(...down),
    right: Math.max(...across),
    bottom: Math.max(...down),
  };
}

function splitShapes(path: string): Shape[] {
  const shapes: Shape[] = [];
  /** Where the line is, where the written one is after rounding, and where its shape began. */
  let at: Point = [0, 0];
  let written: Point = [0, 0];
  let start: Point = [0, 0];

  for (const { command, numbers } of readCommands(path)) {
    const kind = command.toLowerCase();
    const [x, y] = command === kind ? at : [0, 0];
    if (kind === "m") {
      at = start = [x + (numbers[0] ?? 0), y + (numbers[1] ?? 0)];
      written = [Math.round(at[0]), Math.round(at[1])];
      shapes.push({ path: `M${writeNumbers(written)}`, corners: [at] });
      continue;
    }
    const shape = shapes.at(-1) as Shape;
    if (kind === "z") {
      shape.path += "z";
      at = start;
      written = [Math.round(at[0]), Math.round(at[1])];
      continue;
    }
    const points = toPoints(kind, numbers, [x, y], at);
    const end = points.at(-1) as Point;
    const steps = points.flatMap(([px, py]) => [
      Math.round(px) - written[0],
      Math.round(py) - written[1],
    ]);
    if (kind === "a") {
      const [rx = 0, ry = 0, turn = 0, isLarge = 0, isClockwise = 0] = numbers;
      shape.corners.push(bulge(at, end, Math.max(rx, ry), isLarge, isClockwise));
      steps.unshift(toTenths(rx), toTenths(ry), Math.round(turn), isLarge, isClockwise);
    }
    if (kind === "h") steps.pop();
    if (kind === "v") steps.shift();
    shape.corners.push(...points);
    shape.path += kind + writeNumbers(steps);
    at = end;
    written = [Math.round(end[0]), Math.round(end[1])];
  }
  return shapes;
}

function* readCommands(path: string): Generator<{ command: string; numbers: number[] }> {
  for (const [, letter = "", text = ""] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    const count = ARGUMENTS[letter.toLowerCase()] ?? 0;
    const numbers = readNumbers(text, letter.toLowerCase() === "a");
    if (count === 0) yield { command: letter, numbers: [] };
    for (let i = 0; i < numbers.length; i += count) {
      // Further points of a move are lines.
      const isLine = i > 0 && letter.toLowerCase() === "m";
      const command = isLine ? (letter === "m" ? "l" : "L") : letter;
      yield { command, numbers: numbers.slice(i, i + count) };
    }
  }
}

/** The two flags of an arc may stand without a space before what follows. */
function readNumbers(text: string, isArc: boolean): number[] {
  const numbers: number[] = [];
  const next = /[\s,]*([-+]?(?:\d*\.\d+|\d+)(?:e[-+]?\d+)?)/iy;
  const flag = /[\s,]*([01])/y;
  for (;;) {
    const pattern = isArc && [3, 4].includes(numbers.length % 7) ? flag : next;
    pattern.lastIndex = next.lastIndex;
    const found = pattern.exec(text);
    if (!found) return numbers;
    next.lastIndex = pattern.lastIndex;
    numbers.push(Number(found[1]));
  }
}

function toPoints(kind: string, numbers: number[], [x, y]: Point, at: Point): Point[] {
  const [first = 0] = numbers;
  if (kind === "h") return [[x + first, at[1]]];
  if (kind === "v") return [[at[0], y + first]];
  const places = kind === "a" ? numbers.slice(5) : numbers;
  const points: Point[] = [];
  for (let i = 0; i < places.length; i += 2)
    points.push([x + (places[i] ?? 0), y + (places[i + 1] ?? 0)]);
  return points;
}

/** The middle of an arc. */
function bulge(from: Point, to: Point, radius: number, isLarge: number, isClockwise: number) {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy) || 1;
  const rest = Math.sqrt(Math.max(0, radius ** 2 - (length / 2) ** 2));
  const height = ((isLarge ? radius + rest : radius - rest) * (isClockwise ? 1 : -1)) / length;
  return [from[0] + dx / 2 + dy * height, from[1] + dy / 2 - dx * height] as Point;
}

/** The line of a hole runs the other way round than that of what it is in. */
function runsForwards({ corners }: Shape): boolean {
  const area = corners.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length] as Point;
    return sum + x * nextY - nextX * y;
  }, 0);
  return area >= 0;
}

const toTenths = (number: number): number => Math.round(number * 10) / 10;

const writeNumbers = (numbers: readonly number[]): string =>
  numbers.join(" ").replaceAll(" -", "-").replaceAll("0.", ".");
