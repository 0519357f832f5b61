import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { FOUR_DAYS } from "#ui/shieldStatus";
import shield from "~icons/gold/checked-shield";
import clover from "~icons/leaf/clover";
import "./GoldenShieldView.css";

/** `countdown`: shown only while the player has a shield. */
export const goldenShield = (seconds: number, countdown?: HTMLElement): TemplateResult => html`
  <section class="shieldBox card ${countdown ? (seconds < FOUR_DAYS ? "low" : "") : "inactive"}">
    <div class="emblem">${drawing(shield)}</div>
    <h2>GOLDEN SHIELD ${countdown ? "ACTIVE" : "INACTIVE"}</h2>
    ${countdown ? html`<p>Expires in:</p> <p class="remaining">${countdown}</p>` : nothing}
    ${countdown && seconds < FOUR_DAYS ? html`<p class="renew">EXPIRES SOON</p>` : nothing}
  </section>
  <section class="card">
    <p class="luck">${drawing(clover)} <span>Give your trap a +7 Luck bonus with the Lucky Golden Shield!</span></p>
    <p>Get the Golden Shield free with the purchase of any premium item!</p>
    ${aquaButton({ text: "Premium Shoppe", class_name: "medium gold fluid centered", href: "#/shops/premium" })}
  </section>`;
