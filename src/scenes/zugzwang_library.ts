/*
 * Draws a library at night as one fixed scene, in which only the two bookcases are computed.
 * `shelves` fills a case by arithmetic on a running index instead of chance, so the drawing is the
 * same each time. Both cases have the same size and therefore hold the same books. The glows of
 * crystals and candle come last, after the light over the whole room.
 */
import {
  box,
  fade,
  flat,
  floor,
  glow,
  hang,
  INK,
  light,
  line,
  mouse,
  piece,
  rod,
  scene,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";

const BOOKS = ["#c85a4a", "#4a8ab4", "#d8a43a", "#6a9a4a", "#8a5ab0", "#e8dcc0", "#3f4a7c"];

/** A case of books, row upon row. */
const shelves = (x: number, top: number, width: number, foot: number): string => {
  // A case from 12 to 168 has floor(146 / 30) = 4 rows, whose boards lie at 48, 78, 108 and 138.
  const rows = Math.floor((foot - top - 10) / 30);
  let books = "";
  for (let row = 0; row < rows; row += 1) {
    const base = top + 36 + row * 30;
    for (let at = x + 5, index = row * 3; at < x + width - 9; index += 1) {
      // Thickness runs from 5 to 9 and height from 17 to 24, which fits into the 26 between two
      // boards. Book 1 is 7 thick and 22 high. The loop stops 9 before the case's edge, so even
      // the thickest book ends within it; a thicker one needs a larger margin.
      const thick = 5 + ((index * 7) % 5);
      const height = 17 + ((index * 5) % 8);
      books +=
        flat(box(at, base - height, thick, height), BOOKS[index % BOOKS.length] ?? "") +
        flat(box(at, base - height + 4, thick, 2), "#fff0c0", 0.6);
      at += thick + 0.8;
    }
    books += flat(box(x, base, width, 4), "#6a3f22");
  }
  // The dark back has to come before the books, or it would hide them.
  return piece(box(x, top, width, foot - top), "wood", {
    inside: flat(box(x + 4, top + 5, width - 8, foot - top), "#2a1a30") + books,
  });
};

/** High on a ladder a librarian looks for a book; crystals give him light. */
export default states({}, () =>
  scene(
    fade(box(0, 0, 350, 170), ["#2c2a58", "#6a60a0"]),
    piece("M132 100V52a43 43 0 0 1 86 0v48z", "bone"),
    fade("M139 96V52a36 36 0 0 1 72 0v44z", ["#8ad0f0", "#e8d8ff"]),
    line("M175 16v80M139 56h72M150 28l50 28M200 28l-50 28", INK, 1.6, 0.6),
    shelves(10, 12, 112, 168),
    shelves(228, 12, 112, 168),
    floor(164, ["#7a5a70", "#33244a"]),
    fade("M116 168h118l50 56H66z", ["#a04a5c", "#6a2438"]),
    line("M124 172L76 222M226 172l48 50", "#e8c06a", 2),
    rod("M96 176L112 20M120 178L134 22", 3.4, "#8f5730", "#e9ba8a"),
    line("M98 160h24M100 140h24M103 118h23M105 96h23M107 74h24M110 52h23", "#8f5730", 3.4),
    mouse("iron", 118, 98, 52, { held: thing("white-book", "cloth") }, "learned"),
    piece("M146 176h64v7h-64zM152 183h7v22h-7zM198 183h7v22h-7z", "wood"),
    hang("open-book", "bone", 178, 176, 34),
    hang("candle-light", "gold", 204, 176, 20),
    walking("fur", 236, 212, 60, { held: thing("book-pile", "petal") }),
    stand("crystal-growth", "ice", 316, 208, 60),
    stand("crystal-growth", "petal", 34, 210, 50),
    light(178, 130, 270, "#100c34", 0.45),
    glow(316, 180, 54, "#8ae4ff", 0.55),
    glow(34, 186, 46, "#d89cff", 0.5),
    glow(204, 164, 34, "#ffd27a", 0.6),
  ),
);
