/*
 * Tells the player on which day the golden shield runs out, worked out from the model while the
 * content is built. A tap on the clickable area and the timer started in onDOM both lead to
 * close().
 */
import { html } from "lit-html";
import type { UserModel } from "#models/UserModel";
import { drawnTile } from "#ui/art";
import { toaster } from "#ui/toaster";
import { View } from "#ui/View";
import { getStringMonth } from "#utils/DateUtil";

const shield = () => import("~icons/gold/checked-shield");

const SHOWN_MILLISECONDS = 5000;

/** Tells until when the golden shield lasts. It closes by itself. */
export class GoldenShieldToasterView extends View {
  protected override taps = { ".clickableArea": () => this.close() };

  constructor(private readonly options: { model: UserModel }) {
    super("goldenShieldToasterView toasterView");
  }

  protected override content() {
    // The expiry counts seconds while Date wants milliseconds; month and day then follow the
    // device's time zone.
    const expiry = new Date(this.options.model.localShieldExpiry * 1000);
    const day = `${getStringMonth(expiry.getMonth())} ${expiry.getDate()}`;
    return toaster({
      image: drawnTile(shield, "gold"),
      text: html`Your Lucky Golden Shield lasts until <b class="highlight">${day}</b>`,
    });
  }

  protected override onDOM(): void {
    this.later(SHOWN_MILLISECONDS, () => this.close());
  }
}
