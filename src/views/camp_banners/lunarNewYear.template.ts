/*
 * Renders the Lunar New Year banner: a title with the year's picture and a note when a reward
 * waits, then a button for each cheese and each candle. A control's `state` sets the button's
 * class, its pressed mark and its caption.
 */
import { html, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import { type CountedItem, eventBanner, wideButton } from "#templates/views/camp_banners/banner";
import { picture } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import lantern from "~icons/cloth/asian-lantern";
import firework from "~icons/cloth/firework-rocket";
import "./lunarNewYear.css";

/**
 * `state` is written into the button's class list, and the tap on a cheese reads "off" and "armed"
 * back from there. Change these words in both places.
 */
interface Control extends CountedItem {
  /**
   * Ends up in `data-id`, from which a tap learns what to act on; when it is `undefined`, the
   * attribute is left out.
   */
  id: number | undefined;
  /** "armed" or "lit", "off", or nothing when it can't be used. */
  state: string;
}

interface LunarNewYear {
  /** A reward waits for the player. */
  canClaim: boolean;
  picture: string | undefined;
  cheeses: Control[];
  candles: Control[];
}

/**
 * "off" has no entry, so the caption falls back to the action: "Arm" for a cheese, "Light" for a
 * candle.
 */
const STATES: Record<string, string | undefined> = { armed: "Armed", lit: "Lit", "": "None" };

/** A cheese or a candle. `does`: what a tap does as long as it is off. */
const control = (
  className: string,
  { id, name, thumbnail, quantity, state }: Control,
  does: string,
): TemplateResult => html`
  <button type="button" class="control ${className} ${state}" data-id=${ifDefined(id)}
    aria-pressed=${state === "armed" || state === "lit"}>
    ${picture(thumbnail, name)} <b>${numberFormat(quantity)}</b>
    <span class="name">${markup(name)}</span> <span class="state">${STATES[state] ?? does}</span>
  </button>`;

export const lunarNewYearBanner = (event: LunarNewYear): TemplateResult =>
  eventBanner({
    className: `lunarNewYear ${event.canClaim ? "canClaim" : ""}`,
    title: html`
      ${picture(event.picture, "", "gold")}
      ${wideButton("lunarNewYearBannerContainer", "Lunar New Year")}
      ${event.canClaim ? html`<span class="state good">Reward ready</span>` : ""}`,
    scenery: [lantern, firework, lantern],
    content: html`
      <div class="controls">
        ${event.cheeses.map(cheese => control("lnyArm", cheese, "Arm"))}
        ${event.candles.map(candle => control("lnyLit", candle, "Light"))}
      </div>`,
  });
