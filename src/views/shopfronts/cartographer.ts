/*
 * Draws the cartographer once, at the load of the module, and adds the goods for her front. Her
 * hair comes in two parts: the one behind is painted before the coat and the head, which cover its
 * inner edges, and the other lies over the face with the hat. Both use the same gradient, but it
 * stretches over the box of each shape, so each runs from light to dark by itself.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { CHEEKS, drawKeeper, EYES, flat, line, nose, thin, WHITE } from "#views/shopfronts/keeper";
import scroll from "~icons/bone/tied-scroll";
import compass from "~icons/gold/compass";
import sextant from "~icons/gold/sextant";
import globe from "~icons/ice/globe";
import quill from "~icons/ice/quill-ink";
import map from "~icons/things/map-half";

/** The cartographer has been there. She has the sunburn to prove it. */
const keeper = drawKeeper("cartographer", {
  hair: ["#d9793a", "#8a3a17"],
  coat: ["#5f8fb0", "#274f70"],
  behind: `<path fill="url(#hair)" d="M124 200c-54 50-44 140-60 196 30 24 76 16 96-14zM388 200c54 50 44 140 60 196-30 24-76 16-96-14z"/>`,
  dress: `<path fill="#e9c15a" ${thin} d="M176 392l80 70 80-70 30 14-110 100-110-100z"/><path ${WHITE} ${thin} d="M204 392q52 36 104 0l-52 60z"/>`,
  face: `${CHEEKS}${EYES}${line("M176 230q22-18 46-6M290 224q24-12 46 6", 11)}${flat("M170 304h8v8h-8zM190 318h8v8h-8zM314 318h8v8h-8zM334 304h8v8h-8z", "#b5602f", 0.8)}${nose()}<path fill="#fff" ${thin} d="M212 350c30 8 60 6 88-6-6 28-24 38-44 38s-36-10-44-32z"/>`,
  hat: `<path fill="url(#hair)" d="M120 240c4-50 24-76 60-90h152c36 14 56 40 60 90-30-8-60-26-76-52-50 32-130 50-196 52z"/><path fill="#6a4326" d="M40 190c40-4 60-20 76-54 22-50 72-84 140-84s118 34 140 84c16 34 36 50 76 54-60 26-134 12-216-20-82 32-156 46-216 20z"/><path fill="#e9c15a" ${thin} d="M60 196c62 14 124-2 196-34 72 32 134 48 196 34-64 30-130 18-196-8-66 26-132 38-196 8z"/><path fill="#fffaf0" ${thin} d="M330 92c30-50 78-78 134-82-4 56-40 98-104 116-18 2-32-14-30-34z"/>${line("M348 108c30-30 56-52 90-74", 6)}`,
});

/**
 * The four rows at 50 stand on the shelves. The globe and the map at 0 stand on the counter, and
 * these two remain when the front shows a place.
 */
export const cartographer: Shopfront = {
  keeper,
  goods: [
    [scroll, 12, 50, 4.6],
    [compass, 30, 50, 4],
    [sextant, 71, 50, 4.6],
    [quill, 88, 50, 4.4],
    [globe, 11, 0, 6.2],
    [map, 86, 0, 6.2],
  ],
};
