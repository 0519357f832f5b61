/*
 * Supplies the slides about hunting in Balack's Cove as plain data. findSlideShow loads the module
 * on demand for the type balacks_cove, so the file's name is the lookup key, and the glob picks
 * out the export called slideShow. Renaming either one breaks the lookup.
 */
import { html } from "lit-html";
import type { SlideShow } from "#views/SlideShowView";

/**
 * Order matters here: the slide on ingredients says only "this special cheese", which makes sense
 * because the slide before it names Vengeful Vanilla Stilton.
 */
export const slideShow: SlideShow = {
  title: "Balack's Cove",
  slides: [
    {
      text: html`This is the cursed resting place of <b>Balack the Banished</b> and his legion of <b>lich slaves</b>.`,
      mouse: "balack_the_banished",
    },
    {
      text: html`Shadow and Arcane traps work here, but Forgotten traps like the <b>Ancient Box Trap</b> garner the best results.`,
      item: "ancient_box_trap_weapon",
    },
    {
      text: html`The evil lord's followers respond only to the smell of rare vanilla bean, so keep plenty of <b>Vanilla Stilton</b> on hand.`,
      item: "vanilla_stilton_cheese",
    },
    {
      text: html`If you're after Balack and his Elder Liches, however, you'll need something with a little more bite-- <b>Vengeful Vanilla Stilton</b>.`,
      item: "vengeful_vanilla_stilton_cheese",
      isNameless: true,
    },
    {
      text: html`Collect <b>Pinch of Annoyance, Raisins of Wrath</b>, and <b>Bottled up Rage</b> from Balack's eternal slaves to craft this special cheese.`,
      item: "bottled_up_rage_crafting_item",
    },
    {
      text: html`Keep your eye on the tides! If you catch a <b>Riptide Mouse</b> during medium or high tide, you'll be washed out to the <b>Jungle of Dread</b>!`,
      mouse: "riptide",
    },
    {
      text: "This will be a difficult fight, even for an experienced Zanderfeller, but I believe in you! Get in there and lift that curse!",
    },
  ],
};
