/*
 * Draws the cheesemonger when the module loads and sets out her goods. WHITE is a whole fill
 * attribute and not a colour, so a path that has it takes no other fill. The stripes of her hat
 * come after its white shape and before the red band, which would otherwise lie under their ends.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { CHEEKS, drawKeeper, EYES, line, nose, thin, WHITE } from "#views/shopfronts/keeper";
import butter from "~icons/cheese/butter";
import brie from "~icons/cheeses/brie";
import cheddar from "~icons/cheeses/cheddar";
import mild from "~icons/cheeses/gouda";
import stilton from "~icons/cheeses/moon";
import honey from "~icons/ember/honey-jar";

/** The cheesemonger: round, rosy, and her own best customer. */
const keeper = drawKeeper("cheesemonger", {
  hair: ["#ffdf8a", "#d08c2c"],
  coat: ["#8fbfe0", "#3f76a3"],
  behind: `<path fill="url(#hair)" d="M120 210c-50 20-74 76-62 128 6 30-14 44-6 74 20 10 54 4 66-20 10-22-6-40 4-66zM392 210c50 20 74 76 62 128-6 30 14 44 6 74-20 10-54 4-66-20-10-22 6-40-4-66z"/>`,
  dress: `<path ${WHITE} d="M170 530l14-112c44 22 100 22 144 0l14 112z"/><path ${WHITE} ${thin} d="M188 392c40 34 96 34 136 0l18 22c-50 42-122 42-172 0z"/>`,
  face: `${CHEEKS}${EYES}${line("M178 232q22-16 44-4M290 228q22-12 44 4", 10)}${nose()}<path fill="#8a2f26" ${thin} d="M206 346c32 12 68 12 100 0-6 34-26 46-50 46s-44-12-50-46z"/><path fill="#fff" stroke="none" d="M218 352c24 6 52 6 76 0l-6 14h-64z"/>`,
  hat: `<path fill="url(#hair)" d="M118 236c0-50 40-84 78-92 20 16 40 20 60 20s40-4 60-20c38 8 78 42 78 92-26-14-46-36-56-62-50 24-114 24-164 0-10 26-30 48-56 62z"/><path ${WHITE} d="M116 186c-50-22-52-92 8-104 10-60 94-84 132-46 38-38 122-14 132 46 60 12 58 82 8 104-90-34-190-34-280 0z"/>${line("M176 152c-8-30-2-54 14-72M256 146V82M336 152c8-30 2-54-14-72", 7)}<path fill="#d65a4a" ${thin} d="M112 190c92-38 196-38 288 0l-4 22c-90-34-190-34-280 0z"/>`,
});

/**
 * The names of the goods needn't match their icons: stilton is the moon and mild is the gouda.
 * Honey and mild stand on the counter, at 0, and the other four on the shelves, at 50.
 */
export const cheesemonger: Shopfront = {
  keeper,
  goods: [
    [cheddar, 14, 50, 5.4],
    [butter, 33, 50, 3.6],
    [stilton, 70, 50, 4.6],
    [brie, 88, 50, 4.6],
    [honey, 10, 0, 4.4],
    [mild, 86, 0, 6.4],
  ],
};
