import { flat, INK, line, piece, round, states } from "#drawings/scene";

/** A heap of snow, of which a giant will be made. */
export default states(
  {},
  () =>
    piece("M14 200q-6-24 16-34 4-30 34-30 12-18 34-8 26-2 28 26 20 10 12 46-62 12-124 0z", "snow", {
      line: 2,
      inside: line("M40 170q12-10 26-6M84 150q14-4 22 8", "#7f9cd0", 2.4),
    }) +
    line("M34 140l-14-20M28 130l-12 2", "#8f5730", 4) +
    flat(round(64, 176, 4) + round(92, 172, 4), INK),
  [150, 204],
);
