/*
 * Draws the treasurer when the module loads and sets out his goods. The hair gradient paints the
 * curls behind the head, the moustache and the wig on top, so one pair of colours keeps them
 * alike. The eyeglass is an outline without fill, since it comes after the eyes and would hide one
 * of them. It starts at 266 with a radius of 44, so its centre is at 310, that of the eye in EYES.
 * If that eye moves, the glass has to move too.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { CHEEKS, drawKeeper, EYES, flat, line, nose, thin } from "#views/shopfronts/keeper";
import wedge from "~icons/cheeses/super_brie";
import crown from "~icons/gold/jewel-crown";
import goblet from "~icons/gold/jeweled-chalice";
import necklace from "~icons/ice/gem-necklace";
import chest from "~icons/things/chest-open";
import coins from "~icons/things/coin-stacks";

/** The treasurer counts the King's money twice, once for the King and once for the pleasure. */
const keeper = drawKeeper("treasurer", {
  hair: ["#f3ead7", "#b9a88a"],
  coat: ["#8f2f4a", "#4a1226"],
  behind: `<path fill="url(#hair)" d="M122 214c-44 22-56 74-34 104-30 26-18 74 18 82 26 6 50-8 56-30V214zM390 214c44 22 56 74 34 104 30 26 18 74-18 82-26 6-50-8-56-30V214z"/>${line("M88 318c18 10 38 10 54 0M424 318c-18 10-38 10-54 0", 8)}`,
  dress: `<path fill="#fffaf0" ${thin} d="M204 392c-22 20-24 44-10 66 24 4 44-2 62-18 18 16 38 22 62 18 14-22 12-46-10-66-34 22-70 22-104 0z"/><path fill="#fffaf0" ${thin} d="M232 436l24 84 24-84z"/>${flat("M96 420l30-14 18 124h-50zM416 420l-30-14-18 124h50z", "#e9b44a")}`,
  face: `${CHEEKS}${EYES}${line("M174 226q26-20 48-2M290 224q22-18 48 2", 11)}${nose()}<path fill="none" stroke="#f0c04a" stroke-width="12" d="M266 268a44 44 0 1 1 88 0a44 44 0 1 1-88 0z"/>${line("M352 284c14 34 12 70 4 110", 5)}<path fill="url(#hair)" stroke-width="9" d="M256 338c-14-12-36-10-52 0-14 8-26 4-30-8-10 24 14 38 38 32 18-4 32-10 44-16 12 6 26 12 44 16 24 6 48-8 38-32-4 12-16 16-30 8-16-10-38-12-52 0z"/>`,
  hat: `<path fill="url(#hair)" d="M118 246c-24-30-16-78 14-94 0-46 48-76 88-62 24-18 60-18 80 4 42-8 80 22 80 60 30 18 36 62 14 92-12-28-26-48-44-58-62 22-126 22-188 0-18 10-32 30-44 58z"/>${line("M148 156c16 6 26 20 26 34M222 96c-8 14-8 30 2 44M300 98c8 14 6 30-4 42M372 160c-16 4-26 16-28 30", 7)}`,
});

/**
 * The wedge and the chest use the same icons as the carter's cheese and chest. The chest and the
 * coins, at 0, are the goods for the counter.
 */
export const treasurer: Shopfront = {
  keeper,
  goods: [
    [goblet, 11, 50, 4.6],
    [crown, 29, 50, 4.6],
    [necklace, 71, 50, 4.6],
    [wedge, 88, 50, 4.6],
    [chest, 11, 0, 6.8],
    [coins, 87, 0, 6.4],
  ],
};
