/*
 * Draws the storekeeper when the module loads and sets out his goods. The knot of hair and the
 * pencil are in the part behind, so the head covers their lower ends. The glasses come after the
 * eyes, and their white is mostly see-through, at .22, so the eyes still show. The hat part holds
 * no hat, just the hair that has to lie over the forehead.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { drawKeeper, EYES, line, nose, SMILE, thin, WHITE } from "#views/shopfronts/keeper";
import sack from "~icons/bone/swap-bag";
import lantern from "~icons/gold/old-lantern";
import teapot from "~icons/ice/teapot";
import jar from "~icons/leaf/mason-jar";
import barrel from "~icons/wood/barrel";
import rope from "~icons/wood/rope-coil";

/** Whatever it is, the storekeeper has it at the back. */
const keeper = drawKeeper("storekeeper", {
  skin: ["#d9a273", "#935b36"],
  hair: ["#b9b4b0", "#6f6864"],
  coat: ["#a9c96a", "#4f7a2e"],
  behind: `<path fill="url(#hair)" d="M184 92c-10-44 32-66 72-66s82 22 72 66c-8 34-36 52-72 52s-64-18-72-52z"/><path fill="#f0c04a" ${thin} d="M312 52l66-36 12 20-66 36z"/><path fill="#fffaf0" ${thin} d="M378 16l26-8-14 28z"/>`,
  dress: `<path ${WHITE} ${thin} d="M196 392l60 50 60-50 28 22-66 62-22-22-22 22-66-62z"/><path fill="#c8443a" ${thin} d="M242 444h28l-4 26h-20z"/>`,
  face: `${EYES}${line("M178 226q22-14 44-4M290 222q22-10 44 4", 11)}${SMILE}<path fill="#fff" fill-opacity=".22" stroke="#f0c04a" stroke-width="10" d="M156 268a42 38 0 1 1 84 0a42 38 0 1 1-84 0zM272 268a42 38 0 1 1 84 0a42 38 0 1 1-84 0z"/><path fill="none" stroke="#f0c04a" stroke-width="9" d="M240 258q16-9 32 0M156 260l-34-8M356 260l34-8"/>${nose("#c47c52")}`,
  hat: `<path fill="url(#hair)" d="M116 248c-14-96 50-164 140-164s154 68 140 164c-18-50-60-86-140-116-80 30-122 66-140 116z"/>${line("M256 132c-20-14-34-22-52-26M256 132c20-14 34-22 52-26", 6)}`,
});

/**
 * The barrel and the sack are on the counter, at 0, and the rest on the shelves, at 50.
 */
export const storekeeper: Shopfront = {
  keeper,
  goods: [
    [jar, 11, 50, 4],
    [lantern, 28, 50, 4.6],
    [teapot, 71, 50, 4.4],
    [rope, 88, 50, 4.4],
    [barrel, 11, 0, 6.2],
    [sack, 87, 0, 6],
  ],
};
