/*
 * Supplies the slides about the Windmill, which findSlideShow loads for the type windmill. Texts
 * with bold words are html templates and the rest are plain strings; a slide may use either.
 */
import { html } from "lit-html";
import type { SlideShow } from "#views/SlideShowView";

/**
 * The steps depend on each other: clearing mice speeds up the mill, speed brings more flour, flour
 * buys Grilled Cheese, and that lures the Captain Croissant Mouse. Keep this order when adding a
 * slide.
 */
export const slideShow: SlideShow = {
  title: "The Windmill",
  slides: [
    {
      text: html`The Windmill has been completely <b>overrun by mice</b>! They're all over the place, climbing all over the sails, jamming up the works, and napping in the beams.`,
      mouse: "farmhand",
    },
    {
      text: html`The extra weight has caused the Windmill to grind to a complete halt, and now <b>no flour</b> is being produced!`,
      mouse: "spud",
    },
    {
      text: "The more mice you clear out of the Windmill by hunting, the faster the Windmill will spin.",
    },
    {
      text: html`As you clear mice from the Windmill, check their pockets to collect <b>flour</b> off of the little thieves.`,
      item: "flour_stat_item",
    },
    {
      text: "The faster the Windmill spins, the more flour you'll get! Once you have enough flour collected, try trading it in for Grilled Cheese!",
      item: "grilled_cheese",
    },
    {
      text: "Arm your trap with Grilled Cheese to lure out the Captain Croissant Mouse and save the Windmill!",
      mouse: "captain_croissant",
    },
    { text: "Get that Windmill turning again, Zanderfeller! Good luck!" },
  ],
};
