/*
 * Renders the Jet Stream banner in two forms that share title, class and scenery. One shows the
 * state of the stream: bonus, wind sock, hunts left and progress. The other invites the player to
 * travel to the islands where the wind blows.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import type { JetStream } from "#models/events/jetStream";
import { eventBanner } from "#templates/views/camp_banners/banner";
import { drawing } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { link } from "#utils/link";
import sock from "~icons/cloth/windsock";
import cloud from "~icons/ice/fluffy-cloud";
import wind from "~icons/ice/whirlwind";
import "./jetStream.css";

/**
 * Both forms use this one title, so the help button has the same class, and hence the same tap, in
 * either.
 */
const title = html`Jet Stream Bonus
  <button type="button" class="helpButton jetStreamBannerView__moreInfo" aria-label="Jet Stream help"></button>`;

/**
 * The bonus line appears while the event is active; sock, hunts and bar are drawn either way.
 * `hunt_percent` counts up to 100: a value of 60 gives `--part: 0.6` for the stylesheet and a bar
 * at 60 of 100. `stream_level` becomes the end of a class name, so it must be a value that fits
 * there.
 */
export const jetStreamBanner = (event: JetStream): TemplateResult =>
  eventBanner({
    className: "jetStream",
    title,
    scenery: [cloud, wind],
    content: html`
      ${
        event.is_active
          ? html`
            <p class="jetStreamBannerView__title--active">
              <b>+1 Speed</b> <b>+${event.cell_drop_quantity} Cells</b>
            </p>`
          : nothing
      }
      <div class="row">
        <span class="sock wind-${event.stream_level}">${drawing(sock)}</span>
        <div class="stream" style="--part: ${event.hunt_percent / 100}">
          <b class="hunts" aria-label="Hunts remaining">${event.hunts_remaining}</b>
          ${progressBar(event.hunt_percent, 100, { steps: 3 })}
          <span>Low</span> <span>Medium</span> <span>High</span>
        </div>
      </div>`,
  });

/** `islands`: the id of the place where the wind blows. */
export const jetStreamOutOfArea = (islands: number | undefined): TemplateResult =>
  eventBanner({
    className: "jetStream",
    title,
    scenery: [cloud, wind],
    content: html`
      <p>Explore Low and High Altitude Islands faster by hunting Sky Wardens and Paragons!</p>
      <div class="row">
        <b class="text">Find bonus Storm Cells!</b>
        <a class="aquaButton blue small" href=${ifDefined(link`#/map/${islands}`)}>Travel to<br>Floating Islands</a>
      </div>`,
  });
