/*
 * Supplies the slides about the Duvidaz Rift, which findSlideShow loads for the type rift_duvidaz.
 * They describe a chain in which each cheese leads to the next, so they can't be reordered freely.
 */
import { html } from "lit-html";
import type { SlideShow } from "#views/SlideShowView";

/**
 * The chain runs from String Cheese to Riftiago Potions, Riftiago Cheese, Resonator Cheese and the
 * largest mouse. The crystal's slide has to stay directly before the last step, because "How to
 * get one?" refers back to it.
 */
export const slideShow: SlideShow = {
  title: "Duvidaz Rift",
  slides: [
    {
      text: html`Welcome to the <b>Duvidaz Rift</b>! It looks like home, until the houses float by. The mice here bend <b>minds</b> as easily as whiskers.`,
      mouse: "rift_dwarf",
    },
    { text: html`Many a hunter has lost his way here. Follow these directions <b>closely</b>!` },
    {
      text: html`No mouse of the rift touches ordinary cheese. The shops sell four kinds of <b>String Cheese</b>: any of them will do.`,
      item: "marble_string_cheese",
    },
    {
      text: html`While you hunt with String Cheese, you gather <b>Riftiago Potions</b>. They turn it into <b>Riftiago Cheese</b>, which is much stronger.`,
      item: "riftiago_potion",
    },
    {
      text: html`Those who come for Riftiago Cheese carry the ingredients of <b>Resonator Cheese</b>. Collect them, and start crafting!`,
      item: "duvidaz_boss_cheese",
    },
    {
      text: html`What you are after is a <b>Raw Rift Crystal</b>. Take it to the <b>Trapsmith</b>: he makes the upgrade that your trap needs.`,
      item: "raw_rift_crystal_stat_item",
    },
    {
      text: html`How to get one? Arm <b>Resonator Cheese</b> and catch the <b>largest mouse</b> around. It won't be hard to spot.`,
      mouse: "rift_field",
    },
    { text: "That's all there is to know. Welcome to the rift, and mind the gap!" },
  ],
};
