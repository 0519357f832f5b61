/*
 * Shows a short message with the picture of a place after a journey. A tap closes it, or else a
 * timer does.
 */
import { html } from "lit-html";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { picture } from "#ui/art";
import { toaster } from "#ui/toaster";
import { View } from "#ui/View";
import { markup } from "#utils/markup";

const SHOWN_MILLISECONDS = 3500;

/** Tells that the player has arrived. It closes by itself. */
export class CampTravelToasterView extends View {
  protected override taps = { ".clickableArea": () => this.close() };

  constructor(private readonly options: { model: EnvironmentModel; text: string | undefined }) {
    super("campTravelToasterView toasterView");
  }

  protected override content() {
    const { model, text } = this.options;
    return toaster({
      image: picture(model.get("mobile_header"), model.get("name")),
      text: html`<b>Travel Successful!</b><br>${markup(text)}`,
    });
  }

  /**
   * Starting the timer here rather than in the constructor counts the 3.5 seconds from when the
   * message is on the page.
   */
  protected override onDOM(): void {
    this.later(SHOWN_MILLISECONDS, () => this.close());
  }
}
