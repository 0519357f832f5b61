/*
 * Builds two SVG strings for a journal theme: the whole scroll in a small square, and the wide
 * strip with its rod. Both look the theme up in one table, use the plain style for a name that is
 * not in it, and paint later parts over earlier ones.
 */
import { fit } from "#drawings/mouse";
import { drawOutline, type MaterialName } from "#drawings/thing";
import { svg } from "./tile";

/**
 * The drawing for the ends comes third and its material last; both functions unpack by position,
 * so the order has to stay.
 */
type Style = [rod: MaterialName, rings: MaterialName, ends: string, MaterialName];

const PLAIN: Style = ["wood", "gold", "fleur-de-lys", "gold"];

const STYLES: Record<string, Style> = {
  windmill: ["bone", "wood", "wheat", "gold"],
  harbour: ["wood", "iron", "anchor", "iron"],
  iceberg: ["ice", "iron", "ice-cube", "ice"],
  winter: ["bone", "cloth", "snowflake-2", "ice"],
  lantern: ["cloth", "gold", "asian-lantern", "cloth"],
  pumpkin: ["night", "ember", "pumpkin-lantern", "ember"],
  crown: ["petal", "gold", "crown", "gold"],
};

/** The whole scroll of a theme, small. */
export function scroll(theme: string): string {
  const [rod, , drawing, material] = STYLES[theme] ?? PLAIN;
  // The height is also part of the outline's name, so the two rods have different names. The rod
  // at 50 reaches down to 120 and covers the paper's first 30 units.
  const rodAt = (y: number): string =>
    drawOutline(`rod${y}`, { path: `M40 ${y}h560v70h-560z`, holes: "" }, rod, 18);
  return svg(
    [
      drawOutline("paper", { path: "M90 90h460v460h-460z", holes: "" }, "bone", 18),
      rodAt(50),
      rodAt(520),
      fit({ drawing, material }, { left: 180, top: 170, right: 460, bottom: 480 }, 22),
    ].join(""),
  );
}

/** The rod on which the journal's scroll is wound, above and below, with rings and knobs. */
export function roller(theme: string): string {
  const [rod, rings, drawing, material] = STYLES[theme] ?? PLAIN;
  const ring = (x: number): string =>
    drawOutline(`ring${x}`, { path: `M${x} 12h14v48h-14z`, holes: "" }, rings, 7);
  const end = (x: number): string =>
    fit({ drawing, material }, { left: x, top: 4, right: x + 68, bottom: 68 }, 34);
  // The rod's shaded end lies outside its frame.
  const bar = drawOutline("rod", { path: "M0 17h680v38H0z", holes: "" }, rod, 7);
  // The inner frame shows x from 40 to 600 of a bar that runs from 0 to 680, which cuts off both
  // its ends.
  return svg(
    [
      `<svg x="40" width="560" height="72" viewBox="40 0 560 72">${bar}</svg>`,
      ...[84, 108, 518, 542].map(ring),
      end(4),
      end(568),
    ].join(""),
    640,
    72,
  );
}
