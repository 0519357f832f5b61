/*
 * Builds a snow giant as one string of drawing parts, with a look number of its own for each part
 * of the body. The torso, limbs and head hand their number to `pick` twice: with step 1 for the
 * shape, and with step 5 for the coat and details. With five shapes and three coats, the numbers 1
 * to 15 give each pair exactly once. Later strings cover earlier ones, so the scarf follows the
 * head and the hat comes last.
 */
import { flat, INK, line, mirror, piece, round, states } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

const MIDDLE = 75;
const COATS: MaterialName[] = ["snow", "ice", "snow"];

/** The same choice for the same number, another one for the next. */
const pick = <Of>(of: readonly Of[], piece: number, step: number): Of =>
  of[Math.floor((piece - 1) / step) % of.length] as Of;

const TORSOS = [
  "M75 84q44 0 46 40t-46 42-46-42 46-40z",
  "M36 88h78l10 30-14 46H40l-14-46z",
  "M75 82l44 18 6 42-30 24H55l-30-24 6-42z",
  "M40 90q35-14 70 0 22 34 4 72-39 12-78 0-18-38 4-72z",
  "M32 92h86v34l-12 40H44l-12-40z",
];
const MARKS = [
  flat(round(75, 108, 4) + round(75, 126, 4) + round(75, 144, 4), INK),
  line("M58 104l-8 14 12 12M88 120l10 12-8 14", "#4f74ab", 3),
  piece("M75 108l14 14-14 16-14-16z", "ice", { line: 1.6 }),
];

const LEGS = [
  "M40 200q-8-44 12-46h14l4 46z",
  "M38 200l2-44h28v44z",
  "M34 200q0-14 12-16l-2-30h22l2 46z",
  "M42 200l-4-24 10-22h18l2 46z",
  "M36 200q-4-20 8-26t0-20h22v46z",
];

/**
 * Looks 1 to 5 have bare legs, 6 to 10 a cloth band, 11 to 15 an iron one. The empty string holds
 * the first place; without it the other two would move to lower numbers.
 */
const BANDS = [
  "",
  piece("M36 176h34v8H36z", "cloth", { line: 1.5 }),
  piece("M34 192h36v8H34z", "iron", { line: 1.5 }),
];

const ARMS = [
  "M30 96q-26 4-28 34t10 44q14 4 18-8-6-22 8-44z",
  "M32 94L6 112l-4 40 8 24 18-2 2-30 10-24z",
  "M34 96q-18-10-28 14t4 44l-6 16 18 6 12-18-4-30z",
  "M30 98q-22 0-24 26l6 16-10 30 16 6 16-34-4-20z",
  "M34 92L8 100l-6 30 12 10-8 34 18 2 8-38 6-18z",
];
const CLAWS = [
  "",
  piece("M6 96l4-24 10 14 8-16 8 22z", "ice", { line: 1.6 }),
  piece("M2 174l4 18 6-10 6 12 4-14 8 6-2-14z", "ice", { line: 1.6 }),
];

const HEADS = [
  "M75 22q34 0 34 32T75 86 41 54 75 22z",
  "M46 26h58l8 30-10 30H48L38 56z",
  "M75 18l32 20 2 30-20 20H61L41 68l2-30z",
  "M48 30q27-16 54 0 16 28 0 52-27 10-54 0-16-24 0-52z",
  "M44 34l31-14 31 14-2 44-29 10-29-10z",
];
const EYES = [
  flat(round(62, 50, 5, 6) + round(88, 50, 5, 6), INK),
  flat("M54 48h14v6H54zM82 48h14v6H82z", "#2f7fe0"),
  flat(round(62, 50, 6) + round(88, 50, 6), "#2f7fe0") + line("M52 38l16 8M98 38l-16 8", INK, 3.4),
];
const NOSES = [
  piece("M73 58l30 6-28 7z", "ember", { line: 1.5 }),
  piece(round(75, 62, 6, 5), "cloth", { line: 1.5 }),
];

/**
 * `winter_hunt_golem_wear.ts` repeats these paths for its `hat`, and those of the scarf too, so a
 * change here has to be made there as well if they are to stay alike.
 */
const HAT =
  piece("M48 26V2q27-8 54 0v24z", "night", {
    line: 2,
    inside: flat("M44 14h62v9H44z", "#d5493f"),
  }) +
  piece("M32 26q43-10 86 0 2 8-4 9-39-8-78 0-6-1-4-9z", "night", { line: 2 }) +
  piece("M92 18l4 8 8 1-6 6 2 8-8-4-7 4 1-8-6-6 8-1z", "gold", { line: 1.4 });
const SCARF =
  piece("M40 80q35 18 70 0l4 14q-38 20-78 0z", "cloth", {
    line: 2,
    inside: line("M52 86l-2 12M70 90v12M90 89l2 12", "#fff6e2", 3),
  }) +
  piece("M88 94l18-4 8 44-16 5z", "cloth", {
    line: 2,
    inside: line("M90 108l18-4M93 122l18-4", "#fff6e2", 3),
  });

const torso = (number: number): string =>
  piece(pick(TORSOS, number, 1), pick(COATS, number, 5), { line: 2 }) + pick(MARKS, number, 5);

/**
 * Nose and mouth don't go through `pick`: odd numbers get the round nose, even ones the pointed
 * one, and above 10 the smile turns into a frown.
 */
const head = (number: number): string =>
  [
    piece(pick(HEADS, number, 1), pick(COATS, number, 5), { line: 2 }),
    pick(EYES, number, 5),
    NOSES[number % 2],
    line(number > 10 ? "M62 76q13-8 26 0" : "M62 74q13 8 26 0", INK, 2.6),
  ].join("");

/** Both arms, or both legs, with what is on them. */
const limbs = (shapes: readonly string[], more: readonly string[], number: number): string => {
  // The shapes lie left of `MIDDLE`. Band or claws join the limb before it is mirrored, so both
  // sides carry them.
  const one =
    piece(pick(shapes, number, 1), pick(COATS, number, 5), { line: 2 }) + pick(more, number, 5);
  return one + mirror(one, MIDDLE);
};

/**
 * Look 8 takes shape 7 % 5 = 2 and coat floor(7 / 5) = 1; look 15 takes shape 4 and coat 2.
 * Numbers have to start at 1, because 0 would lead to index -1, where no shape is.
 */
const LOOKS = [1, 8, 15] as const;
const WORN = [false, true] as const;

/** The snow giant, 150 × 204. `legs`, `torso`, `arms`, `head`: the numbers of their looks, up to 15. */
export default states(
  { legs: LOOKS, torso: LOOKS, arms: LOOKS, head: LOOKS, scarf: WORN, hat: WORN },
  golem =>
    [
      torso(golem.torso),
      limbs(LEGS, BANDS, golem.legs),
      limbs(ARMS, CLAWS, golem.arms),
      head(golem.head),
      golem.scarf ? SCARF : "",
      golem.hat ? HAT : "",
    ].join(""),
  [150, 204],
);
