/*
 * Turns a hunter's id into a face and that face into SVG. The id seeds dice that pick indexes into
 * the lists of parts below, so a face is only numbers, and drawing it means looking the parts up
 * and stacking them from back to front. Because an index has meaning only through its list,
 * adding, removing or moving an entry changes the faces of existing ids, and so does changing the
 * order of the throws. The parts share one square of 100 with its middle at x = 50, which lets
 * them be combined freely.
 */
import { flat, INK, inked, lights, line, lit, part, round, twice } from "#drawings/kit";

/** The colours behind a hunter, lighter round the head. */
const GROUNDS = ["9bd4ee", "f2dfae", "ffcf7d", "c9dd86", "f2bcae", "c9bdee", "b9bfcc", "8fd6c0"];
/**
 * Six digits without "#", because `lit` builds a gradient name from them and `lights` later finds
 * that name by its six characters.
 */
const SKINS = ["fbd3bb", "f0b98f", "d99a68", "b87845", "8d5633", "6a3f28"];
const HAIR = ["4a3f42", "6b4226", "a8602c", "e2812c", "f0c24f", "a9afba", "f4f1e8"];
/** Coats and hats. Only coats are brown: a hat would look like hair. */
const CLOTH = ["6ba13a", "d2504a", "3fa394", "4a86b8", "e0a93c", "8b5cb0", "7c8494", "8a5a38"];

/**
 * Carries its "#" as it goes straight into a fill; `GOLD` has none and gets it where it is used.
 */
const WHITE = "#fffaf0";
const GOLD = "efb63c";
const BLUSH = "#e8503c";

const HEADS = [
  "M50 26c18 0 25 11 25 30s-9 32-25 32-25-13-25-32 7-30 25-30z",
  "M50 22c16 0 23 10 23 27v15c0 15-9 25-23 25s-23-10-23-25V49c0-17 7-27 23-27z",
  "M50 27c19 0 26 9 26 24l1 14c1 15-11 23-27 23s-28-8-27-23l1-14c0-15 7-24 26-24z",
];

/**
 * Every part is optional. `drawHunter` leaves out `back` below a hood, and `top` and `front` below
 * any hat.
 */
interface Hair {
  /** A part behind the head, also below a hat. */
  back?: string;
  /** A part behind a bare head. */
  top?: string;
  /** A part on the forehead of a bare head. */
  front?: string;
}

const PARTED = "M50 20C29 17 21 35 23 58c8-4 22-14 27-28 5 14 19 24 27 28 2-23-6-41-27-38z";

/**
 * The empty style must stay first: index 0 means no hair. `faceOf` avoids it for a face without
 * hat and beard, and `drawHunter` draws tufts below a hat only for an index above 0.
 */
const HAIR_STYLES: Hair[] = [
  {},
  { front: "M25 53c-5-23 7-35 25-35s31 13 25 35l-8-13c-11 2-22 0-31-6-1 8-5 12-11 19z" },
  {
    back: "M26 46c-9-2-13 5-10 11-6 5-3 14 4 14 2 6 9 7 13 3h34c4 4 11 3 13-3 7 0 10-9 4-14 3-6-1-13-10-11z",
    top: "M27 62C14 66 8 54 15 47 7 38 14 26 22 27c0-11 11-16 18-11 6-8 19-7 23 1 9-4 18 3 16 12 9 1 12 12 6 18 6 8-1 18-12 15z",
    front:
      "M27 46c-3-12 4-18 10-17 3-6 12-6 15-2 5-4 13-1 14 4 7 1 9 8 7 15-4 2-7 0-9-3-5 3-9 1-11-2-4 4-10 3-12-1-4 5-10 5-14 6z",
  },
  { back: "M24 42c-7 18-1 36-12 50h76c-11-14-5-32-12-50z", front: PARTED },
  {
    top: round(50, 13, 12, 10),
    front: "M24 54c-3-23 8-34 26-34s29 11 26 34c-5-11-14-18-26-21-12 3-21 10-26 21z",
  },
  {
    back: "M27 52c-16 2-17 13-11 17-6 4-6 11-1 14-4 4-3 10 2 13h66c5-3 6-9 2-13 5-3 5-10-1-14 6-4 5-15-11-17z",
    front: PARTED,
  },
  {
    back: "M26 42c-8 8-8 24-6 36 8 4 52 4 60 0 2-12 2-28-6-36z",
    front: "M20 66c-5-32 7-48 30-48s35 16 30 48c-5 1-7-2-8-20-12 3-32 3-44 0-1 18-3 21-8 20z",
  },
];

