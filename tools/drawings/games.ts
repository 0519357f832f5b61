/*
 * Holds finished SVG strings for the things that the yearly games are played with, found by name.
 * They are put together once, when the module loads, so every colour, helper and shared shape must
 * be defined above the table that uses it. Helpers draw what comes in several versions, such as
 * pouches, cards and gift packs, and the rest is written out in place. Later shapes cover earlier
 * ones, so the order within a drawing is its depth.
 */
import { darker, flat, INK, line, lit, part, round, twice } from "#drawings/kit";

/* What the games of the year are played with, each in a square of 100. */

const RED = "d2402f";
/**
 * Like its neighbours without "#", for lit and darker. Where line or part gets such a colour
 * directly, the "#" is put in front there.
 */
const GOLD = "efb63c";
const BARK = "a5693c";
const SNOW = "dce9fb";
const SILVER = "bcc5d2";

/**
 * A flat ellipse, 80 wide and 8 high, on the ground. It comes first in each drawing and stays
 * outside the turned groups, so it lies level under a tilted thing. A pouch brings its own, while
 * a pack needs it added in the table.
 */
const SHADOW = flat(INK, round(50, 95, 40, 4), 0.22);

/** A tied pouch of dust, which shines. */
const pouch = (cloth: string, dust: string, sign: string): string =>
  SHADOW +
  part(lit(dust), "M28 30q4-18 12-12 8-14 18-2 12-6 14 14z") +
  part(
    lit(cloth),
    "M26 32q24 8 48 0l-6 13c18 10 24 24 20 38-2 8-8 11-16 11H28c-8 0-14-3-16-11-4-14 2-28 20-38z",
  ) +
  line("M30 45q20 7 40 0", `#${GOLD}`, 5) +
  sign +
  [
    [14, 22],
    [86, 18],
    [90, 44],
  ]
    .map(([x = 0, y = 0]) => part(`#${dust}`, `M${x} ${y - 8}l3 5 5 3-5 3-3 5-3-5-5-3 5-3z`))
    .join("");

/**
 * Its arms cross at 50 70, on the belly of the pouch and below the cord.
 */
const FLAKE = line(
  "M50 54v32M36 62l28 16M64 62L36 78M50 60l-5-4M50 60l5-4M50 80l-5 4M50 80l5 4",
  "#fff",
  4,
);

/**
 * The card and its face are drawn around 0 0, 44 wide and 70 high. SVG applies the rotation first
 * and the shift after it, so the card turns about its own middle and then moves to x and y. A face
 * therefore needs coordinates around zero as well.
 */
const card = (x: number, y: number, turn: number, colour: string, face: string): string =>
  `<g transform="translate(${x} ${y})rotate(${turn})">${part(lit(colour), "M-22-30q0-5 5-5h34q5 0 5 5v60q0 5-5 5h-34q-5 0-5-5z")}${face}</g>`;

/** The edge of a ticket is punched at both ends. */
const TICKET = "M8 34h84v10a8 8 0 0 0 0 16v10H8V60a8 8 0 0 0 0-16z";

/** A gift of the King: crowned, and as plump as a good cheese. */
const pack = (paper: string, ribbon: string): string =>
  part(lit(paper), "M12 44q38-10 76 0l-4 46q-34 8-68 0z") +
  part(lit(ribbon), "M42 40h16v54H42z") +
  part(lit(paper), "M8 34q42-10 84 0v12q-42 10-84 0z") +
  part(lit(ribbon), "M42 29h16v20H42z") +
  twice(part(lit(ribbon), "M50 28C42 6 26 4 22 13s12 17 28 15z")) +
  part(lit(GOLD), "M40 30l-3-15 7 5 6-8 6 8 7-5-3 15z");

/**
 * The basket shows how the order works: the handle lies behind the eggs, and the basket comes
 * after them and hides their lower halves from 52 down. Its handle is drawn 10 wide in ink and
 * then 4 wide in brown, which leaves an edge of 3 on each side. In the key, the even-odd rule
 * turns the inner circle of 9 into a hole in the one of 22, whichever way the two paths run.
 * Tilted things turn about 50 50, the middle of the square.
 */
