/*
 * Supplies the slides about the Labyrinth, which findSlideShow loads for the type labyrinth. The
 * texts are lit-html templates built once, on import, and the same results can be rendered
 * repeatedly.
 */
import { html } from "lit-html";
import type { SlideShow } from "#views/SlideShowView";

/**
 * Doors and compass come first because the clue slides build on both. The limit is inclusive: 99
 * clues are too few, 100 are enough.
 */
export const slideShow: SlideShow = {
  title: "Labyrinth",
  slides: [
    {
      text: html`Welcome to the <b>Labyrinth</b>! It is large, and it never stays the same: behind every <b>door</b> lies a hallway, and at its end there are more doors.`,
      mouse: "lost",
    },
    {
      text: html`You won't get lost. You carry a <b>magical compass</b>, and it knows what to look for.`,
      mouse: "ash_golem",
    },
    {
      text: html`The mice in here belong to five groups: <b>Technology, Scholar, Fealty, Farming</b> and <b>Treasure</b>. The color of a door tells whom you'll meet.`,
      mouse: "lost_legionnaire",
    },
    {
      text: html`Whenever you catch a mouse, the compass searches it for <b>clues</b>. They lead to one of the <b>exit chambers</b>.`,
    },
    {
      text: html`Fill the compass with at least <b>100 clues</b>, and the next hallway ends at an exit chamber. Choose its door well!`,
    },
  ],
};
