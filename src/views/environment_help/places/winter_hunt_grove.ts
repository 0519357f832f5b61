/*
 * Supplies the slides about Snow Golems for the winter places. The module for winter_hunt_fortress
 * re-exports this very object, so findSlideShow returns the same slides for the fortress and the
 * grove, and an edit here changes both.
 */
import { html } from "lit-html";
import type { SlideShow } from "#views/SlideShowView";

/**
 * The first two slides apply to all the winter places and have no title of their own; the later
 * ones name the place they describe. The two Ice Fortress slides belong together, since "the
 * shield" in the second is the Ice Shield of the first.
 */
export const slideShow: SlideShow = {
  title: "Snow Golems",
  slides: [
    {
      text: html`Hunt with <b>standard bait</b> in the three winter places to collect Pecan Pecorino. With <b>Pecan Pecorino</b> or Glazed Pecan Pecorino you'll find golem parts!`,
      item: "pecan_pecorino_cheese",
    },
    {
      text: html`<b>One head, one torso and four limbs</b> make a Snow Golem. Send him anywhere you can go yourself, and he comes back with loot.`,
      item: "golem_part_head_stat_item",
    },
    {
      title: "Cinnamon Hill",
      text: html`On <b>Cinnamon Hill</b>, the pecorinos also bring you Compressed Cinnamon. Take it to the Golem Workshop: its forges burn it.`,
      item: "compressed_cinnamon_coal_stat_item",
    },
    {
      title: "Golem Workshop",
      text: html`In the <b>Golem Workshop</b>, each forge that is on uses one cinnamon per hunt and gets on with its part. When the part is finished, it's yours.`,
      item: "golem_part_torso_stat_item",
    },
    {
      title: "Ice Fortress",
      text: html`At the <b>Ice Fortress</b>, each cannon that is on fires one hailstone per hunt. The Ice Shield loses a point, and the mice drop what the cannon is loaded with.`,
      item: "hailstone_stat_item",
    },
    {
      title: "Ice Fortress",
      text: html`Once the shield is gone, the <b>Frost King</b> comes out until you catch him. He leaves a Magical Holiday Scarf, and a shield as good as new.`,
      mouse: "winter_boss_2022",
    },
  ],
};
