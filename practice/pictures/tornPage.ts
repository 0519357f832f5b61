/*
 * Draws one side of a torn page as an SVG string: a sketch for the given type, and wavy lines in
 * place of handwriting. No random number is used here; a line's length follows from its height
 * alone.
 */
import { fit } from "#drawings/mouse";
import { findDrawing } from "./drawings";
import { svg, thing } from "./tile";

const WIDTH = 640;
const HEIGHT = 880;

/** Lines of a hasty hand, from one height to another. */
function scribble(top: number, foot: number): string {
  const lines = [];
  for (let y = top; y <= foot; y += 52) {
    const end = 520 - ((y * 37) % 140);
    // Each piece moves the pen 26 to the right, as a wave or, every fifth time, as a gap. The line
    // at 110 has its end at 510 and gets 16 pieces.
    const waves = Array.from({ length: Math.floor((end - 90) / 26) }, (_, index) =>
      index % 5 === 4 ? "m26 0" : "q7 -22 13 0t13 0",
    );
    lines.push(`M90 ${y}${waves.join("")}`);
  }
  return `<path d="${lines.join("")}" fill="none" stroke="#5b3d22" stroke-width="5" stroke-linecap="round"/>`;
}

/** A page with a ragged edge: the front is written on, the back holds a sketch. */
export function tornPage(type: string, side: string): string {
  const sketch = thing(findDrawing(type) ?? "quill-ink");
  // One run goes 18 to the left and 220 down, so three of them lead from 600, 24 to 546, 684.
  const rags = "l-16 44l20 38l-26 52l18 46l-14 40";
  const page = `M30 24H600${rags.repeat(3)}L590 ${HEIGHT - 20}H44q-22 -400 -14 -${HEIGHT - 44}z`;
  const content =
    side === "front"
      ? [scribble(110, 560), fit(sketch, { left: 350, top: 610, right: 540, bottom: 800 })]
      : [fit(sketch, { left: 90, top: 110, right: 530, bottom: 550 }), scribble(650, 800)];
  return svg(
    [
      `<linearGradient id="page" x2="1" y2="1"><stop stop-color="#fff5e0"/><stop offset="1" stop-color="#e2c893"/></linearGradient>`,
      `<path d="${page}" fill="url(#page)" stroke="#8a6233" stroke-width="6" stroke-linejoin="round"/>`,
      ...content,
    ].join(""),
    WIDTH,
    HEIGHT,
  );
}
