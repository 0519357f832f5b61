/*
 * Renders one banner for two winter events. The calendar decides the title, and the showdown
 * decides the content, so each half has its own fallback when its event is missing.
 */
import { html, type TemplateResult } from "lit-html";
import { type CountedItem, counter, eventBanner } from "#templates/views/camp_banners/banner";
import { aquaButton } from "#ui/aqua_button";
import snowman from "~icons/bone/snowman";
import pines from "~icons/ice/pine-tree";
import flake from "~icons/ice/snowflake-2";

interface WinterHunt {
  /**
   * Both `null` and `undefined` mean that there is no calendar to show; the same goes for
   * `showdown`.
   */
  calendar?: { hasClaimed: boolean } | null;
  showdown?: { snowballs: CountedItem; dust: CountedItem } | null;
}

export const winterHuntBanner = ({ calendar, showdown }: WinterHunt): TemplateResult =>
  eventBanner({
    className: "winterHunt",
    title: calendar
      ? html`Advent Calendar ${claimButton(calendar.hasClaimed)}`
      : "Dezerevu Rizazede",
    scenery: [snowman, flake, pines],
    content: showdown
      ? html`
        <div class="row">
          ${counter("throwableSnowballsContainer", showdown.snowballs)}
          ${counter("showdownDustContainer", showdown.dust)}
        </div>
        ${aquaButton({ text: "Play Dezerevu Rizazede", class_name: "snowballShowdownPlayButton blue small fluid" })}`
      : html`<p>Dezerevu Rizazede Coming Soon</p>`,
  });

/**
 * A claimed calendar changes the label and the colour but keeps `adventCalendarClaimButton`, so a
 * tap still opens the calendar.
 */
const claimButton = (hasClaimed: boolean): TemplateResult =>
  aquaButton({
    text: hasClaimed ? "Claimed" : "Claim!",
    class_name: `adventCalendarClaimButton small ${hasClaimed ? "cannotClaim brown" : "canClaim gold"}`,
  });
