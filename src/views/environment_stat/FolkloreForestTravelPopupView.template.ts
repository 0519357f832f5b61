/*
 * Draws the places of the forest as panels with a picture and a name. Each place other than the
 * present one gets a travel button that carries its type as data for the tap handler.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import "./FolkloreForestTravelPopupView.css";

interface Way {
  type: string;
  name: string;
  image: string | undefined;
  /**
   * Replaces the travel button by a line of text, so the player can't set out for where they
   * already are.
   */
  isHere: boolean;
}

export const forestTravel = (ways: readonly Way[]): TemplateResult => html`
  ${popupTitle("Whither shalt thou wander?")}
  ${ways.map(
    ({ type, name, image, isHere }) => html`
      <section class="panel ${isHere ? "active" : ""}">
        ${picture(image, name, "header")}
        <h3>${name}</h3>
        ${
          isHere
            ? html`<p>You are currently hunting here.</p>`
            : aquaButton({
                text: "Travel",
                class_name: "travelButton small gold",
                data: { type },
                aria_label: name,
              })
        }
      </section>`,
  )}
  ${aquaButton({ text: "Continue", class_name: "continueButton blue medium centered" })}`;
