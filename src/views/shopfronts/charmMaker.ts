/*
 * Draws the charm maker when the module loads and sets out his goods. Within the face the order of
 * the pieces is the order of painting: the smile comes before the big moustache, which covers it
 * where they meet, and the nose comes last, on top of both. Brows and moustache take the hair
 * gradient, so a change of the hair colours changes them too.
 */
import type { Shopfront } from "#templates/views/shopfronts/shopfront";
import { CHEEKS, drawKeeper, flat, HAPPY_EYES, nose, SMILE, thin } from "#views/shopfronts/keeper";
import candles from "~icons/bone/candles";
import pendant from "~icons/charms/super_power";
import books from "~icons/cloth/book-pile";
import necklace from "~icons/gold/gem-necklace";
import potion from "~icons/leaf/round-potion";
import ball from "~icons/petal/crystal-ball";

/** The charm maker built traps for sixty years and then found out what a pendant can do. */
const keeper = drawKeeper("charmMaker", {
  hair: ["#fffdf5", "#c3b395"],
  coat: ["#a684c4", "#573879"],
  dress: `<path fill="#e9c15a" ${thin} d="M206 400l50 62 50-62 26 10-62 92h-28l-62-92z"/><path fill="#7ec3ea" ${thin} d="M256 440l24 26-24 34-24-34z"/>`,
  face: `${CHEEKS}${HAPPY_EYES}<path fill="url(#hair)" stroke-width="11" d="M160 236c14-30 52-34 74-12 4 12-4 20-16 18-18-6-32-4-46 6-10 2-14-4-12-12zM352 236c-14-30-52-34-74-12-4 12 4 20 16 18 18-6 32-4 46 6 10 2 14-4 12-12z"/>${SMILE}<path fill="url(#hair)" d="M256 330c-26-20-68-20-98 0-30 22-72 26-98-2-8-10-2-26 12-24-14-40-62-26-54 18 8 54 74 80 134 62 44-12 80-22 104-30 24 8 60 18 104 30 60 18 126-8 134-62 8-44-40-58-54-18 14-2 20 14 12 24-26 28-68 24-98 2-30-20-72-20-98 0z"/>${nose()}`,
  hat: `<path fill="url(#coat)" d="M130 188c0-70 36-122 92-146 40-18 92-16 132 14-20 0-34 8-40 24 46 22 70 62 68 108z"/><path fill="#e9c15a" d="M104 192c100-36 204-36 304 0l6 34c-104-34-212-34-316 0z"/>${flat("M206 110l8 17 18 3-13 13 3 18-16-9-16 9 3-18-13-13 18-3zM300 122l6 12 13 2-9 10 2 13-12-6-12 6 2-13-9-10 13-2z", "#f7dd8b")}`,
});

/**
 * The ball and the necklace have a bottom of 0 and so belong to the counter. Any other value, even
 * a small one, would drop them from a front with a place.
 */
export const charmMaker: Shopfront = {
  keeper,
  goods: [
    [pendant, 12, 50, 4.6],
    [candles, 30, 50, 4],
    [potion, 70, 50, 4.2],
    [books, 88, 50, 4.8],
    [ball, 11, 0, 5.6],
    [necklace, 87, 0, 5.6],
  ],
};