export const GAMES: Record<string, string> = {
  snowball:
    SHADOW +
    part(lit(SNOW), "M50 14c24-2 40 16 40 38S74 93 50 93 10 76 10 54s16-38 40-40z") +
    line("M26 40q4-10 13-14M62 74q12-4 16-14M30 70q4 6 10 8M64 36q5 2 8 6", "#9dbbe2", 4) +
    flat("#fff", round(38, 38, 8, 6)),
  "snow-dust": pouch("4d86b0", "bfe4ff", FLAKE),

  ticket:
    SHADOW +
    `<g transform="rotate(-14 50 50)">${part(lit("f2a24a"), TICKET)}${line("M26 38v28M74 38v28", "#8a4a12", 3)}${part(lit("8d62b8"), "M38 64V48q0-10 12-10t12 10v16l-4-4-4 4-4-4-4 4-4-4z")}${flat(INK, `${round(46, 48, 2, 3)}${round(54, 48, 2, 3)}`)}</g>`,
  "ghost-dust": pouch(
    "6f4f9c",
    "ffcf6b",
    part(lit("f4efff"), "M38 84V66q0-12 12-12t12 12v18l-4-4-4 4-4-4-4 4-4-4z") +
      flat(INK, `${round(46, 66, 2, 3)}${round(54, 66, 2, 3)}`),
  ),
  /** The backs of two games. */
  cards:
    SHADOW +
    card(34, 54, -12, "f29a3c", line("M-12-24h24v48h-24z", "#ffd692", 3)) +
    card(64, 52, 10, "6f4f9c", line("M-12-24h24v48h-24z", "#efc75e", 3)),

  "egg-shovel":
    SHADOW +
    `<g transform="rotate(34 50 50)">${part(lit(BARK), "M45 16h10v42H45z")}${part(lit(RED), "M34 2h32q5 0 5 5t-5 6H34q-5 0-5-6t5-5z")}${part(lit(SILVER), "M30 54h40v20q0 18-20 26-20-8-20-26z")}${line("M50 60v26", `#${darker(SILVER)}`, 3)}</g>`,
  fertilizer:
    SHADOW +
    part(lit("c9a26a"), "M18 22q32-8 64 0l4 66q-36 10-72 0z") +
    part(lit(BARK), "M16 14h68v12H16z") +
    part(lit("fff3cf"), "M50 40c12 0 18 14 18 24s-8 17-18 17-18-7-18-17 6-24 18-24z") +
    line("M36 58l7 5 7-5 7 5 7-5", "#e0567c", 5) +
    part(
      lit("7cb83a"),
      "M50 14C42 2 30 0 26 4c4 10 14 12 24 10zM50 14C58 2 70 0 74 4c-4 10-14 12-24 10z",
    ),

  "egg-basket":
    SHADOW +
    line("M16 52q2-46 34-46t34 46", INK, 10) +
    line("M16 52q2-46 34-46t34 46", `#${BARK}`, 4) +
    part(lit("ee82a8"), round(32, 46, 13, 17)) +
    part(lit("4f9fd4"), round(68, 46, 13, 17)) +
    part(lit("f4cf3e"), round(50, 42, 14, 18)) +
    line("M38 40l6 5 6-5 6 5 6-5", "#fff6e2", 4) +
    part(lit(BARK), "M8 52h84l-10 40H18z") +
    line("M14 66h72M17 79h66M34 54l3 36M50 54v36M66 54l-3 36", `#${darker(BARK)}`, 3),

  "prize-key":
    SHADOW +
    `<g transform="rotate(40 50 50)">${part(lit(GOLD), "M45 40h10v52H45zM55 68h13v9H55zM55 82h17v9H55z")}<path fill="${lit(GOLD)}" fill-rule="evenodd" d="${round(50, 24, 22)}${round(50, 24, 9)}"/>${part(lit(RED), "M50 40l7 7-7 7-7-7z")}</g>`,
  "prize-pack-red": SHADOW + pack("d2402f", "f7d774"),
  "prize-pack-blue": SHADOW + pack("4d86b0", "f7d774"),
  "prize-pack-green": SHADOW + pack("6f8f2f", "f3e3c0"),
  "prize-pack-lilac": SHADOW + pack("8b5cb0", "f7d774"),
  "prize-pack-gold": SHADOW + pack("efb63c", "d2402f"),
};
