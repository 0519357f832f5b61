/*
 * Draws the guide to the Jet Stream: two boards with the time left and the bonus cells, then three
 * sections of advice. Only the boards and the picture of the wind come from the caller. The
 * numbers of hunts and cells in the advice are written into the text and don't follow the event's
 * data.
 */
import { html, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import cell from "~icons/ice/lightning-storm";
import warden from "~icons/night/winged-emblem";
import "./MessageJetStreamHelpPopupView.css";

interface JetStreamGuide {
  /**
   * Both parts come formatted with their units, such as "2d" and "5h", or "3h" and "20m". Nothing
   * here counts down, so the board shows the time as it was at the last render.
   */
  timeLeft: [large: string, small: string];
  bonus_cells_looted: number;
  /**
   * Undefined when the object factory doesn't know the item. The section and its Buy button are
   * drawn all the same, since the link is a fixed search in the premium shop.
   */
  wind: Partial<ItemRecord> | undefined;
}

export const jetStreamGuide = ({
  timeLeft: [large, small],
  bonus_cells_looted,
  wind,
}: JetStreamGuide): TemplateResult => html`
  ${popupTitle("Jet Stream Quick Guide")}
  <div class="boards">
    <p>Event ends in <b>${large}&nbsp;<small>${small}</small></b></p>
    <p>Bonus Cells <b>${numberFormat(bonus_cells_looted)}</b> earned during event</p>
  </div>
  <section>
    <span class="sign">${drawnTile(warden, "night")}</span>
    <h3>Defeat Paragons and Wardens!</h3>
    <p>Capturing a Sky Warden or Sky Paragon will grant the Jet Stream Bonus for <strong>25 hunts</strong>! While this bonus is active, you’ll explore Low and High Altitude islands more quickly!</p>
  </section>
  <section>
    <span class="sign">${drawnTile(cell, "sky")}</span>
    <h3>Find Storm Cells!</h3>
    <p>Capturing a Warden or Paragon while you have an active Jet Stream Bonus will yield additional Storm Cells.</p>
    <ul class="panel">
      <li>Low Strength: 2 Storm Cells</li>
      <li>Medium Strength: 4 Storm Cells</li>
      <li>High Strength: 8 Storm Cells</li>
    </ul>
  </section>
  <section>
    <span class="sign">${pictureOf(wind, "sky")}</span>
    <h3>Maximize your Speed!</h3>
    <p>Use Bottled Wind and your most powerful charms to quickly traverse islands. Capture Wardens &amp; Paragons in succession to extend and strengthen the Jet Stream Bonus.</p>
    ${aquaButton({
      text: "Buy",
      class_name: "gold small fluid",
      href: "#/shops/premium/search/Bottled",
    })}
  </section>
  <p class="caption">The Jet Stream Bonus will only be active while exploring Low and High Altitude islands. The bonus will not drain or provide any benefits while on the Launch Pad or within the Sky Vaults of the Empyrean Sky Palace.</p>`;
