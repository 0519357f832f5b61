/*
 * Supplies the slides about the Whisker Woods Rift, which findSlideShow loads for the type
 * rift_whisker_woods. Two texts contain a mouse's name from the object factory, so they are
 * getters that look it up when read; the others are fixed on import.
 */
import { html } from "lit-html";
import { globals } from "#globals";
import { BLACK_WIDOW } from "#models/places/whiskerWoods";
import { type Content, markup } from "#utils/markup";
import type { SlideShow } from "#views/SlideShowView";

/**
 * If the factory finds no mouse, the chain stops before get and markup receives undefined.
 */
const blackWidow = (): Content =>
  markup(globals.objectFactory.getMouseByType(BLACK_WIDOW)?.get("name"));

/**
 * Copying a slide with spread would read its getter once and freeze the name in the copy.
 */
export const slideShow: SlideShow = {
  title: "Whisker Woods Rift",
  slides: [
    {
      text: html`<b>Three groups</b> of mice share this wood, and they have never agreed on anything. They quarrel day and night.`,
      mouse: "rift_tiger",
    },
    {
      // As a plain property this would query globals while the module loads.
      get text() {
        return html`The <b>${blackWidow()}</b> lives here, too. Hunters who can bear the noise may catch her!`;
      },
      mouse: BLACK_WIDOW,
    },
    {
      text: html`Each mouse that you catch makes its group <b>angrier</b>. Watch the rage meters climb!`,
      mouse: "rift_sylvan",
    },
    {
      text: html`As the <b>rage</b> of a group rises, its mice stay at home and send <b>larger</b> ones instead.`,
      mouse: "rift_treant",
    },
    {
      text: html`Push a group to its limit, and its <b>biggest challenger</b> comes out to settle things with you.`,
      mouse: "rift_cyclops",
    },
    {
      text: html`Once the challenger is beaten, that part of the wood calms down, and its rage is <b>reset</b>.`,
      mouse: "rift_fairy",
    },
    {
      // Looks the name up again on its own, independent of the earlier slide.
      get text() {
        return html`The challengers leave <b>ingredients</b> behind. With enough of them you craft what lures out the <b>${blackWidow()}</b>.`;
      },
      item: "tasty_spider_mould_crafting_item",
      isNameless: true,
    },
    {
      text: html`A tip: look into your <b>recipe book</b>. Some of its formulas are a great help here.`,
      item: "calming_trinket",
      isNameless: true,
    },
    { text: "Now go and make somebody angry. You can do it, hunter!" },
  ],
};
