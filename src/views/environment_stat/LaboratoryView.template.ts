import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#templates/snippets/aqua_button";
import { armButton } from "#ui/armButton";
import { picture } from "#ui/art";
import type { Standing } from "#ui/diorama";
import { itemRow } from "#ui/item";
import type { Content } from "#ui/markup";
import { row } from "#ui/row";
import { scene } from "#ui/scene";
import flask from "~icons/ice/round-bottom-flask?raw";
import microscope from "~icons/iron/microscope?raw";
import coil from "~icons/iron/tesla-coil?raw";
import greaterPotion from "~icons/leaf/bubbling-flask?raw";
import potion from "~icons/leaf/erlenmeyer?raw";
import shelf from "~icons/wood/bookshelf?raw";
import table from "~icons/wood/table?raw";
import "./LaboratoryView.css";

interface Laboratory {
  picture: string | undefined;
  hint: Content;
  canTravel?: boolean;
  /** The usual one and the greater. */
  potions: OwnedItem[];
  standard: OwnedItem;
  cheese: OwnedItem;
}

const ROOM: Standing[] = [
  [shelf, 13, 26, 9],
  [coil, 86, 16, 10],
  [table, 48, 0, 19],
  [microscope, 34, 39, 6],
];

export const laboratory = (lab: Laboratory): TemplateResult => {
  const [usual, greater] = lab.potions.map(({ quantity }) => quantity > 0);
  const light = usual && greater ? "both" : usual ? "radioactive" : greater ? "super" : "";
  return html`
    <div class="lab ${light}">${scene([
      ...ROOM,
      [usual ? potion : flask, 51, 39, 5.4, usual ? "glowing" : ""],
      [greater ? greaterPotion : flask, 64, 39, 6, greater ? "glowing" : ""],
    ])}</div>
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
          ...aboutItem(each),
          side: aquaButton({
            text: "Brew",
            class_name: `small ${each.quantity > 0 ? "gold" : "disabled"}`,
            href: `#inventory/item/${each.id}`,
          }),
        }),
      )}
      ${itemRow(lab.cheese, {
        ...aboutItem(lab.cheese),
        side: armButton(lab.cheese, { staysArmed: true }),
      })}
    </section>`;
};

const aboutItem = ({ type }: OwnedItem) => ({ class_name: "aboutItem", data: { type } });
