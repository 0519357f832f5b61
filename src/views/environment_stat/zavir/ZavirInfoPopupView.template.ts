/*
 * Draws the popup of the Chrome Bits event: title, shop picture, message, countdown and two
 * buttons. The first button opens the shops if the player is at the shop, and otherwise leads to
 * the shop's place on the map.
 */
import { html, type TemplateResult } from "lit-html";
import type { ZavirChromeBit } from "#models/events/zavirChromeBit";
import shoppe from "#scenes/ronzas_traveling_shoppe";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { sceneFrame } from "#ui/scene";
import { link } from "#utils/link";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./ZavirInfoPopupView.css";

interface ZavirInfo {
  event: ZavirChromeBit;
  vouchers: number;
  bits: number;
  isAtShop: boolean;
  shopId: number | undefined;
  /**
   * A node made by the caller. It is inserted as it is, so its owner can update it without drawing
   * the popup again.
   */
  countdown: HTMLElement;
}

export const zavirInfo = (info: ZavirInfo): TemplateResult => html`
  ${popupTitle(info.event.is_shutdown ? "Exchange your Chrome Bits!" : "It's Raining Chrome!")}
  ${sceneFrame(drawing(shoppe()))}
  ${message(info)}
  ${info.countdown}
  ${aquaButton(
    info.isAtShop
      ? { text: "Visit Shop", class_name: "green medium fluid", href: "#/shops" }
      : {
          text: "Travel to Shop",
          class_name: "green medium fluid travelButton",
          href: link`#/map/${info.shopId}`,
        },
  )}
  ${aquaButton({ text: "Ok", class_name: "gold medium fluid okButton" })}`;

/**
 * Goes by `state`, whereas the title goes by `is_shutdown`.
 */
function message({ event, vouchers, bits }: ZavirInfo): TemplateResult {
  // The last day for exchanging, which both messages name. `shutdown_date` is another limit: until
  // then bits can be found.
  const lastDay = html`<b>${markup(event.event_end_date)}</b>`;
  if (event.state === "complete")
    return html`
      <p>Travel to Zavir's Shoppe to exchange Chrome Bits and Chrome Vouchers for valuable rewards before ${lastDay}!</p>
      <p>You have ${vouchers} ${pluralize("Voucher", vouchers)} and ${bits} ${pluralize("bit", bits)} remaining.</p>`;
  return html`
    <p>Hunt mice throughout Duvidaz to find Chrome Bits as loot until <b>${markup(event.shutdown_date)}</b>.</p>
    <p>Once you gather enough, claim your vouchers and visit Zavir's Shoppe to exchange them for valuable rewards before ${lastDay}!</p>`;
}
