/*
 * Builds SVG markup for named pictures out of strings. Path data comes from round, rectangle, star
 * or literals; part, flat and line turn it into shapes, and these are joined in painting order, so
 * what comes later covers what comes before. Builders such as coin, chest and prize hold what
 * several pictures share. Their results are put under names in THINGS and FRAMES once, when the
 * module loads. drawShared looks a name up in THINGS first and then in FRAMES, falls back to empty
 * content rather than throwing, and passes what it finds through inked.
 */
import { darker, flat, INK, inked, lighter, line, lit, part, round, twice } from "#drawings/kit";
import { GAMES } from "./games.ts";
import { YEAR_THINGS } from "./yearThings.ts";

/*
 * What hunters share, win and read, each in a square of 100. A state changes the outline or adds
 * an object, so that it shows without its colour.
 */

const RED = "d2402f";
/**
 * The colours here carry no "#", because lit, lighter and darker take them bare. Where one goes
 * straight into a shape, the call puts the "#" before it.
 */
const GOLD = "efb63c";
const BARK = "a5693c";
const PAPER = "f3e2b8";
const SILVER = "bcc5d2";
const BRONZE = "d08a54";
const LILAC = "8b5cb0";

/**
 * SVG applies the list from right to left: the content is scaled and turned about its own origin,
 * and only then moved to x, y. Content drawn around 0 0, like the wedge on a coin, therefore ends
 * up centred there. The unary plus drops trailing zeros after the rounding: a coin of size 28
 * gives 28 / 21 = 1.33, while a scale of 1 stays "1".
 */
const at = (x: number, y: number, content: string, scale = 1, turn = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${+scale.toFixed(2)})">${content}</g>`;

/**
 * Gives closed path data, not an element, so that several can be joined into one path, as the two
 * side bands of a chest are.
 */
const rectangle = (x: number, y: number, width: number, height: number): string =>
  `M${x} ${y}h${width}v${height}h-${width}z`;

/**
 * Belongs first in a picture, since whatever follows has to cover it.
 */
const SHADOW = flat(INK, round(50, 95, 42, 4), 0.22);

/** Of gold: a wedge of cheese is on every coin. */
const coin = (x: number, y: number, size: number): string =>
  part(lit(GOLD), round(x, y, size)) +
  flat(`#${lighter(GOLD)}`, round(x, y, size - 5)) +
  at(x, y, flat("#a86a12", "M-13-1L6-11q6 2 7 10zM-13 2h26v9h-26z"), size / 21);

/**
 * Draws from the lowest coin up, so that each coin hides the back of the one below and only the
 * last shows its whole face.
 */
const stack = (x: number, foot: number, coins: number): string =>
  Array.from({ length: coins }, (_, index) => {
    // Each coin lies 8 higher than the one before. With foot 72 and 8 coins, y runs from 72 down
    // to 16, and the top face, centred at 10 with a half height of 5, ends at 5, still within the
    // square.
    const y = foot - index * 8;
    return (
      part(lit(GOLD), `M${x - 15} ${y - 6}v6c0 7 30 7 30 0v-6z`) +
      part(`#${lighter(GOLD)}`, round(x, y - 6, 15, 5))
    );
  }).join("");

/**
 * Only the left loop is spelled out, and twice adds its counterpart. The knot comes last to cover
 * the place where the loops meet.
 */
const bow =
  twice(part(lit(GOLD), "M50 28C42 5 24 1 20 12s14 17 30 16z")) + part(lit(GOLD), round(50, 26, 6));
/**
 * Ends at y 46, just where the box begins, and overhangs it by 6 on both sides. It is kept apart
 * from the box because the open gift shows it shifted, shrunk to 0.86 and turned by 14 degrees.
 */
const lid =
  part(lit("e2584a"), rectangle(8, 28, 84, 18)) + part(lit(GOLD), rectangle(42, 28, 16, 18)) + bow;
