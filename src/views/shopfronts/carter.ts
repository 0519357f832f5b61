/*
 * Draws the carter once, as a string, when the module is first loaded, and puts him together with
 * his goods. The markup fills with bare names such as url(#hair), which drawKeeper turns into
 * url(#carter-hair) to match the gradient it defines. No skin is given, so the default colours
 * apply. His hair belongs to the hat part, which is joined last and so lies over the head.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { drawKeeper, flat, line, nose, SMILE, thin, WHITE } from "#views/shopfronts/keeper";
import cheese from "~icons/cheeses/super_brie";
import shield from "~icons/iron/checked-shield";
import flask from "~icons/petal/round-bottom-flask";
import chest from "~icons/things/chest-open";
import parcel from "~icons/things/gift";
import goblet from "~icons/things/trophy";

/** The carter, in the King's livery. He has never dropped anything, and never carried much. */
const keeper = drawKeeper("carter", {
  hair: ["#6b4a3a", "#2c1710"],
  coat: ["#d1584c", "#7f1f1c"],
  dress: `<path ${WHITE} ${thin} d="M200 392q56 30 112 0l14 30-42 34-28-20-28 20-42-34z"/><path fill="none" stroke="#f0c04a" stroke-width="12" d="M256 452v70M108 426q14 40 10 90M404 426q-14 40-10 90"/>${flat("M232 480h10v10h-10zM270 480h10v10h-10z", "#f0c04a")}`,
  face: `${line("M178 270q24 16 46 0M288 270q24 16 46 0")}${line("M174 232q24-22 50-10M288 222q26-12 50 10", 11)}${SMILE}<path fill="url(#hair)" stroke-width="9" d="M256 332c-16-12-44-8-60 6-12 10-30 8-34-8-10 26 20 42 46 34 22-6 38-12 48-20 10 8 26 14 48 20 26 8 56-8 46-34-4 16-22 18-34 8-16-14-44-18-60-6z"/>${nose()}`,
  hat: `<path fill="url(#hair)" d="M122 250c-4-30 0-54 8-70h252c8 16 12 40 8 70-16-14-26-30-30-50H152c-4 20-14 36-30 50z"/><path fill="url(#coat)" d="M120 184c-30-70 20-134 136-134s166 64 136 134z"/><path fill="#f0c04a" d="M114 176c92-26 192-26 284 0l2 32c-94-24-194-24-288 0z"/><path fill="#f0c04a" ${thin} d="M206 150l-10-58 32 22 28-36 28 36 32-22-10 58z"/>`,
});

/**
 * The third number of a row is its bottom: 50 for the shelves, 0 for the counter. A front with a
 * place keeps just the rows at exactly 0, here the chest and the cheese.
 */
export const carter: Shopfront = {
  keeper,
  goods: [
    [goblet, 12, 50, 4.4],
    [flask, 30, 50, 4],
    [shield, 70, 50, 4.4],
    [parcel, 88, 50, 4.4],
    [chest, 11, 0, 6.6],
    [cheese, 87, 0, 5.8],
  ],
};
