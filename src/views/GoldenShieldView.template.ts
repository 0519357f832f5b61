import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawing } from "#ui/art";
import { FOUR_DAYS } from "#ui/shieldStatus";
import { toCountDownString } from "#utils/DateUtil";
import shield from "~icons/gold/bordered-shield?raw";
import clover from "~icons/leaf/clover?raw";
import "./GoldenShieldView.css";

export const goldenShield = (seconds: number): TemplateResult => {
  const isLow = seconds < FOUR_DAYS;
  const state = seconds === 0 ? "inactive" : isLow ? "low" : "active";
  return html`
    <section class="shieldBox card ${state}">
      <div class="emblem">${drawing(shield)}</div>
      <h2>GOLDEN SHIELD ${seconds === 0 ? "INACTIVE" : "ACTIVE"}</h2>
      ${
        seconds === 0
          ? nothing
          : html`
            <p>Expires in:</p>
            <p class="remaining" role="timer">${toCountDownString(seconds, true)}</p>
            ${isLow ? html`<p class="renew">EXPIRES SOON</p>` : nothing}`
      }
    </section>
    <section class="card">
      <p class="luck">${drawing(clover)} <span>Give your trap a +7 Luck bonus with the Lucky Golden Shield!</span></p>
      <p>Get the Golden Shield free with the purchase of any premium item!</p>
      ${aquaButton({ text: "Premium Shoppe", class_name: "medium gold fluid centered", href: "#/shops/premium" })}
    </section>`;
};