/** Hair beside the ears, which also shows below a hat. */
const TUFTS = "M25 63c-3-8-2-14 1-20h9c0 9-3 15-10 20z";

/**
 * A dark oval with a white glint one to the left and two above its middle. The glint comes second,
 * or the oval would hide it.
 */
const eye = (x: number): string =>
  flat(INK, round(x, 57, 4, 5)) + flat("#fff", round(x - 1, 55, 2));
const EYES = eye(40) + eye(60);
const BROWS = line("M34 50q5-4 10-1M56 49q5-3 10 1");
/**
 * Only path data, so the same circles can serve twice: as a pale filling under the eyes and as the
 * rim over them.
 */
const GLASSES = round(39, 57, 9) + round(61, 57, 9);

/**
 * The first look is the common one: `faceOf` gives it several of the dice's sides, so whichever
 * entry stands first is seen most often.
 */
const LOOKS = [
  EYES + BROWS,
  EYES + line("M33 47l12 5M67 47l-12 5"),
  line("M35 59q5-7 10 0M55 59q5-7 10 0"),
  eye(40) + line("M34 50q5-4 10-1M55 58q5-5 11-1"),
  flat("#fff", GLASSES, 0.45) + EYES + BROWS + line(`${GLASSES}M48 56q2-2 4 0`, "#d08a1c", 3),
  eye(40) + line("M34 50q5-4 10-1M28 46l44 8") + part("#3b2a22", "M52 51h17q0 14-8 14t-9-14z"),
];

/**
 * Also used by some beards, since a beard is drawn instead of a mouth and has to bring its own.
 */
const SMILE = line("M42 74q8 6 16 0");
const MOUTHS = [
  SMILE,
  part("#7d2620", "M40 72h20q-1 10-10 10t-10-10z") + flat("#fff", "M43 73h14v3H43z"),
  line("M44 75h12"),
  line("M42 75q9 3 15-3"),
];

const MOUSTACHE = "M50 69c-7-3-14 1-20 8 7 5 16 4 20-1 4 5 13 6 20 1-6-7-13-11-20-8z";
const FULL =
  "M24 56c4 11 10 12 16 10 4-2 7-2 10 1 3-3 6-3 10-1 6 2 12 1 16-10 4 27-7 41-26 41S20 83 24 56z";

/** Beards. They bring the hair round the mouth along. */
const BEARDS: ((hair: string) => string)[] = [
  hair => part(hair, FULL) + SMILE,
  hair => part(hair, MOUSTACHE) + line("M45 82q5 2 10 0"),
  hair => part(hair, "M39 82q11-6 22 0c0 10-4 16-11 16s-11-6-11-16z") + part(hair, MOUSTACHE),
  hair =>
    part(hair, "M23 57c2 12 7 22 27 22s25-10 27-22c4 27-8 42-27 42S19 84 23 57z") +
    line("M43 73q7 4 14 0"),
  hair => part(hair, FULL) + SMILE + line("M44 88l6 4 6-4") + part(`#${GOLD}`, "M44 94h12v8H44z"),
];

/**
 * A hat is drawn last, over face and hair; only its `behind` part goes below them.
 */
interface Hat {
  /** Draws the hat. Its colour comes from the hunter's dice. */
  draw: (cloth: string) => string;
  /** The hat covers the ears and all hair. */
  isHood?: boolean;
  /**
   * Finished markup, not path data, drawn before coat and head so that they cover its lower end.
   */
  behind?: string;
}

/**
 * The hole for the face in a hood. It is appended to the hood's own path and runs the other way
 * round, to the left from the top while the hood runs to the right. With SVG's default fill rule
 * that opposite direction is what cuts the hole; drawn the same way round, it would be filled and
 * hide the face.
 */
const OPENING = "M50 29c-17 0-23 11-23 27 0 19 9 32 23 32s23-13 23-32c0-16-6-27-23-27z";
const DOME = "M23 43c0-21 10-32 27-32s27 11 27 32z";
const WIDE = "M3 42c13-4 28-5 47-5s34 1 47 5c-9 7-27 8-47 8S12 49 3 42z";

