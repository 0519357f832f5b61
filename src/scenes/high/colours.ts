type Rgb = [red: number, green: number, blue: number];

const read = (colour: string): Rgb =>
  [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16)) as Rgb;

/** A colour with a part of another one in it, both as "#1c4f9c". */
export function mix(colour: string, other: string, part: number): string {
  const to = read(other);
  const mixed = read(colour).map((value, index) => value + ((to[index] ?? 0) - value) * part);
  return `#${mixed.map(value => Math.round(value).toString(16).padStart(2, "0")).join("")}`;
}

/** From 0, which is black, to 1. */
export function brightness(colour: string): number {
  const [red, green, blue] = read(colour);
  return (red * 0.3 + green * 0.59 + blue * 0.11) / 255;
}

export function isWarm(colour: string): boolean {
  const [red, , blue] = read(colour);
  return red > blue;
}
