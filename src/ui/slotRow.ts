import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { type Cost, canPay } from "#models/cost";
import type { OwnedItem } from "#models/ownedItem";
import type { TrapSlot } from "#models/TrapModel";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { picture } from "#ui/art";
import { row, type TapTarget } from "#ui/row";
import { trapPart } from "#ui/trapPart";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./slotRow.css";

interface SlotRow {
  slot: Exclude<TrapSlot, "skin">;
  /** The words for an empty part: "standard cheese". */
  kind: string;
  /** False: without the button that arms or disarms the item. */
  canArm?: boolean;
  /** Adds the button "Info": it asks the place's `getTip` for this name. */
  tip?: string;
  /** Adds a button that leads to all items that fit there. */
  canChoose?: boolean;
  /** Further buttons. */
  buttons?: Content;
  /** A tap beside the buttons opens the item's page. */
  isLink?: boolean;
  /** A tap beside the buttons that the screen handles itself. */
  place?: TapTarget | undefined;
  /** How the number is written. Default: with separators. */
  format?: (count: number) => string;
}

/**
 * A part of the trap that matters in this place, armed or not, with buttons for all that one can do about it.
 */
export function slotRow(
  item: OwnedItem | undefined,
  {
    slot,
    kind,
    canArm = true,
    tip,
    canChoose,
    buttons,
    isLink,
    place,
    format = numberFormat,
  }: SlotRow,
): TemplateResult {
  const { name, thumbnail, quantity = 0, isArmed } = item ?? {};
  return row(
    item ? picture(thumbnail, name) : trapPart(slot, undefined),
    item ? markup(name) : `(no ${kind} armed)`,
    {
      ...place,
      href: isLink && item ? itemHref(item.id) : undefined,
      text: item && `You have ${format(quantity)}`,
      below: html`
        <div class="slotButtons">
          ${item && canArm ? armButton(item) : nothing}
          ${
            canChoose
              ? aquaButton({
                  text: isArmed ? "Change" : "Select",
                  class_name: "small fluid blue",
                  href: `#/inventory/hint/${slot}`,
                })
              : nothing
          }
          ${
            tip
              ? aquaButton({
                  text: "Info",
                  class_name: "tipButton small fluid blue",
                  data: { tiptype: tip },
                })
              : nothing
          }
          ${buttons}
        </div>`,
    },
  );
}

/** A button that leads to the potion from which a cheese is made. */
export const brewButton = (potion: OwnedItem, text = "Brew"): Content =>
  potion.id === undefined
    ? nothing
    : aquaButton({
        text,
        class_name: `small fluid ${potion.quantity > 0 ? "brown" : "disabled"}`,
        href: itemHref(potion.id),
      });

interface RecipeButton {
  /**
   * With costs that the player can pay, the screen crafts at once: a tap on ".craftButton" tells the recipe
   * in `dataset.recipetype`.
   */
  costs?: readonly Cost[];
  text?: string;
  colour?: string;
}

export function recipeButton(
  recipe: string,
  { costs = [], text = "Craft", colour = "blue" }: RecipeButton = {},
): Content {
  if (!globals.objectFactory.getRecipe(recipe)) return nothing;
  if (costs.length === 0)
    return aquaButton({
      text,
      class_name: `small fluid ${colour}`,
      href: `#/crafting/recipe/${recipe}`,
    });
  return aquaButton({
    text,
    class_name: `small fluid ${canPay(costs) ? "craftButton green" : colour}`,
    data: { recipetype: recipe },
  });
}