/**
 * The gold ribbon has the same x and width as the one on the lid (42 and 16), so that the two run
 * on as one while the gift is closed. Change them together.
 */
const box = part(lit(RED), rectangle(14, 46, 72, 46)) + part(lit(GOLD), rectangle(42, 46, 16, 46));

/**
 * The paper under every state of the treasure map. The way, the mice and the cross are laid on it
 * afterwards.
 */
const sheet = part(
  lit(PAPER),
  "M9 17q11 6 21 1t20 0 20 1 21-4q-5 17 0 34t-1 35q-10-5-20 0t-20 1-20 0-20 4q5-18 0-36t-1-36z",
);
/**
 * Two strokes around 75 29. On a map with found mice they are drawn twice, 10 wide in ink and then
 * 5 wide in red, which leaves a rim of 2.5; without any, they appear once in a darker tone of the
 * paper.
 */
const CROSS = "M68 22l14 14M82 22L68 36";

/** Of a treasure map: how many of the four mice on the way are found. */
const treasureMap = (found: number): string =>
  sheet +
  line("M26 72L32 48 50 56 62 38", INK, 7) +
  line("M26 72L32 48 50 56 62 38", `#${found > 0 ? RED : darker(PAPER)}`, 2) +
  [
    [26, 72],
    [32, 48],
    [52, 57],
    [60, 38],
  ]
    .map(([x = 0, y = 0], index) =>
      part(index < found ? lit("7cb83a") : `#${PAPER}`, round(x, y, 6)),
    )
    .join("") +
  (found > 0
    ? line(CROSS, INK, 10) + line(CROSS, "#e8503c", 5)
    : line(CROSS, `#${darker(PAPER)}`, 5));

/**
 * Laid on the map when all four mice are found, so that the complete map differs by an object and
 * not just by coloured dots. The ribbons come first, so that the disc covers their upper ends.
 */
const seal =
  part(lit(RED), "M64 76l-6 22 12-5 8 7 6-22z") +
  part(lit(GOLD), round(74, 72, 15)) +
  line("M67 72l5 6 10-11", INK, 4);

/** Its top tells the grade: flat, round, with a stone, with a crown. */
const chest = (wood: string, metal: string | undefined, top = ""): string => {
  // Without a metal the chest is a plain box with a flat lid, and the top is ignored.
  if (!metal)
    return (
      part(lit(wood), "M12 36h76l4 18H8z") +
      part(lit(wood), rectangle(12, 54, 76, 36)) +
      line("M12 66h76M12 78h76", `#${darker(wood)}`, 2) +
      part(lit(GOLD), rectangle(43, 48, 14, 17)) +
      part(INK, round(50, 57, 1))
    );
  // The fittings share one metal, so a grade changes them all through a single argument.
  const bands = (path: string): string => part(lit(metal), path);
  // The top is painted before the lid, which then hides its lower edge. The stone, for example,
  // reaches down to y 26, while the lid begins at 22, so it seems to sit behind the rim. The lock
  // comes last, over the band across the front.
  return (
    top +
    part(lit(wood), "M10 52C8 30 18 22 34 22h32c16 0 26 8 24 30z") +
    part(lit(wood), rectangle(12, 52, 76, 38)) +
    bands(
      "M24 24q5-2 10-2c-3 8-3 20-3 30H20c0-12 0-21 4-28zM76 24q-5-2-10-2c3 8 3 20 3 30h11c0-12 0-21-4-28z",
    ) +
    bands(rectangle(20, 58, 11, 32) + rectangle(69, 58, 11, 32)) +
    bands(rectangle(8, 49, 84, 10)) +
    part(lit(metal), "M41 46h18v15q-9 11-18 0z") +
    part(INK, round(50, 55, 1, 2))
  );
};

