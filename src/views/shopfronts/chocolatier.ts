/*
 * Draws the chocolatier when the module loads and sets out her goods. She has her own skin
 * colours, so the nose and the cheeks get colours of their own too, in place of the defaults made
 * for the lighter skin. The spot of chocolate is the last piece of the face and so lies over the
 * lips. Small discs are drawn as one arc that ends .1 beside its start, as an arc between two
 * equal points isn't drawn at all: the brooch goes from 256 to 256.1 around a radius of 16, and z
 * closes the gap.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { drawKeeper, EYES, flat, line, nose, thin } from "#views/shopfronts/keeper";
import heart from "~icons/cloth/hearts";
import sweet from "~icons/cloth/wrapped-sweet";
import pot from "~icons/gold/cooking-pot";
import egg from "~icons/petal/easter-egg";
import bar from "~icons/wood/chocolate-bar";
import rabbit from "~icons/wood/rabbit";

/** The chocolatier has never been seen without her hat, or without a little chocolate at the corner of her mouth. */
const keeper = drawKeeper("chocolatier", {
  skin: ["#c98a5c", "#8a5230"],
  hair: ["#5a3524", "#2c160c"],
  coat: ["#f7b2cc", "#c4607f"],
  behind: `<path fill="url(#hair)" d="M124 196c-54 22-72 84-52 130 12 30-10 48 0 76 26 12 62 2 72-28 8-26-6-44 2-70zM388 196c54 22 72 84 52 130-12 30 10 48 0 76-26 12-62 2-72-28-8-26 6-44-2-70z"/>${line("M92 250c10 26 10 60-2 92M420 250c-10 26-10 60 2 92", 8)}`,
  dress: `<path fill="#6b3a22" d="M196 388c34 30 86 30 120 0l40 142H156z"/>${flat("M178 430h156v10H172zM168 470h176v10H164z", "#8f5836")}<path fill="#fffaf0" ${thin} d="M188 388c38 34 98 34 136 0l20 22c-20 26-46 30-64 14l-24 14-24-14c-18 16-44 12-64-14z"/><path fill="#f0c04a" ${thin} d="M256 420a16 16 0 1 0 .1 0z"/>`,
  face: `${flat("M150 322a26 20 0 1 1 52 0a26 20 0 1 1-52 0zM310 322a26 20 0 1 1 52 0a26 20 0 1 1-52 0z", "#e0607a", 0.5)}${EYES}${line("M180 250l-16-10M184 242l-10-14M332 250l16-10M328 242l10-14", 8)}${line("M180 220q22-16 42-4M290 216q22-12 42 4", 10)}${nose("#b06a42")}<path fill="#c23a52" ${thin} d="M212 350c18-10 30-8 44-2 14-6 26-8 44 2-10 24-26 32-44 32s-34-8-44-32z"/>${flat("M304 354a9 7 0 1 0 .1 0z", "#4a2412")}`,
  hat: `<path fill="url(#hair)" d="M122 240c-4-46 22-84 64-98h140c42 14 68 52 64 98-20-10-38-30-46-54-60 26-116 26-176 0-8 24-26 44-46 54z"/><path fill="#6b3a22" d="M66 168c70-36 310-36 380 0 10 16-6 30-24 30-100-28-232-28-332 0-18 0-34-14-24-30z"/><path fill="#7d4629" d="M152 150c-6-66 40-108 104-108s110 42 104 108c-66-14-142-14-208 0z"/><path fill="#f7b2cc" ${thin} d="M150 150c66-16 146-16 212 0l-2-28c-64-14-144-14-208 0z"/><path fill="#fffaf0" ${thin} d="M338 126c10-54 44-84 96-86-4 22-14 30-26 36 12 0 18 2 22 6-24 30-56 46-92 44z"/>${line("M346 120c24-14 44-34 62-58", 6)}<path fill="#f0c04a" ${thin} d="M336 116a16 16 0 1 0 .1 0z"/>`,
});

/**
 * The rabbit and the pot, at 0, are the goods on the counter. They come after the four of the
 * shelves, as Shopfront asks.
 */
export const chocolatier: Shopfront = {
  keeper,
  goods: [
    [egg, 12, 50, 4.4],
    [sweet, 31, 50, 4],
    [heart, 70, 50, 4.2],
    [bar, 88, 50, 4.6],
    [rabbit, 11, 0, 6.2],
    [pot, 88, 0, 6.2],
  ],
};
