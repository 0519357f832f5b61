/*
 * Supplies the slides about the Seasonal Garden as constant strings, with icons that are imported
 * only on request. findSlideShow loads it for the type seasonal_garden.
 */
import type { SlideShow } from "#views/SlideShowView";

/**
 * The amplifier is introduced before the slides on its full charge and its draining.
 */
export const slideShow: SlideShow = {
  title: "Seasonal Garden",
  slides: [
    {
      text: "The season changes every so often in the garden, bringing with it new types of mice to catch!",
      // Calling this gives a promise of the icon's module, not the icon itself.
      drawing: () => import("~icons/leaf/sprout"),
    },
    {
      text: "Although Tactical traps always work well here, the mice of each season also have specific trap weaknesses you can target.",
      drawing: () => import("~icons/iron/wolf-trap"),
    },
    {
      text: 'For each successful capture, your "Tower Amplifier" will be charged!',
      drawing: () => import("~icons/gold/light-bulb"),
    },
    {
      text: "Once your amplifier is fully charged be sure to travel to Zugzwang's Tower where the next step in your quest begins...",
      // The rook stands for the tower, as it does in that place's own slides.
      drawing: () => import("~icons/iron/chess-rook"),
    },
    {
      text: "One final word of caution: if your bait fails to attract a mouse, your amplifier will be drained! Make sure to use the best bait possible!",
      drawing: () => import("~icons/cheeses/cheddar"),
    },
    { text: "Good luck, hunter and keep an eye on the season!" },
  ],
};
