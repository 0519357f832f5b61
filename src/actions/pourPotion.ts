/*
 * Posts the pouring of a potion by one chosen recipe, then shows a box with what was used up and
 * what was made. Both the reply and the gains that stand in for it end in showProduct, which takes
 * pairs of type and quantity.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { type Found, readPoured } from "#models/OpenedItem";
import type { ShownRecipe } from "#models/potionRecipes";
import type { UserModel } from "#models/UserModel";
import { itemRewards } from "#ui/itemRewards";
import { rewardsOf } from "#ui/rewards";
import { markup } from "#utils/markup";

/** Pours a number of potions and shows what came of it. */
export function pourPotion(
  potion: ItemModel,
  quantity: number,
  { recipe_index, consumed_item_type, consumed_item_cost }: ShownRecipe,
  user: UserModel,
): void {
  const path = [user.get("uh"), potion.get("type"), quantity, recipe_index].join("/");
  const consumed = globals.objectFactory.getItem(consumed_item_type);
  // The cost is per potion: 3 potions at a consumed_item_cost of 2 are told as 6. The name of the
  // consumed item may be undefined, as the lookup can find nothing.
  const showProduct = (product: readonly Found[]) => {
    const made = rewardsOf(product);
    showBox(
      html`With ${quantity} ${markup(potion.get("name"))} and ${consumed_item_cost * quantity}
        ${markup(consumed?.get("name"))}, you've created:`,
      itemRewards(made.map(item => ({ ...item, quantity: String(item.quantity) }))),
    );
  };
  runAction(`action/usepotion/${path}`, {
    read: readPoured,
    message: "Pouring...",
    bag: { [potion.get("type")]: -quantity },
    // Reduces the reply's objects to the pairs that withoutReply passes on as they are.
    success: ({ product }) => showProduct(product.map(({ type, quantity }) => [type, quantity])),
    withoutReply: showProduct,
    refusal: "Error",
  });
}
