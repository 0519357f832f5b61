import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import { picture } from "#ui/art";
import { plainText } from "#utils/markup";
import "./itemPortrait.css";

type Portrayed = Partial<
  Pick<ItemRecord, "name" | "thumbnail" | "large" | "power_type_name" | "power_type_icon">
>;

/** An item's picture with its power type in the corner. `isFramed`: large, for a page about the item. */
export const itemPortrait = (
  { name = "", thumbnail, large, power_type_name = "", power_type_icon }: Portrayed,
  isFramed = false,
): TemplateResult => html`
  <span class="itemPortrait ${isFramed ? "framed" : ""}">
    ${picture((isFramed && large) || thumbnail, name)}
    ${
      power_type_icon
        ? html`<span class="powerType" role="img" aria-label=${plainText(power_type_name)}>${picture(power_type_icon, power_type_name)}</span>`
        : nothing
    }
  </span>`;
