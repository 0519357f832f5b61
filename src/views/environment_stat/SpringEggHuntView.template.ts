/*
 * Markup for the egg hunt's screen: the tab titles, which are built once when the module loads,
 * and the card that stands in place of the tabs while the player has no detector. The card's
 * button only carries the class claimButton; the view finds it by that class and makes the
 * purchase.
 */
import { html, type TemplateResult } from "lit-html";
import { rezuv } from "#templates/views/MessageCharacterBoxView";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import detector from "~icons/iron/metal-detector";
import chocolate from "~icons/wood/chocolate-bar";
import "./SpringEggHuntView.css";

/** The tabs' texts by their names. */
export const labels = {
  eggHunt: html`${drawing(detector)} The Dovivezodad`,
  chocolateShop: html`${drawing(chocolate)} Chocolate Shop`,
  rezuvSpringTips: html`<span class="rezuv">${drawing(rezuv)}</span>`,
};

/**
 * Either picture may be undefined, because the view looks both up with optional chaining.
 */
interface Claim {
  mouse: string | undefined;
  detector: string | undefined;
}

/** Tells a player without the detector how to get it. */
export const claimDetector = (pictures: Claim): TemplateResult => html`
  <section class="card claim">
    <div class="splash">${picture(pictures.mouse, "", "sky")}</div>
    <h2>Getting Started</h2>
    <p>Claim your <b>Dovivezodad</b> to get started!</p>
    <p>The Dovivezodad keeps track of all the Spring Hunt Eggs you've found, old and new, smashed or intact. It will also reveal hints regarding the location of other eggs!</p>
    <div class="gift">
      ${picture(pictures.detector, "Dovivezodad")}
      ${aquaButton({ text: "Claim", class_name: "claimButton gold small" })}
    </div>
  </section>`;
