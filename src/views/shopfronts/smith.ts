/*
 * Draws the smith when the module loads and sets out his goods. His face is built from the back to
 * the front: the beard, the mouth on it, the moustache over the upper edge of the mouth, and then
 * the nose. In another order the beard would hide the mouth. The goggles work the same way: each
 * glass is a smaller ellipse painted over a larger one with the same centre, as 148 + 44 and 166 +
 * 26 both give 192.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { drawKeeper, EYES, flat, line, nose, thin } from "#views/shopfronts/keeper";
import furnace from "~icons/ember/furnace";
import gears from "~icons/gold/gears";
import anvil from "~icons/iron/anvil";
import trap from "~icons/iron/wolf-trap";
import catapult from "~icons/wood/catapult";
import hammer from "~icons/wood/claw-hammer";

/** What the smith can't bend, he has not hit hard enough. */
const keeper = drawKeeper("smith", {
  skin: ["#e8b083", "#a9653c"],
  hair: ["#7b5138", "#33190e"],
  coat: ["#d9b79a", "#94694c"],
  dress: `<path fill="#7a4526" d="M150 530l10-100c60 18 132 18 192 0l10 100z"/>${line("M160 432l-14-44M352 432l14-44", 14)}${line("M172 450q84 22 168 0", 5)}`,
  face: `${EYES}<path fill="url(#hair)" stroke-width="10" d="M170 236c16-22 44-22 62-4l-4 16c-18-8-34-8-54 2zM342 236c-16-22-44-22-62-4l4 16c18-8 34-8 54 2z"/><path fill="url(#hair)" d="M124 276c14 32 34 44 60 42 26 0 46-12 72-12s46 12 72 12c26 2 46-10 60-42 20 70 10 136-22 178-26 34-66 54-110 58-44-4-84-24-110-58-32-42-42-108-22-178z"/>${flat("M206 352c30 16 70 16 100 0-4 22-24 34-50 34s-46-12-50-34z", "#8a2f26")}<path fill="url(#hair)" stroke-width="11" d="M256 326c-20-16-50-14-72 2-14 10-28 12-40 4 10 30 40 40 66 32 20-4 36-10 46-20 10 10 26 16 46 20 26 8 56-2 66-32-12 8-26 6-40-4-22-16-52-18-72-2z"/>${nose("#d98a62")}`,
  hat: `<path fill="#c8443a" d="M120 196c90-34 182-34 272 0l2 36c-92-32-184-32-276 0z"/><path fill="#c8443a" ${thin} d="M392 204c28-16 58-14 76 4-20 4-34 12-44 26 16 2 28 12 34 28-30 4-54-12-66-34z"/><path fill="#6d7683" d="M148 168a44 40 0 1 1 88 0a44 40 0 1 1-88 0zM276 168a44 40 0 1 1 88 0a44 40 0 1 1-88 0z"/><path fill="#bfe3f5" ${thin} d="M166 168a26 23 0 1 1 52 0a26 23 0 1 1-52 0zM294 168a26 23 0 1 1 52 0a26 23 0 1 1-52 0z"/>${line("M238 168h36", 14)}`,
});

/**
 * The furnace and the anvil, at 0, stand on the counter and stay when the front shows a place. The
 * tools at 50 need the shelves and go with them.
 */
export const smith: Shopfront = {
  keeper,
  goods: [
    [trap, 13, 50, 5],
    [hammer, 31, 50, 3.6],
    [gears, 70, 50, 4],
    [catapult, 88, 50, 4.8],
    [furnace, 10, 0, 6],
    [anvil, 86, 0, 7],
  ],
};
