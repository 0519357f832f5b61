/*
 * Renders the Spring Egg Hunt banner: a title with countdown and tips link, then a grid with this
 * location's eggs, links to the chocolate shop and the shovel's page, and a panel for each charm.
 * The countdown and the charms' buttons arrive ready-made and are just put in their places. The
 * egg panel has a function of its own, as its content depends on the detector and on the shutdown.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type CountedItem, eventBanner } from "#templates/views/camp_banners/banner";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import rabbit from "~icons/bone/rabbit";
import egg from "~icons/leaf/easter-egg";
import flowers from "~icons/petal/flowers";
import "./springEggHunt.css";

interface SpringEggHunt {
  countdown: HTMLElement;
  isShutdown: boolean;
  /** The player has the detector, without which the eggs stay hidden. */
  hasDetector: boolean;
  /** The number of this location's eggs that the player has found. */
  found: number;
  total: number;
  chocolate: CountedItem;
  shovel: CountedItem;
  /**
   * `button` is drawn by the caller, and its quantity may differ from the one shown in the panel.
   */
  charms: (CountedItem & { button: Content })[];
}

/**
 * The start of the addresses for the tips, the shop and the egg hunt; each appends its own last
 * part.
 */
const PAGE = "#/tasks/page/dovivezodad";

/**
 * The caption is `does`, where the link leads; the item's name goes to the picture alone.
 */
const link = (
  className: string,
  address: string,
  { name, thumbnail, quantity }: CountedItem,
  does: string,
) => html`
  <a class="panel ${className}" href=${address}>
    ${picture(thumbnail, name)} <b>${numberFormat(quantity)}</b> <span class="caption">${does}</span>
  </a>`;

export const springEggHuntBanner = (hunt: SpringEggHunt): TemplateResult =>
  eventBanner({
    className: "springEggHunt",
    title: html`Spring Egg Hunt ${hunt.countdown}
      <a class="helpButton" href="${PAGE}/rezuvSpringTips"
        aria-label="Spring Egg Hunt tips"></a>`,
    scenery: [rabbit, egg, flowers],
    content: html`
      <div class="eggGrid">
        ${eggsBox(hunt)}
        ${link("chocolateShopButton", `${PAGE}/chocolateShop`, hunt.chocolate, "Chocolate Shop")}
        ${link("zurEriroriButton", "#/tasks/zurerirori", hunt.shovel, "Zurerirori")}
        ${hunt.charms.map(
          ({ name, thumbnail, quantity, button }) => html`
            <div class="panel charm">
              ${picture(thumbnail, name)} <b>${numberFormat(quantity)}</b>
              <span class="caption">${markup(name)}</span> ${button}
            </div>`,
        )}
      </div>`,
  });

/**
 * The shutdown is checked first, so its reminder replaces the count whether or not the player has
 * the detector. Before that, 3 found of 5 reads "3/5", and a player without the detector gets a
 * disabled-looking panel with a "Claim" button. That button leads to the same page as the panel's
 * link.
 */
function eggsBox({ isShutdown, hasDetector, found, total }: SpringEggHunt): TemplateResult {
  const address = `${PAGE}/eggHunt`;
  if (isShutdown)
    return html`<a class="panel areaEggsContainer shutdownModeEnabled" href=${address}>
      Remember to spend all your Chocolatonium by May 2!</a>`;
  return html`
    <div class="panel areaEggsContainer ${hasDetector ? "" : "disabled"}">
      <a href=${address}>${drawing(egg)} <b>${found}/${total}</b> <span class="caption">eggs found here</span></a>
      ${
        hasDetector
          ? nothing
          : aquaButton({
              text: "Claim",
              class_name: "small gold",
              href: address,
            })
      }
    </div>`;
}
