import type { Look } from "#drawings/mouse";
import { INK, line, mirror, mouse, paw, rod, somebody, type thing } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

interface Angler {
  hat: ReturnType<typeof thing>;
  look?: Look;
  /** The end of the rod. */
  tip: readonly [x: number, y: number];
  /** How far down the line hangs. */
  depth: number;
  /** Of what the rod is: its width and its colours. */
  made?: readonly [width: number, colour: string, bright: string];
}

/** A mouse that fishes, with its rod in its paw. */
export function angler(
  fur: MaterialName,
  x: number,
  foot: number,
  size: number,
  { hat, look, tip: [tipX, tipY], depth, made = [1, "#8f5730", "#e9ba8a"] }: Angler,
): string {
  const side = tipX < x ? -1 : 1;
  const [pawX, pawY] = [x + side * size * 0.11, foot - size * 0.25];
  const sitting = mouse(fur, x, foot, size, { hat }, look);
  return [
    // The tail is at the other side.
    side < 0 ? sitting : mirror(sitting, x),
    somebody(
      rod(`M${pawX} ${pawY}L${tipX} ${tipY}`, ...made),
      line(`M${tipX} ${tipY}q${side * 4} ${depth / 2} ${side * 2} ${depth}`, INK, 1),
      paw(fur, pawX, pawY, size * 0.88),
    ),
  ].join("");
}
