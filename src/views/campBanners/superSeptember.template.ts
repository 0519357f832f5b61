/*
 * Builds the September banner around the number of claimed challenges. The title is a link to the
 * challenges page, so it works without a tap handler of its own.
 */
import { html, type TemplateResult } from "lit-html";
import { eventBanner } from "#templates/views/campBanners/banner";
import crown from "~icons/game-icons/crown?raw";
import laurels from "~icons/game-icons/laurels-trophy?raw";
import medal from "~icons/game-icons/star-medal?raw";

export const superSeptemberBanner = (numClaimed: number): TemplateResult =>
  eventBanner({
    className: "superSeptember",
    title: html`<a class="wide" href="#/superseptember">Royal Challenges</a>`,
    scenery: [laurels, crown, medal],
    content: html`<p>Challenges claimed: <b>${numClaimed}</b></p>`,
  });