/**
 * `HEADSCARF` and `HOOD` below point into this list by position, so they must change along with
 * its order.
 */
const HATS: Hat[] = [
  {
    behind: part("#d6453a", "M66 30C70 11 84 1 96 2c3 13-5 26-24 32z") + line("M70 30L88 10"),
    draw: cloth =>
      part(cloth, DOME) + part(cloth, "M9 47c5-8 14-9 41-9s36-1 41-5c3 9-5 16-41 16S14 52 9 47z"),
  },
  {
    draw: cloth =>
      part(
        cloth,
        "M3 40c10 2 15-4 21-14S38 7 50 7s20 9 26 19 11 16 21 14c-6 11-20 10-47 10S9 51 3 40z",
      ) +
      line("M14 43q36 6 72 0", `#${GOLD}`) +
      flat(WHITE, "M50 18c6 0 8 4 8 8 0 3-2 4-3 5v4H45v-4c-1-1-3-2-3-5 0-4 2-8 8-8z") +
      flat(INK, round(47, 27, 2) + round(53, 27, 2)),
  },
  {
    isHood: true,
    draw: cloth =>
      part(
        cloth,
        `M50 9c24 0 35 18 35 43 0 19 1 34 7 50H8c6-16 7-31 7-50C15 27 26 9 50 9z${OPENING}`,
      ) + line("M25 31q8-14 24-15M66 84q8 5 10 16"),
  },
  {
    behind: twice(part(WHITE, "M28 42C8 43-1 24 7 4c5 11 13 17 24 18z")),
    // Takes no cloth, as the metal has a fixed colour. `faceOf` throws for a hat colour all the
    // same.
    draw: () =>
      part(lit("b4bccb"), DOME) +
      line("M50 11v28") +
      part(`#${GOLD}`, "M21 38q29-5 58 0v10q-29-5-58 0z") +
      flat(INK, round(31, 43, 2) + round(50, 41, 2) + round(69, 43, 2)),
  },
  {
    draw: cloth =>
      part(cloth, "M20 50C11 25 25 7 50 7s39 18 30 43c-9-9-19-10-30-10s-21 1-30 10z") +
      line("M19 37q30-2 53-22M41 40q26-2 39-12") +
      part("#6fd0ee", "M50 20l6 8-6 9-6-9z"),
  },
  {
    draw: () =>
      part(lit("eebb49"), "M28 41c0-20 6-29 22-29s22 9 22 29z") +
      part("#c93f36", "M28 30q22 4 44 0v10H28z") +
      part(lit("eebb49"), WIDE),
  },
  {
    isHood: true,
    // Needs no `OPENING`: the outline itself turns back up along the cheeks and over the forehead,
    // leaving the face free below.
    draw: () =>
      part(
        lit("8a5f38"),
        "M18 79C14 68 19 60 19 45 19 22 31 9 50 9s31 13 31 36c0 15 5 23 1 34-4 5-9 4-12 1 4-15 2-26-3-34-10-4-24-4-34 0-5 8-7 19-3 34-3 3-8 4-12-1z",
      ) +
      line("M20 31h60") +
      part(`#${GOLD}`, round(38, 30, 10, 9) + round(62, 30, 10, 9)) +
      part("#a9e2f2", round(38, 30, 5) + round(62, 30, 5)),
  },
  {
    isHood: true,
    draw: cloth =>
      part(
        cloth,
        `M50 3c17 8 35 24 35 50 0 17 4 33 9 49H6c5-16 9-32 9-49C15 27 33 11 50 3z${OPENING}`,
      ) + line("M28 28Q37 17 50 13"),
  },
  {
    draw: cloth =>
      part(WHITE, round(50, 9, 8)) +
      part(cloth, DOME) +
      line("M38 14q-5 12-4 24M62 14q5 12 4 24") +
      part(WHITE, "M23 36q27-5 54 0 5 6 0 13-27-5-54 0-5-7 0-13z"),
  },
  {
    draw: cloth =>
      part(cloth, "M27 42C32 26 35 9 58 2c11-1 16 7 12 14-5-4-9-3-8 2 5 8 8 15 11 24z") +
      part(`#${GOLD}`, "M29 33q21 4 41 0l3 9H27z") +
      part(cloth, WIDE),
  },
  {
    draw: cloth =>
      part(cloth, "M27 42c0-15 2-28 12-29 5 0 7 3 11 3s6-3 11-3c10 1 12 14 12 29z") +
      part("#4a3024", "M27 32q23 4 46 0v9H27z") +
      part(cloth, "M3 32c7 7 14 7 24 7h46c10 0 17 0 24-7 2 13-15 18-47 18S1 45 3 32z"),
  },
  {
    draw: cloth =>
      part(cloth, "M75 43l17-7-2 12 7 9-20-5z") +
      part(cloth, "M22 50C18 27 30 13 50 13s32 14 28 37c-17-8-39-8-56 0z") +
      flat(WHITE, round(38, 27, 3) + round(54, 22, 3) + round(66, 34, 3) + round(49, 36, 3), 0.9),
  },
];
/**
 * `faceOf` never gives this hat a beard.
 */
