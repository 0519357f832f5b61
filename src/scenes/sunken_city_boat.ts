import { flat, INK, line, move, peep, piece, rod, round, states } from "#drawings/scene";

/** A mouse looks out of its golden boat, 140 × 92. */
export const submarine = move(
  [
    rod("M62 6V-12h14", 5, "#cc8a1d", "#ffeaa2"),
    piece("M46 8h36l4 14H42z", "gold"),
    piece("M4 44q4-28 56-28 54 0 62 28-8 28-62 28-52 0-56-28z", "gold", {
      inside: line("M28 22q-8 22 0 46M98 22q8 22 0 46", INK, 1.2, 0.5),
    }),
    piece("M4 44l-16-18 4 18-4 18z", "cloth"),
    ...[46, 74].map(x => piece(round(x, 42, 11), "iron") + flat(round(x, 42, 8), "#9ae4f4")),
    peep(74, 44, 15, "fur"),
    flat(round(108, 40, 5), "#fff6b0"),
  ].join(""),
  14,
  16,
);

/** The boat, to be laid over the sea. */
export default states({}, () => submarine, [140, 92]);
