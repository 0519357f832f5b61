import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemModel } from "#models/ItemModel";
import type { OwnedItem } from "#models/ownedItem";
import { armButton } from "#ui/armButton";
import { picture } from "#ui/art";
import { markup, plainText } from "#ui/markup";
import { row } from "#ui/row";
import { statBar } from "#ui/statBar";
import { numberFormat } from "#utils/MathUtil";
import "./componentRow.css";

/** A part for the trap among others: what it is good for, and the button that arms it. A tap beside that opens its page. */
export function componentRow(item: ItemModel, owned: OwnedItem): TemplateResult {
  const { item_id, name, consume_method } = item.attributes;
  return row(portrait(item), markup(name), {
    class_name: `card componentRow ${owned.isArmed ? "active" : ""}`,
    href: `#/inventory/item/${item_id}`,
    text: html`
      You have ${numberFormat(owned.quantity)} of these
      ${item.isTrinket() ? html`<br>Consumed Upon: <b>${markup(consume_method)}</b>` : nothing}`,
    side: armButton(owned, { staysArmed: true }),
    below: statBar(item.attributes),
  });
}

/** With its power type in the corner. */
const portrait = (item: ItemModel): TemplateResult => {
  const { name = "", thumbnail, power_type_icon, power_type_name = "" } = item.attributes;
  return html`
    <span class="portrait">
      ${picture(thumbnail, plainText(name))}
      ${
        item.isWeapon() && power_type_icon
          ? html`<span class="powerType" role="img" aria-label=${power_type_name}>${picture(power_type_icon, power_type_name)}</span>`
          : nothing
      }
    </span>`;
};
