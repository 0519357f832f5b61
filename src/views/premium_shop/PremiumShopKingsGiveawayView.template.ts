import { html, nothing, type TemplateResult } from "lit-html";
import { diorama } from "#ui/diorama";
import wedge from "~icons/cheeses/super_brie";
import crown from "~icons/gold/jewel-crown";
import coins from "~icons/things/coin-stacks";
import present from "~icons/things/gift";
import "./PremiumShopKingsGiveawayView.css";

/** The banner of the sale. `ends`: absent while its end isn't known. */
export const saleBanner = (ends: HTMLElement | undefined): TemplateResult => html`
  <header class="kingsSale">
    ${diorama([
      [coins, 18, 34, 8],
      [coins, 82, 34, 8],
      [crown, 50, 44, 9.6],
      [present, 32, 30, 6.4],
      [wedge, 68, 30, 6.4],
    ])}
    <h2>VEZEV|savings+</h2>
    ${ends ? html`<p>${ends}</p>` : nothing}
  </header>`;
