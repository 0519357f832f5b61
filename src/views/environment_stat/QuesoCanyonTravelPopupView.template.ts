/*
 * Lists the places that the player can travel to, each with a button that carries the place's type
 * for the view's tap handler, and an "Ok" button below them.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { row } from "#ui/row";
import { markup, plainText } from "#utils/markup";
import "./QuesoCanyonTravelPopupView.css";

export interface Way {
  type: string;
  name: string;
  thumbnail: string | undefined;
  text: string;
  /**
   * Turns the button's class to "disabled", while the row itself stays in the list.
   */
  isHere: boolean;
}

export const quesoCanyonTravel = (ways: readonly Way[]): TemplateResult => html`
  ${popupTitle("Travel across the canyon!")}
  <div class="ways">${ways.map(({ type, name, thumbnail, text, isHere }) =>
    row(picture(thumbnail, name), markup(name), {
      text,
      side: aquaButton({
        text: "Travel",
        class_name: `travelButton small fluid ${isHere ? "disabled" : "gold"}`,
        data: { type },
        aria_label: plainText(name),
      }),
    }),
  )}</div>
  ${aquaButton({ text: "Ok", class_name: "okButton gold medium fluid" })}`;
