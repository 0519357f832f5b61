/*
 * Renders the Royal Challenges banner with the number of claimed challenges. Its title is a link
 * over the whole banner, so it needs no tap handler.
 */
import { html, type TemplateResult } from "lit-html";
import { eventBanner } from "#templates/views/camp_banners/banner";
import laurels from "~icons/gold/laurels-trophy";
import medal from "~icons/gold/star-medal";
import crown from "~icons/things/crown-gold";

export const superSeptemberBanner = (numClaimed: number): TemplateResult =>
  eventBanner({
    className: "superSeptember",
    title: html`<a class="wide" href="#/superseptember">Royal Challenges</a>`,
    scenery: [laurels, crown, medal],
    content: html`<p>Challenges claimed: <b>${numClaimed}</b></p>`,
  });
