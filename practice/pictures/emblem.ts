import { findOutline, getOutline } from "../../tools/drawings/thing.ts";

const INK = "#2b1b10";

/** Those of the sigil, the pattern and the ground alike, by their number. */
const COLOURS = [
  ...["#f7f1e3", "#c9d2da", "#7d8a96", "#2f3640", "#b23a2e", "#e0633f", "#e9962f", "#f2c53d"],
  ...["#f7e08a", "#8fae3c", "#4f8a3a", "#2f6b4f", "#3fa79a", "#7cc8e8", "#3d7fb8", "#2c4f8f"],
  ...["#5b4a9e", "#8a5fb5", "#c78bd0", "#d7688f", "#8f3556", "#a86b36", "#6a3f22", "#d9a441"],
];
const colour = (number: string): string => COLOURS[Number(number) % COLOURS.length] ?? INK;

const SHIELD = "M50 5c12 8 27 11 41 10v34c0 25-18 39-41 46C27 88 9 74 9 49V15c14 1 29-2 41-10z";
const INSIDE = "M50 14c10 6 22 8 33 8v27c0 20-14 31-33 37-19-6-33-17-33-37V22c11 0 23-2 33-8z";

const PATTERNS: Record<string, string> = {
  half: "M50 0h50v100H50z",
  quarters: "M0 0h50v48H0zM50 48h50v52H50z",
  stripes: "M22 0h12v100H22zM44 0h12v100H44zM66 0h12v100H66z",
  bend: "M0 18 18 0l82 82-18 18z",
  chevron: "M0 74 50 34l50 40v22L50 58 0 96z",
  wave: "M0 44q12-12 25 0t25 0 25 0 25 0v56H0z",
  rays: "M50 50 30-10h40zM50 50l60-20v40zM50 50l20 60H30zM50 50-10 70V30z",
  bars: "M0 26h100v14H0zM0 56h100v14H0z",
};

const svg = (content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="300" height="300">${content}</svg>`;

export const emblemGround = (number: string): string =>
  svg(`<path fill="#dfe4e8" stroke="${INK}" stroke-width="3.6" stroke-linejoin="round" d="${SHIELD}"/>
    <path fill="${colour(number)}" stroke="${INK}" stroke-width="2" stroke-linejoin="round" d="${INSIDE}"/>`);

/** Cut to the inside of the shield. */
const pattern = (type: string, number: string): string =>
  svg(`<clipPath id="inside"><path d="${INSIDE}"/></clipPath>
    <g clip-path="url(#inside)">
      <path fill="${colour(number)}" stroke="${INK}" stroke-opacity=".5" stroke-width="1.2" d="${PATTERNS[type] ?? PATTERNS.half}"/>
    </g>
    <path fill="none" stroke="${INK}" stroke-width="2" d="${INSIDE}"/>`);

/** One colour, with ink round it. */
function sigil(type: string, number: string): string {
  const { path } = findOutline(type) ?? getOutline("shield");
  return svg(
    `<path transform="translate(24 21) scale(.1016)" fill="${colour(number)}" stroke="${INK}" stroke-width="52" stroke-linejoin="round" paint-order="stroke" d="${path}"/>`,
  );
}

/** Of the three pictures that make a team's emblem, the one that is named. */
export const emblemLayer = (layer: string, type: string, number: string): string =>
  layer === "sigil" ? sigil(type, number) : pattern(type, number);
