/*
 * Draws a book whose thickness is the place of its type in `BOOKS`, then sets a feather and a
 * writing mouse on it. That one number also decides the rows of writing, the binding and where
 * mouse and feather go. With `free` the pages stay empty, and the mouse stands in front instead.
 */
import {
  cast,
  cloud,
  flat,
  glow,
  ground,
  hang,
  INK,
  line,
  mirror,
  mouse,
  move,
  piece,
  scene,
  silhouette,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { land } from "#scenes/parts/land";

/**
 * The order is the thickness, from 0 for `none` to 8 for `encyclopedia`. `book` tests for 8 by
 * number, so a type added or moved here changes which one is gold.
 */
const BOOKS = [
  "none",
  "blank_page",
  "rhyming_couplet",
  "nursery_rhyme",
  "short_story",
  "novella",
  "novel",
  "epic",
  "encyclopedia",
] as const;

/** An open book; the longer it is, the thicker. `thickness` from 0 to 8. */
const book = (thickness: number, isFree: boolean): string => {
  // The open pages stay where they are and the book grows downwards: a short story, at 4, is 21
  // high with seven sheet lines, an encyclopedia 37.
  const height = 5 + thickness * 4;
  // Seven rows are the limit, as an eighth would lie at 158, on the lower edge of the page.
  const written = isFree ? 0 : Math.min(7, thickness);
  // Rows are 8 apart and end unevenly, at 72, 65 and 58 wide in turn; a count of 0 gives an empty
  // path.
  const rows = (x: number, width: number, count: number): string =>
    Array.from(
      { length: count },
      (_, row) => `M${x} ${102 + row * 8}q${width / 2}-5 ${width - (row % 3) * 7} 0`,
    ).join("");
  // From back to front: cover, block of sheets, open pages, and then what lies on them. The right
  // page has one row fewer than the left.
  return [
    cast(190, 172 + height * 0.2, 200, 40),
    piece(
      `M76 ${164 + height}l14-78h200l14 78q-60-8-114 8-54-16-114-8z`,
      thickness === 8 ? "gold" : "cloth",
    ),
    piece(
      `M86 ${158 + height}v-${height}l12-66h184l12 66v${height}q-52-10-104 8-52-18-104-8z`,
      "bone",
      {
        inside: line(
          Array.from(
            { length: Math.floor(height / 3) },
            (_, sheet) => `M86 ${160 + sheet * 3}q52-10 104 8q52-18 104-8`,
          ).join(""),
          "#84714f",
          0.9,
          0.7,
        ),
      },
    ),
    piece("M88 158l14-70q46-12 88 6q42-18 88-6l14 70q-56-12-102 8-46-20-102-8z", "bone", {
      inside:
        flat("M190 94v74q8-8 20-12l-6-66z", "#84714f", 0.25) +
        line(rows(108, 72, written), "#57589b", 2.2, 0.75) +
        line(rows(204, 72, Math.max(0, written - 1)), "#57589b", 2.2, 0.75),
    }),
    line("M190 94v74", INK, 1.4, 0.6),
    thickness > 2 && !isFree ? piece("M262 84h12v40l-6-7-6 7z", "cloth", { line: 1.3 }) : "",
    thickness === 8 ? glow(190, 120, 90, "#ffe8a0", 0.35) : "",
  ].join("");
};

/**
 * In the autumn wood two mice write a book that is larger than they are.
 * `book`: its `type` of now; each is thicker than the one before, and the encyclopedia is bound in gold.
 * `free`: nothing stands or lies on its pages, for a screen on which it is written.
 */
export default states(
  {
    book: ["short_story", ...BOOKS.filter(type => type !== "short_story")],
    free: [false, true],
  },
  ({ book: type, free }) => {
    // This is never -1, since the choices are `BOOKS` itself with `short_story` moved to the
    // front.
    const thickness = BOOKS.indexOf(type);
    // Mouse and feather both move 3 to the left per step of thickness, so they stay 22 apart. At
    // `none` the thinnest book is still drawn, but the mouse stands before it at 118.
    return scene(
      land("table_of_contents", 4),
      cloud(60, 48, 46),
      silhouette("oak", "#c88a48", 40, 156, 84),
      silhouette("oak", "#d0954e", 318, 152, 76),
      silhouette("oak", "#d8a05a", 270, 144, 48),
      ground(
        [
          [-10, 168],
          [180, 158],
          [360, 168],
        ],
        ["#d09048", "#8a5224"],
        "#f6cc88",
      ),
      book(thickness, free),
      // The pen is a feather as high as a house.
      free
        ? ""
        : move(
            piece("M0 0l-5-16q-14-44 2-80q18 28 14 66l-7 14z", "petal", {
              inside: line("M0-2q2-50-2-88M0-40l8-8M0-56l8-9M-2-30l-8-8M-2-50l-8-8", INK, 1, 0.45),
            }) + flat("M0 2l-4-12h6z", INK),
            218 - thickness * 3,
            130,
            1,
            24,
          ),
      thickness && !free
        ? mouse(
            "fur",
            196 - thickness * 3,
            148,
            44,
            { hat: thing("graduate-cap", "night") },
            "learned",
          )
        : mouse(
            "fur",
            thickness ? 70 : 118,
            208,
            54,
            { hat: thing("graduate-cap", "night") },
            "learned",
          ),
      piece("M282 206v-22q0-6 6-8v-8h24v8q6 2 6 8v22z", "night", {
        inside: flat("M282 190h36v18h-36z", "#1c1a48", 0.7),
      }),
      mirror(walking("iron", 252, 212, 50, { held: thing("papers", "bone") }), 252),
      ...[
        [30, 206],
        [64, 214],
        [150, 214],
      ].map(([x = 0, y = 0]) => hang("maple-leaf", "ember", x, y, 13)),
      silhouette("high-grass", "#5e3214", 10, 226, 48),
    );
  },
);
