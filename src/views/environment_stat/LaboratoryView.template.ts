/*
 * Draws the laboratory as a scene and three cards: a hint for the next step, the plain cheese, and
 * the potions with the radioactive cheese. The view has already chosen the hint and the cheese, so
 * the template decides little beyond the look of the buttons.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { look } from "#models/locationStats/laboratory";
import type { OwnedItem } from "#models/ownedItem";
import room from "#scenes/laboratory";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, picture } from "#ui/art";
import { itemRow } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { row } from "#ui/row";
import { sceneFrame } from "#ui/scene";
import { itemHref } from "#utils/link";
import type { Content } from "#utils/markup";
import "./LaboratoryView.css";

interface Laboratory {
  look: ReturnType<typeof look>;
  picture: string | undefined;
  /**
   * Text for the first card, shown beside `picture`; the view chooses the two together.
   */
  hint: Content;
  /**
   * When it is missing, the hint has no "Travel" button.
   */
  canTravel?: boolean;
  /** The usual potion and the greater one. */
  potions: OwnedItem[];
  /**
   * May be a cheese that is not armed, in which case the button says "Select" instead of "Change".
   */
  standard: OwnedItem;
  cheese: OwnedItem;
}

/**
 * "Brew" posts nothing: it links to the potion's own page. A potion with quantity 0 keeps its row,
 * with the button's class set to "disabled".
 */
export const laboratory = (lab: Laboratory): TemplateResult => {
  return html`
    ${sceneFrame(drawing(room(lab.look)))}
    <section class="card">
      ${row(picture(lab.picture), lab.hint, {
        side: lab.canTravel
          ? aquaButton({ text: "Travel", class_name: "travelButton gold small" })
          : nothing,
      })}
    </section>
    <section class="card">
      ${itemRow(lab.standard, {
        side: aquaButton({
          text: lab.standard.isArmed ? "Change" : "Select",
          class_name: `selectButton small ${lab.standard.isArmed ? "change blue" : "select green"}`,
        }),
      })}
    </section>
    <section class="card">
      ${lab.potions.map(each =>
        itemRow(each, {
          ...itemInfo(each),
          side: aquaButton({
            text: "Brew",
            class_name: `small ${each.quantity > 0 ? "gold" : "disabled"}`,
            href: itemHref(each.id),
          }),
        }),
      )}
      ${itemRow(lab.cheese, {
        ...itemInfo(lab.cheese),
        side: armButton(lab.cheese, { staysArmed: true }),
      })}
    </section>`;
};
