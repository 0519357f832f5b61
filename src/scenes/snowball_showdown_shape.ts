/*
 * Draws one of several festive shapes, picked by `type`, on a canvas measured in cells of 50. The
 * names and the canvas sizes both come from `snowballShapes`, while the drawings use fixed
 * coordinates, so a change of width or height there needs a redrawn shape here. Small helpers for
 * ribbon, bow, berries and holly are shared between the shapes, and within each shape later parts
 * cover earlier ones.
 */
import { box, flat, INK, line, piece, round, states } from "#drawings/scene";
import { type ShapeName, snowballShapes } from "#vars/snowballShapes";

/** The size of a cell. */
const SIDE = 50;

/**
 * A plain colour for `line` and `flat`; `piece` takes the material name "gold" instead.
 */
const GOLD = "#ffd75e";

/** A stick of sugar: white with red stripes, and light along its upper side. */
const sugar = (d: string, width: number): string =>
  line(d, INK, width + 6) +
  line(d, "#fffaf0", width) +
  `<path d="${d}" fill="none" stroke="#d2402f" stroke-width="${width}" stroke-dasharray="14 15"/>` +
  `<g transform="translate(-2-6)">${line(d, "#ffffff", 4, 0.6)}</g>`;

const ribbon = (x: number, y: number, width: number, height: number): string =>
  piece(box(x, y, width, height), "gold", { line: 1.6 });

/**
 * `x` and `foot` mark the knot, where both loops start and end. Each loop reaches 36 to its side,
 * and the knot is drawn last to hide the join.
 */
const bow = (x: number, foot: number): string =>
  piece(
    `M${x} ${foot}c-8-22-34-24-36-8s22 14 36 8zM${x} ${foot}c8-22 34-24 36-8s-22 14-36 8z`,
    "gold",
    { line: 2.2 },
  ) + piece(round(x, foot - 2, 7), "gold", { line: 2.2 });

const berries = (...places: [x: number, y: number][]): string =>
  places
    .map(
      ([x, y]) =>
        piece(round(x, y, 7), "cloth", { line: 1.8 }) + flat(round(x - 2, y - 3, 2), "#fff"),
    )
    .join("");

/** Holly, its stalk at x and y. */
const holly = (x: number, y: number, turn: number): string =>
  `<g transform="translate(${x} ${y})rotate(${turn})">${piece("M0 0q4-8 12-7 2-7 10-5 4-6 10 0 8 2 10 12-2 10-10 12-6 6-10 0-8 2-10-5-8 1-12-7z", "leaf", { line: 1.8, inside: line("M4 0h34", "#2c5518", 1.6) })}</g>`;

/**
 * The record type makes the compiler ask for a drawing for every `ShapeName`, so the export can
 * call the entry without a fallback.
 */
