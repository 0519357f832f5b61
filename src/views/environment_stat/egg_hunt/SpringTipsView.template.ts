/*
 * Lays out the tips page of the spring event: a countdown, the story of the shop, and a list of
 * closing dates. The countdown is the only part that changes.
 */
import { html, type TemplateResult } from "lit-html";
import { rezuv } from "#templates/views/MessageCharacterBoxView";
import { drawing } from "#ui/art";
import "./SpringTipsView.css";

/**
 * Takes a finished element instead of dates, so the countdown stays in the care of the view that
 * made it. The dates in the list below are fixed text and don't follow the event data that feeds
 * the countdown, so a change of schedule has to be made here by hand.
 */
export const springTips = (countdown: HTMLElement): TemplateResult => html`
  ${countdown}
  <section class="card">
    <div class="rezuv">${drawing(rezuv)}</div>
    <h2>Rezuv's Spring Egg Hunt Tips</h2>
    <h3>Lady Deraz is back!</h3>
    <p>Nobody makes chocolate like Lady Deraz, and nobody makes it of what she makes it of: Chocolatonium, the rarest of the edible metals. Her shop was to open this spring with five full shelves.</p>
    <p>Then the mice came. They need no cheese, they have eaten her lock, and they have carried her Chocolatonium to every corner of the kingdom.</p>
    <p>So hunt wherever you like: you will find some of it anywhere. Bring it back to her, and she unlocks one shelf after the other for you. Each shelf holds a reward the first time that it opens, and sells its wares for as long as the shop does. Whoever opens all five finds some very special things.</p>
    <h3 class="red">Important Safety Notice:</h3>
    <p>Chocolatonium decays within four weeks in the open air. Inside a hunter's inventory it lasts two weeks more, and then that is over, too.</p>
    <dl class="panel">
      <dt>April 25</dt>
      <dd>Mice no longer drop Chocolatonium, and eggs are no longer found.</dd>
      <dt>May 2</dt>
      <dd>Any Chocolatonium that is left decays. Spend it at the shop while you can!</dd>
    </dl>
  </section>`;
