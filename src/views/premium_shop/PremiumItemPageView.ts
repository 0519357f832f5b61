/*
 * Shows one product as a whole screen, with the bar of the golden shield above a card that holds
 * the product. Both child views are rendered during construction, so content() only puts their
 * finished elements in place.
 */
import { html } from "lit-html";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { View } from "#ui/View";
import { GoldenShieldBarView } from "#views/GoldenShieldBarView";
import { MessagePremiumItemView } from "#views/MessagePremiumItemView";

/** The page of a product, for links that lead to it. */
export class PremiumItemPageView extends View {
  private readonly shieldBar = this.addChild(new GoldenShieldBarView()).render();
  private readonly item: View;

  constructor(model: DonationRewardModel) {
    super("screen");
    this.item = this.addChild(new MessagePremiumItemView({ model })).render();
  }

  protected override content() {
    return html`${this.shieldBar.element} <section class="card">${this.item.element}</section>`;
  }
}