const HEADSCARF = 2;
/**
 * The only hat whose wearer can be masked.
 */
const HOOD = 7;

/**
 * Drawn after the coat and before the head, so the chin overlaps the collar.
 */
const COLLARS = [
  line("M50 91v12") + part(`#${GOLD}`, round(50, 92, 4)),
  part(WHITE, "M34 87l16 5 16-5 5 8-13 8-8-9-8 9-13-8z"),
  part("#d94f3d", "M27 87q23 6 46 0 5 6 0 11-23 6-46 0-5-5 0-11z"),
  part(
    WHITE,
    "M25 91c2-6 8-5 10-3 3-4 9-3 11-1 3-3 8-2 10 1 3-3 9-2 10 1 5-2 10 1 10 6s-6 8-11 6c-4 4-26 4-31 0-5 2-12-3-9-10z",
  ),
  part("#f2d9a8", "M38 87h24l-12 16z") + line("M44 92l9 4"),
  part("#4a3024", "M30 84l20 9 20-9 4 9-16 9H42l-16-9z"),
];

/**
 * The empty first entry stands for no extra; `drawHunter` filters it out.
 */
const EXTRAS = [
  "",
  flat(
    "#c4553a",
    round(32, 65, 1) +
      round(36, 68, 1) +
      round(31, 70, 1) +
      round(68, 65, 1) +
      round(64, 68, 1) +
      round(69, 70, 1),
    0.85,
  ),
  line("M65 62l5 12M64 69l7-2", "#a53a30", 2),
  part(`#${GOLD}`, round(23, 68, 3) + round(77, 68, 3)),
  line("M57 75l19 7", "#8d5a14", 5) + line("M57 75l19 7", `#${GOLD}`, 2),
];
/**
 * Left out below a hood, where the ears they hang from are not drawn.
 */
const EARRINGS = 3;

/** A hunter's face: the indexes of its parts in their lists. Without `hat` or `beard` there is none. */
export interface Face {
  ground: number;
  skin: number;
  /**
   * Colours the beard as well as the hair.
   */
  hairColour: number;
  coat: number;
  head: number;
  hair: number;
  look: number;
  mouth: number;
  beard: number | undefined;
  hat: number | undefined;
  /**
   * An index into `CLOTH`, like `coat`, but never its last entry, the brown. It is set even when
   * there is no hat.
   */
  hatColour: number;
  collar: number;
  extra: number;
  /** The lower part of the face is covered, as below some hoods. */
  isMasked: boolean;
}

/** Dice for a drawing: the same seed always throws the same numbers. */
function dice(seed: string): (sides: number) => number {
  // Folds the seed, letter by letter, into one 32-bit number; `Math.imul` keeps the products
  // within 32 bits. The returned function goes on changing this state, so a throw depends on how
  // many came before it.
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return sides => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), state | 1);
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61);
    // `>>> 0` makes the number unsigned. Without it the remainder could be negative and miss the
    // list; so it lies between 0 and `sides` - 1.
    return ((value ^ (value >>> 14)) >>> 0) % sides;
  };
}

