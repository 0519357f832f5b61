import { fade, line } from "#drawings/scene";

/** Water that falls from the edge of an island, until it is spray. */
export const waterfall = (x: number, top: number, width: number, height: number): string =>
  fade(`M${x} ${top}q${width / 2}-4 ${width} 0v${height}h${-width}z`, [
    "#58b0e0",
    "#9cd6f2",
    "#ffffff00",
  ]) +
  line(
    `M${x + width * 0.3} ${top + 2}v${height * 0.55}M${x + width * 0.7} ${top + 4}v${height * 0.45}`,
    "#ffffff",
    width * 0.14,
    0.85,
  );