const smallCrown = part(lit(GOLD), "M32 24L28 2l13 8 9-10 9 10 13-8-4 22z");
/**
 * Its lower points reach y 32, well below the lid's upper edge at 22, so the chest hides them. Its
 * tip stands at -2, slightly above the square.
 */
const starTop = part(lit(GOLD), "M50-2l5 11 12 2-8 9 2 12-11-6-11 6 2-12-8-9 12-2z");
const stone = part("#6fd0ee", "M50 4l10 11-10 11-10-11z");

/**
 * The pin has a fixed place at 50 12, so the paper must reach under that point. It is drawn last
 * to lie on top.
 */
const pinned = (paper: string): string =>
  paper + part(lit(RED), round(50, 12, 7)) + flat("#fff", round(48, 10, 2));

/**
 * The rods come last and cover both ends of the paper. Note the two kinds of colour: paper and
 * rods are bare, as lit wants them, but headline goes straight to line and needs its "#".
 */
const scroll = (paper: string, rods: string, headline: string): string =>
  part(lit(paper), rectangle(20, 14, 60, 72)) +
  line("M32 42h36M32 53h36M32 64h24", `#${darker(paper)}`, 4) +
  line("M32 30h36", headline, 6) +
  part(lit(rods), "M16 7h68q6 0 6 6t-6 6H16q-6 0-6-6t6-6zM16 81h68q6 0 6 6t-6 6H16q-6 0-6-6t6-6z");

/**
 * Each place becomes a shape of its own, so overlapping ones keep their outlines and the last lies
 * in front. In the sack the fourth coin, at 50 24, thus covers parts of the other three. A place
 * without a size gets 5.
 */
const pearl = (colour: string, ...places: [x: number, y: number, size?: number][]): string =>
  places.map(([x, y, size = 5]) => part(lit(colour), round(x, y, size))).join("");

/**
 * Drawn after a crown's body, whose foot at y 74 it hides. Its edges sag by 4 in the middle,
 * because a quadratic curve reaches half the depth of its control point, here 8.
 */
const band = (colour: string): string => part(lit(colour), "M17 72q33 8 66 0v15q-33 8-66 0z");
/**
 * Takes three colours from left to right and draws no more than three stones. The middle one sits
 * 2 lower than the others to follow the sag of the band.
 */
const jewels = (...colours: string[]): string =>
  [32, 50, 68]
    .map((x, index) => flat(colours[index] ?? "", round(x, x === 50 ? 84 : 82, 3)))
    .join("");

/** A prize: its rim tells the place, and so does its number. */
const prize = (metal: string, rim: string, figure: string): string =>
  part(lit(RED), "M30 62L18 96l15-5 9 9 8-24 8 24 9-9 15 5-12-34z") +
  part(lit(metal), rim) +
  part("#fffaf0", round(50, 42, 21)) +
  line(figure, INK, 7);

/**
 * Path data for a star around 50 42, the centre of a prize's white disc. Corners alternate between
 * the outer and the inner reach, starting straight up and going clockwise. For star(12, 41, 32)
 * there are 24 corners, 15 degrees apart: the first is 50 1, the second 58 11. An inner reach of
 * 21 or less would let the disc cut into the notches.
 */
const star = (points: number, outer: number, inner: number): string =>
  `M${Array.from({ length: points * 2 }, (_, index) => {
    const reach = index % 2 ? inner : outer;
    const angle = (index * Math.PI) / points;
    return `${Math.round(50 + Math.sin(angle) * reach)} ${Math.round(42 - Math.cos(angle) * reach)}`;
  }).join("L")}z`;

/**
 * The ink is 7 wide and the yellow over it 3, which leaves a rim of 2 on both sides.
 */
const sparks = (path: string): string => line(path, INK, 7) + line(path, "#ffd75e", 3);

/** Letters of straight lines, 8 wide. */
const WANTED =
  "M20 17l2 11 3-7 3 7 2-11M33 28l4-11 4 11M35 25h5M45 28V17l7 11V17M55 17h9M60 17v11M75 17h-7v11h7M68 22h6M79 17v11q9 0 9-5t-9-6";

