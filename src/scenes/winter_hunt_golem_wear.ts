import { flat, INK, line, piece, round, states } from "#drawings/scene";

/** The things over the parts of the snow giant, 150 × 204; or the snow before it is made. */
export default states(
  { thing: ["hat", "scarf", "lump"] },
  ({ thing }) =>
    ({
      hat:
        piece("M48 26V2q27-8 54 0v24z", "night", {
          line: 2,
          inside: flat("M44 14h62v9H44z", "#d5493f"),
        }) +
        piece("M32 26q43-10 86 0 2 8-4 9-39-8-78 0-6-1-4-9z", "night", { line: 2 }) +
        piece("M92 18l4 8 8 1-6 6 2 8-8-4-7 4 1-8-6-6 8-1z", "gold", { line: 1.4 }),
      scarf:
        piece("M40 80q35 18 70 0l4 14q-38 20-78 0z", "cloth", {
          line: 2,
          inside: line("M52 86l-2 12M70 90v12M90 89l2 12", "#fff6e2", 3),
        }) +
        piece("M88 94l18-4 8 44-16 5z", "cloth", {
          line: 2,
          inside: line("M90 108l18-4M93 122l18-4", "#fff6e2", 3),
        }),
      lump:
        piece(
          "M14 200q-6-24 16-34 4-30 34-30 12-18 34-8 26-2 28 26 20 10 12 46-62 12-124 0z",
          "snow",
          { line: 2, inside: line("M40 170q12-10 26-6M84 150q14-4 22 8", "#7f9cd0", 2.4) },
        ) +
        line("M34 140l-14-20M28 130l-12 2", "#8f5730", 4) +
        flat(round(64, 176, 4) + round(92, 172, 4), INK),
    })[thing],
  [150, 204],
);
