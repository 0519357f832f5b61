import { drawOutline } from "#drawings/thing";

const TEETH = 5;
const MIDDLE = 256;

/** A place on the arch, from its left foot (0) to its right one (1). */
function at(part: number, radius: number): string {
  const angle = Math.PI * (1 - part);
  const x = MIDDLE + radius * Math.cos(angle);
  const y = MIDDLE - radius * Math.sin(angle);
  return `${x.toFixed()} ${y.toFixed()}`;
}

/** The upper half of a trap that has closed. Turned round it is the lower one. */
export function drawJaw(): string {
  const teeth = Array.from({ length: TEETH }, (_, index) => {
    const tooth = [
      [0.7, 218],
      [0.5, 138],
      [0.3, 218],
    ] as const;
    return tooth.map(([part, radius]) => `L${at((TEETH - 1 - index + part) / TEETH, radius)}`);
  });
  const path = `M${at(0, 246)}A246 246 0 0 1 ${at(1, 246)}L${at(1, 218)}${teeth.flat().join("")}L${at(0, 218)}z`;
  return drawOutline("jaw", { path, holes: "" }, "iron");
}