/** A portrait's frame tells the title without a word. It lies over a square of 100 and stands out all round. */
const frame = (metal: string, outer: string, more: string): string =>
  `<path fill-rule="evenodd" fill="${lit(metal)}" d="${outer}M4 10q0-6 6-6h80q6 0 6 6v80q0 6-6 6H10q-6 0-6-6z"/>${more}`;

/**
 * A twig for the lower left corner of the golden frame. twice supplies the one on the right.
 */
const leaves = part(
  lit("7cb83a"),
  "M36 104c-9 3-15 0-17-5 8-3 14-1 17 5zM20 98c-9 0-14-5-14-11 8 0 13 4 14 11zM8 86c-8-3-11-9-9-15 7 3 10 8 9 15z",
);

/**
 * The outer edge of the gold and royal frames, from -8 to 108 with rounded corners. Together with
 * the hole that frame cuts from 4 to 96, it leaves a rim 12 wide. A view of exactly 0 to 100 would
 * cut off its outer 8.
 */
const SOFT = "M8-8h84q16 0 16 16v84q0 16-16 16H8q-16 0-16-16V8Q-8-8 8-8z";

/**
 * Sits left, right and below. The top stays free, since the royal frame has its crown there. The
 * three circles are a single path and therefore one shape.
 */
const gems = (colour: string): string =>
  part(colour, `${round(-2, 50, 4)}${round(102, 50, 4)}${round(50, 102, 4)}`);

/**
 * A name used here must not occur in THINGS as well, because drawShared would then find the thing
 * and not the frame.
 */
export const FRAMES: Record<string, string> = {
  "frame-wood": frame(
    BARK,
    rectangle(-8, -8, 116, 116),
    line("M-7-7L5 5M107-7L95 5M-7 107L5 95M107 107L95 95") +
      part(INK, [20, 80].map(x => round(x, -2, 1) + round(x, 102, 1)).join("")),
  ),
  "frame-silver": frame(
    SILVER,
    "M10-8h80l18 18v80l-18 18H10L-8 90V10z",
    part("#fff", `${round(50, -2, 3)}${round(50, 102, 3)}${round(-2, 50, 3)}${round(102, 50, 3)}`),
  ),
  "frame-gold": frame(GOLD, SOFT, twice(leaves) + part(lit("e8503c"), "M50 91l10 10-10 10-10-10z")),
  "frame-royal": frame(
    LILAC,
    SOFT,
    line("M8-2h84q10 0 10 10v84q0 10-10 10H8q-10 0-10-10V8Q-2-2 8-2z", `#${GOLD}`, 3) +
      gems("#7ddcf2") +
      part(lit(GOLD), "M31 4l-6-26 15 8L50-26l10 12 15-8-6 26z") +
      flat(`#${RED}`, round(50, -5, 4)),
  ),
};

/**
 * The pictures of YEAR_THINGS and GAMES are spread in at the end, so a name that occurs there too
 * replaces the one written here without any error. States of one object share a builder and differ
 * in its arguments: the three maps call treasureMap with 0, 2 and 4 found mice.
 */
