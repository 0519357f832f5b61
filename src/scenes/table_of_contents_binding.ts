import { line, piece, states } from "#drawings/scene";

const GOLD = "#f4c23c";

/** The parts on the thinnest book; on a thicker one they sit lower. */
const PARTS = {
  leather_cover: () =>
    piece("M75 170l3-16 16 14q-9-1-19 2z", "wood") +
    piece("M305 170l-3-16-16 14q9-1 19 2z", "wood"),
  edge_gilding: () => line("M87 162q52-10 103 8q51-18 103-8", GOLD, 2.4),
  gold_foil: () =>
    [136, 244].map(x => piece(`M${x} 162l5-4 5 4-5 5z`, "gold", { line: 1 })).join(""),
  binding_thread: () => piece("M186 166h8v22l-4-5-4 5z", "cloth", { line: 1.2 }),
};

/** What makes a book finer, laid over the scene with the book: 350 × 220. */
export default states({ part: Object.keys(PARTS) as (keyof typeof PARTS)[] }, ({ part }) =>
  PARTS[part](),
);
