import { piece, rod, states } from "#drawings/scene";
import { wheel } from "#scenes/parts/train";

/** A pole with the wire that runs along the rails. */
const pole = [
  rod("M20 126V8", 4, "#6a3f22", "#c08a5a"),
  rod("M6 18h28", 3, "#6a3f22", "#c08a5a"),
  piece("M6 10h4v7H6zM30 10h4v7h-4z", "ice", { line: 1.2 }),
].join("");

/** What turns or passes while the train is on its way, to be laid over its picture. */
export default states(
  { kind: ["wheel", "pole"] },
  ({ kind }) => (kind === "wheel" ? wheel(16, 30, 14) : pole),
  ({ kind }) => (kind === "wheel" ? [32, 32] : [40, 130]),
);