export const THINGS: Record<string, string> = {
  coins: SHADOW + coin(36, 42, 25) + coin(62, 63, 28),
  "coin-stacks": SHADOW + stack(50, 72, 8) + stack(22, 84, 5) + stack(78, 86, 4) + coin(50, 76, 18),
  "gold-sack":
    SHADOW +
    pearl(GOLD, [36, 20, 11], [64, 20, 11], [50, 13, 12], [50, 24, 11]) +
    part(
      lit(BARK),
      "M24 26q26 9 52 0l-5 14c16 9 24 24 22 40q-2 13-16 13H23Q9 93 7 80c-2-16 6-31 22-40z",
    ) +
    line("M30 40q20 7 40 0", "#e2c893", 5) +
    at(50, 68, flat("#5d3418", "M-18-1L8-15q9 3 10 14zM-18 3h36v13h-36z")) +
    coin(14, 86, 11) +
    coin(86, 86, 11),

  gift: SHADOW + box + lid,
  "gift-open":
    SHADOW +
    part(lit("f7cf5a"), "M22 48l42-22q12 4 14 22z") +
    flat(`#${darker("f7cf5a")}`, round(60, 40, 5)) +
    box +
    at(8, -14, lid, 0.86, 14) +
    sparks("M10 22v12M4 28h12M92 58v10M87 63h10"),

  map: SHADOW + treasureMap(0),
  "map-half": SHADOW + treasureMap(2),
  "map-complete": SHADOW + treasureMap(4) + seal,

  chest: SHADOW + chest(BARK, undefined),
  "chest-silver": SHADOW + chest(BARK, SILVER),
  "chest-gold": SHADOW + chest(RED, GOLD, stone),
  "chest-royal": SHADOW + chest(LILAC, GOLD, smallCrown),

  "chest-star": SHADOW + chest("4f9fc4", GOLD, starTop),
  "chest-open":
    SHADOW +
    part(lit(RED), "M12 36C10 14 20 6 36 6h28c16 0 26 8 24 30z") +
    part(
      lit(GOLD),
      "M27 8q4-2 9-2h2v30H25c-1-12-1-20 2-28zM73 8q-4-2-9-2h-2v30h13c1-12 1-20-2-28z",
    ) +
    part("#5d2420", rectangle(12, 36, 76, 18)) +
    pearl(GOLD, [24, 48, 9], [40, 43, 10], [58, 42, 10], [75, 48, 9], [50, 50, 9]) +
    part("#6fd0ee", "M66 34l8 9-8 9-8-9z") +
    part(lit(RED), rectangle(12, 54, 76, 36)) +
    part(lit(GOLD), rectangle(20, 58, 11, 32) + rectangle(69, 58, 11, 32)) +
    part(lit(GOLD), rectangle(8, 52, 84, 9)) +
    part(lit(GOLD), "M41 56h18v12q-9 11-18 0z") +
    sparks("M8 12v10M3 17h10M94 14v10M89 19h10"),

  wanted:
    part(lit(PAPER), "M12 6l76 3-3 81-9 5-8-6-9 6-9-6-9 6-9-6-9 6-9-6z") +
    at(4, 2, line(WANTED, `#${RED}`, 4), 0.9) +
    part(lit("b9bfcc"), `${round(30, 48, 11)}${round(70, 48, 11)}`) +
    part(lit("b9bfcc"), "M50 40c18 0 26 12 26 22S62 82 50 82 24 72 24 62s8-22 26-22z") +
    flat(INK, "M25 55q25-8 50 0 0 13-13 13-7 0-12-5-5 5-12 5-13 0-13-13z") +
    flat("#fff", `${round(39, 60, 4)}${round(61, 60, 4)}`) +
    part(lit("e8857a"), round(50, 73, 4, 3)),
  note: pinned(
    at(
      4,
      0,
      part(lit("ffe27a"), "M10 20l74-8 7 62-17 18-56 5z") +
        part("#e0b23c", "M91 74l-19 2 2 16z") +
        line("M26 38l46-5M28 51l46-5M30 64l28-3", "#a8823c", 4),
    ),
  ),
  news:
    SHADOW +
    scroll(PAPER, BARK, `#${RED}`) +
    part(lit("e8402f"), round(82, 22, 16)) +
    line("M82 14v9M82 30v1", "#fff", 5),
  "news-read": SHADOW + scroll("d6cdb4", "8f7f72", `#${darker("d6cdb4")}`),

  /** Nobody is at home, except for two eyes. */
  "mouse-hole":
    part(lit("e6c48a"), "M4 22q0-8 8-8h76q8 0 8 8v62H4z") +
    line("M12 34h20M70 26h18M10 54h12M80 50h12", `#${darker("e6c48a")}`, 2) +
    part(lit(BARK), "M0 76h100v14H0z") +
    part(INK, "M26 90V62c0-17 10-28 24-28s24 11 24 28v28z") +
    part("#5d3b28", "M34 90V64c0-12 6-20 16-20s16 8 16 20v26z") +
    flat("#fff", `${round(43, 66, 5, 6)}${round(57, 66, 5, 6)}`) +
    flat(INK, `${round(44, 67, 2, 3)}${round(58, 67, 2, 3)}`) +
    part(lit("f7cf5a"), "M76 97l15-13 6 13z"),

  "crown-bronze":
    SHADOW + part(lit(BRONZE), "M17 74l-6-32 23 14 16-24 16 24 23-14-6 32z") + band(BRONZE),
  "crown-silver":
    SHADOW +
    part(lit(SILVER), "M17 74L8 30l25 18 17-32 17 32 25-18-9 44z") +
    pearl(SILVER, [8, 28], [50, 14, 6], [92, 28]) +
    band(SILVER),
  "crown-gold":
    SHADOW +
    part(lit(GOLD), "M17 74L7 38l18 12 3-30 14 24 8-30 8 30 14-24 3 30 18-12-10 36z") +
    pearl(GOLD, [7, 36], [28, 18], [50, 12, 6], [72, 18], [93, 36]) +
    band(GOLD) +
    jewels("#d2402f", "#3f8fd0", "#d2402f"),
  "crown-platinum":
    SHADOW +
    part("#2f7f86", "M17 74C10 40 26 24 50 24s40 16 33 50z") +
    part(
      lit("a9dde6"),
      "M17 74C4 34 24 18 50 18s46 16 33 56H72c10-34 0-44-17-45v45H45V29c-17 1-27 11-17 45z",
    ) +
    part(lit("a9dde6"), round(50, 11, 8)) +
    band("a9dde6") +
    jewels("#3f8fd0", "#d2402f", "#3f8fd0"),
  "crown-diamond":
    SHADOW +
    part(lit("c3b6f2"), "M17 74L4 40l19 10 4-20 15 14 8-12 8 12 15-14 4 20 19-10-13 34z") +
    part("#dff6ff", "M38 6h24l8 9-20 20-20-20z") +
    line("M30 15h40M44 15l6 18 6-18-6-8z", INK, 2) +
    band("c3b6f2") +
    jewels("#fff", "#fff", "#fff"),

  first: prize(GOLD, star(12, 41, 32), "M43 36l9-7v26"),
  second: prize(SILVER, star(8, 39, 34), "M42 35c2-9 17-8 16 1-1 6-9 11-16 18h17"),
  third: prize(BRONZE, round(50, 42, 35), "M43 30h14l-8 9c13-1 12 16 0 16q-5 0-8-3"),
  trophy:
    SHADOW +
    twice(
      part(lit("f0b9a0"), round(17, 28, 13)) +
        part(lit(GOLD), `${round(17, 28, 13)}M10 28a7 7 0 0 0 14 0 7 7 0 0 0-14 0z`),
    ) +
    part(lit(BARK), "M30 80h40l5 14H25z") +
    part(lit(GOLD), "M44 62h12l4 19H40z") +
    part(lit(GOLD), "M20 10h60c2 32-10 56-30 56S18 42 20 10z") +
    flat(INK, `${round(41, 30, 3, 4)}${round(59, 30, 3, 4)}`) +
    part(lit("e8503c"), round(50, 40, 4, 3)),

  ...YEAR_THINGS,
  ...GAMES,
};

/** In its own ink. */
export const drawShared = (name: string): string => inked(THINGS[name] ?? FRAMES[name] ?? "", 3.6);
