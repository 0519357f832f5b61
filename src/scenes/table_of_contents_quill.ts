import { flat, INK, line, move, piece, states } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

const FEATHERS: Record<string, MaterialName> = { plain: "petal", silver: "iron", golden: "gold" };

/** A feather as high as a house, 44 × 104. It writes with its lower left corner. */
export default states(
  { quill: Object.keys(FEATHERS) },
  ({ quill }) =>
    move(
      piece("M0 0l-5-16q-14-44 2-80q18 28 14 66l-7 14z", FEATHERS[quill] ?? "petal", {
        inside: line("M0-2q2-50-2-88M0-40l8-8M0-56l8-9M-2-30l-8-8M-2-50l-8-8", INK, 1, 0.45),
      }) + flat("M0 2l-4-12h6z", INK),
      3,
      102,
      1,
      22,
    ),
  [44, 104],
);
