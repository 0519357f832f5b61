const INK = "#2b1a10";

/** A shopkeeper's parts, each as markup in the square of the picture. */
interface Keeper {
  /** Two colours: light and dark. */
  skin?: readonly [string, string];
  hair: readonly [string, string];
  coat: readonly [string, string];
  /** A part behind the head. */
  behind?: string;
  /** A part on the coat. */
  dress: string;
  /** The face, from the brows down. */
  face: string;
  /** A part over all of them. */
  hat?: string;
}

const SKIN = ["#ffdcb4", "#d98f5e"] as const;
export const WHITE = `fill="#fffaf0"`;
export const thin = `stroke-width="8"`;
export const line = (path: string, width = 12): string =>
  `<path fill="none" stroke-width="${width}" d="${path}"/>`;
export const flat = (path: string, colour: string, opacity = 1): string =>
  `<path fill="${colour}" stroke="none" opacity="${opacity}" d="${path}"/>`;

export const EYES = `<g stroke="none"><ellipse cx="202" cy="268" rx="14" ry="18" fill="${INK}"/><ellipse cx="310" cy="268" rx="14" ry="18" fill="${INK}"/><circle cx="196" cy="260" r="6" fill="#fff"/><circle cx="304" cy="260" r="6" fill="#fff"/></g>`;
export const HAPPY_EYES = line("M180 274c10-16 34-16 44 0M288 274c10-16 34-16 44 0");
export const nose = (colour = "#ee9a72"): string =>
  `<path fill="${colour}" stroke-width="11" d="M256 268c22 0 36 14 36 33s-16 31-36 31-36-12-36-31 14-33 36-33z"/>`;
export const SMILE = line("M214 352q42 30 84 0", 10);
export const CHEEKS = flat(
  "M150 322a26 20 0 1 1 52 0a26 20 0 1 1-52 0zM310 322a26 20 0 1 1 52 0a26 20 0 1 1-52 0z",
  "#e8745a",
  0.45,
);

/**
 * Draws a shopkeeper's head and shoulders in a square of 512. `name` has to differ from all others on the
 * page.
 */
export function drawKeeper(
  name: string,
  { skin = SKIN, hair, coat, behind = "", dress, face, hat = "" }: Keeper,
): string {
  const paint = (what: string, [light, dark]: readonly [string, string]): string =>
    `<linearGradient id="${name}-${what}" x2=".5" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;
  const parts = [
    `<defs>${paint("skin", skin)}${paint("hair", hair)}${paint("coat", coat)}</defs>`,
    behind,
    `<path fill="url(#coat)" d="M40 530c2-84 56-128 142-146h148c86 18 140 62 142 146z"/>`,
    dress,
    `<path fill="url(#skin)" d="M128 258c-30-14-46 4-42 30s24 44 50 38zM384 258c30-14 46 4 42 30s-24 44-50 38z"/>`,
    `<path fill="url(#skin)" d="M126 200c8-60 60-96 130-96s122 36 130 96c10 66 6 116-18 156s-66 62-112 62-88-22-112-62-28-90-18-156z"/>`,
    face,
    hat,
  ];
  return `<svg viewBox="0 0 512 512" stroke="${INK}" stroke-width="13" stroke-linejoin="round" stroke-linecap="round">${parts
    .join("")
    .replaceAll("url(#", `url(#${name}-`)}</svg>`;
}