const SHAPES: Record<ShapeName, () => string> = {
  candy_cane: () =>
    sugar("M24 34H142q30 0 30 28v14", 30) +
    bow(66, 42) +
    holly(70, 44, 62) +
    berries([62, 46], [74, 50]),

  // The widest tier comes first, so each higher one overlaps it. A tier starts at `foot` - 50 and
  // spreads `half` to either side of 75: 62 gives 13 to 137. The three scallops go back 0.66, 0.68
  // and 0.66 of `half`, which must add up to 2 for the outline to close. The minus signs stand in
  // the template, so `half` must stay positive.
  holiday_tree: () =>
    piece("M64 124h22v20H64z", "wood", { line: 2.2 }) +
    [
      [126, 62],
      [94, 50],
      [64, 38],
    ]
      .map(([foot = 0, half = 0]) =>
        piece(
          `M75 ${foot - 50}q${half * 0.4} 34 ${half} 46q-${half * 0.34} 12-${half * 0.66} 2-${half * 0.34} 10-${half * 0.68} 0t-${half * 0.66}-2q${half * 0.6}-12 ${half}-46z`,
          "leaf",
          { line: 2.4 },
        ),
      )
      .join("") +
    line("M46 86q32 16 58-2M34 116q42 16 84-4", GOLD, 4) +
    berries([52, 112], [92, 116], [76, 84], [62, 62], [98, 92]) +
    piece("M75 4l6 11 12 2-9 9 2 12-11-6-11 6 2-12-9-9 12-2z", "gold", { line: 2 }),

  // The ribbon, 42 to 58, is centred on 50 like the bow, and runs from the lid's top at 28 to the
  // box's bottom at 92.
  small_gift: () =>
    piece(box(14, 42, 72, 50), "leaf", { line: 2.4 }) +
    piece(box(8, 28, 84, 18), "leaf", { line: 2.4 }) +
    ribbon(42, 28, 16, 64) +
    bow(50, 28),

  // The small gift made 50 wider, with its middle at 75 and the same heights.
  large_gift: () =>
    piece(box(14, 42, 122, 50), "petal", {
      line: 2.4,
      inside: flat([26, 60, 94, 124].map(x => round(x, 68, 6)).join(""), "#fff6e2", 0.8),
    }) +
    piece(box(8, 28, 134, 18), "petal", { line: 2.4 }) +
    ribbon(66, 28, 18, 64) +
    bow(75, 28),

  // The log stands upright, its cut end at the top. Two sprigs lean 38 degrees to either side of
  // straight up, the third points down, and the berries cover their stalks.
  yule_log: () =>
    piece("M8 18q17-12 34 0v214q-17 12-34 0z", "wood", {
      line: 2.4,
      inside: line(
        "M16 30v58M28 24v40M34 70v66M18 108v80M28 150v74M14 206v20",
        "#5e3518",
        2.4,
        0.7,
      ),
    }) +
    piece(round(25, 20, 17, 9), "cheese", { line: 2.2 }) +
    line("M16 20a9 5 0 1 1 9 5a5 3 0 0 1-1-5", "#a8690f", 1.8) +
    holly(25, 126, -128) +
    holly(25, 126, -52) +
    holly(25, 128, 90) +
    berries([18, 126], [32, 126], [25, 136]),

  star: () =>
    piece("M75 6l20 42 46 6-34 32 9 46-41-23-41 23 9-46L9 54l46-6z", "gold", { line: 2.8 }) +
    line("M75 30v54M75 84l44-22M75 84l28 38M75 84L47 122M75 84L31 62", "#7d4f0c", 2, 0.35) +
    flat(round(60, 76, 4, 6) + round(90, 76, 4, 6), INK) +
    line("M64 92q11 9 22 0", INK, 3.4) +
    flat(round(50, 88, 6, 4) + round(100, 88, 6, 4), "#f4836a", 0.7),

  // The fringe goes first, so the cloth covers its upper 2 units: the left end stops at 134, the
  // fringe begins at 132.
  scarf: () =>
    line(
      "M12 132v12M20 132v12M28 132v12M36 132v12M64 116v12M72 116v12M80 116v12M88 116v12",
      INK,
      4,
    ) +
    piece("M6 134V50Q6 6 50 6T94 50v68H58V52q0-10-8-10t-8 10v82z", "ice", {
      line: 2.4,
      inside: line(
        "M6 118h36M6 96h36M6 74h36M58 102h36M58 80h36M4 40l40 10M28 2l16 44M72 2L56 46M96 40L56 50",
        "#fff6e2",
        8,
      ),
    }),

  // The ring of holly comes first, then berries, ribbon ends, loops and at last the knot, which
  // hides where the loops meet.
  wreath: () =>
    Array.from({ length: 12 }, (_, index) => {
      // Steps of 30 degrees, clockwise from the top.
      const angle = (index * Math.PI) / 6;
      // Sine for x and minus cosine for y put index 0 at 75, 28 and index 3 at 119, 72.
      const [x, y] = [75 + Math.sin(angle) * 44, 72 - Math.cos(angle) * 44];
      // The stalk is drawn in by 4, to a radius of 40: 75, 32 for index 0. The turn follows the
      // ring, and the extra 20 degrees tip each leaf inwards.
      return holly(
        Math.round(x - Math.sin(angle) * 4),
        Math.round(y + Math.cos(angle) * 4),
        index * 30 + 20,
      );
    }).join("") +
    berries([75, 26], [38, 46], [112, 46], [28, 82], [122, 82]) +
    piece("M68 124l-14 22-10-8-4-14 20-12zM82 124l14 22 10-8 4-14-20-12z", "cloth", { line: 2.2 }) +
    piece("M75 118c-12-20-42-20-42-2s30 14 42 2zM75 118c12-20 42-20 42-2s-30 14-42 2z", "cloth", {
      line: 2.4,
    }) +
    piece(round(75, 116, 9), "cloth", { line: 2.4 }),

  /** A mouse of gingerbread. */
  cookie: () =>
    line("M128 66q20 4 14-16", INK, 12) +
    line("M128 66q20 4 14-16", "#c98a4e", 6) +
    piece(
      "M20 66q-14-8-2-18 16-14 32-18-2-20 14-22t20 18q50 0 52 36t-30 30-70 0q-16-16-16-26z",
      "wood",
      { line: 2.8 },
    ) +
    line("M57 28q0-10 8-10t9 12", "#fffaf0", 4) +
    line("M92 38q30 4 30 26t-28 16-44-4", "#fffaf0", 4) +
    flat(round(44, 52, 4, 5), INK) +
    flat(round(13, 58, 6, 5), "#d2402f") +
    flat(round(80, 56, 5) + round(96, 60, 5), "#d2402f"),

  // The wick is drawn over the flame and ends at 62, where the wax begins. The sprigs mirror each
  // other, with stalks 13 to either side of 75.
  candle: () =>
    flat("M75 2c24 26 20 46 0 50-20-4-24-24 0-50z", "#ffb13b") +
    line("M75 2c24 26 20 46 0 50-20-4-24-24 0-50z", INK, 3.4) +
    flat("M75 20c10 14 9 25 0 28-9-3-10-14 0-28z", "#fff3b0") +
    line("M75 44v18", INK, 3.4) +
    piece("M56 62q19-10 38 0v62H56z", "bone", { line: 2.4 }) +
    line("M62 62v20q0 6 5 6t5-6V70M84 64v12", "#ffffff", 5) +
    piece("M22 122h106q-6 22-30 22H52q-24 0-30-22z", "gold", { line: 2.4 }) +
    holly(62, 122, -160) +
    holly(88, 122, -20) +
    berries([66, 118], [84, 118], [75, 124]),

  // The brim follows the cone to cover its lower edge, and the ball hides the tip.
  magical_hat: () =>
    piece("M24 158q12-60 26-92 14-34 64-56-14 24-10 48 10 50 22 100z", "cloth", {
      line: 2.8,
      inside:
        flat(
          "M60 106l4 9 10 1-7 7 2 10-9-5-9 5 2-10-7-7 10-1zM92 70l3 7 8 1-6 5 2 8-7-4-7 4 2-8-6-5 8-1z",
          GOLD,
        ) + flat(round(100, 116, 4) + round(74, 84, 3) + round(44, 138, 4), GOLD),
    }) +
    piece("M10 168q0-18 22-18h88q22 0 22 18t-22 20H32q-22 0-22-20z", "snow", { line: 2.6 }) +
    piece(round(116, 18, 15), "snow", { line: 2.6 }),
};

/** A shape under the snow, as large as the cells that it takes. */
export default states(
  { type: Object.keys(snowballShapes) as ShapeName[] },
  ({ type }) => SHAPES[type](),
  ({ type }) => [snowballShapes[type].width * SIDE, snowballShapes[type].height * SIDE],
);
