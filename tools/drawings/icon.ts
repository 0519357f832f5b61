import { drawMouse } from "#drawings/mouse";
import { picture } from "#drawings/thing";

/** The game's own sign: a mouse looks over a hill. Whatever shape a phone cuts out, its face stays whole. */
export const icon = (): string =>
  picture(
    [
      `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#3f86b8"/><stop offset=".75" stop-color="#fbe3a4"/></linearGradient>`,
      `<path fill="url(#sky)" d="M0 0h512v512H0z"/><circle cx="256" cy="214" r="190" fill="#fff1c4" opacity=".55"/>`,
      `<path fill="#8fb06a" d="M0 330q140-70 280-20t232-30v232H0z"/>`,
      `<g transform="translate(26 96) scale(.9)">${drawMouse("iron")}</g>`,
      `<path fill="#4f7f2c" stroke="#2b1a10" stroke-width="14" d="M-20 404q150-40 290-20t262-34v190H-20z"/>`,
    ].join(""),
    "0 0 512 512",
  );