/** The face of a hunter, which follows from their id. */
export function faceOf(id: string): Face {
  const roll = dice(id);
  // Four of ten throws give no hat. The second throw happens only for a hat, so the later throws
  // shift with the outcome.
  const hat = roll(10) < 4 ? undefined : roll(HATS.length);
  // A headscarf skips the throw altogether; otherwise six of ten give no beard.
  const beard = hat === HEADSCARF || roll(10) < 6 ? undefined : roll(BEARDS.length);
  const isBare = hat === undefined && beard === undefined;
  // The fields are thrown in the order written here, so moving one changes faces. A bare face gets
  // hair from 1 to 6, never 0. For the six looks there are nine sides: 0 to 3 all become look 0,
  // while 4 becomes 1 and 8 becomes 5. Only a `HOOD` throws for the mask, which half of them get.
  return {
    ground: roll(GROUNDS.length),
    skin: roll(SKINS.length),
    hairColour: roll(HAIR.length),
    coat: roll(CLOTH.length),
    head: roll(HEADS.length),
    hair: isBare ? 1 + roll(HAIR_STYLES.length - 1) : roll(HAIR_STYLES.length),
    look: Math.max(0, roll(LOOKS.length + 3) - 3),
    mouth: roll(MOUTHS.length),
    beard,
    hat,
    hatColour: roll(CLOTH.length - 1),
    collar: roll(COLLARS.length),
    extra: roll(EXTRAS.length),
    isMasked: hat === HOOD && roll(2) > 0,
  };
}

/**
 * A reference to a gradient, which shows only if the picture also holds the `lights` of its
 * content. `coatOf` is a plain colour and needs none.
 */
export const skinOf = (face: Face): string => lit(SKINS[face.skin] ?? "");
export const coatOf = (face: Face): string => `#${CLOTH[face.coat]}`;

/** Draws a hunter without the background, from the back to the front. */
export function drawHunter(face: Face): string {
  const skin = skinOf(face);
  const hair = lit(HAIR[face.hairColour] ?? "");
  const { back, top, front } = HAIR_STYLES[face.hair] ?? {};
  const hat = face.hat === undefined ? undefined : HATS[face.hat];
  const beard = face.beard === undefined ? undefined : BEARDS[face.beard];
  const isCovered = hat?.isHood;
  // Later entries cover earlier ones. A mask beats a beard: the plain mouth is drawn and the mask
  // laid over it, with eyes and nose on top. The faint shade on the forehead precedes the hat that
  // casts it. Conditions that fail leave `false` or `undefined`, and the filter removes them,
  // since joining would write "false" into the markup.
  return inked(
    [
      !isCovered && back && part(hair, back),
      !hat && top && part(hair, top),
      hat?.behind,
      part(coatOf(face), "M8 150v-47c2-14 14-17 28-18h28c14 1 26 4 28 18v47z"),
      COLLARS[face.collar],
      !isCovered && part(skin, round(25, 59, 7, 8) + round(75, 59, 7, 8)),
      part(skin, HEADS[face.head] ?? ""),
      flat(BLUSH, round(34, 68, 5) + round(66, 68, 5), 0.28),
      !(isCovered && face.extra === EARRINGS) && EXTRAS[face.extra],
      beard && !face.isMasked ? beard(hair) : MOUTHS[face.mouth],
      face.isMasked && part("#4d5072", "M26 64q24 10 48 0c0 16-9 26-24 26S26 80 26 64z"),
      LOOKS[face.look],
      part(skin, round(50, 64, 5)),
      hat && !isCovered && face.hair > 0 && twice(part(hair, TUFTS)),
      hat && !isCovered && flat(INK, "M27 40h46v10q-23 7-46 0z", 0.22),
      hat ? hat.draw(lit(CLOTH[face.hatColour] ?? "")) : front && part(hair, front),
    ]
      .filter(Boolean)
      .join(""),
    3.2,
  );
}

/** A hunter's portrait: a square with the background. */
export function portrait(id: string): string {
  const face = faceOf(id);
  const ground = `#${GROUNDS[face.ground]}`;
  const hunter = drawHunter(face);
  // `lights` reads the finished drawing to learn which gradients it needs, so the hunter must be
  // drawn first. The coat reaches down to 150, and the view box cuts it off at 100.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="200" height="200">${lights(hunter)}<path fill="${ground}" d="M0 0h100v100H0z"/><circle cx="42" cy="40" r="42" fill="#fff" opacity=".4"/>${hunter}</svg>`;
}
