/*
 * Lists what a potion can be poured on and leads from a tap to the pouring. Recipes are worked out
 * from the player and the potion at each draw and again at each tap. The popup then asks for a
 * quantity and hands it to pourPotion.
 */
import { pourPotion } from "#actions/pourPotion";
import type { ItemModel } from "#models/ItemModel";
import { ownedItem } from "#models/ownedItem";
import { recipesFor } from "#models/potionRecipes";
import type { UserModel } from "#models/UserModel";
import { potionRecipes } from "#templates/views/inventory/InventoryPotionRecipeListView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { MessagePotionQuantitySelectView } from "#views/MessagePotionQuantitySelectView";

/** Recipes of a potion. A tap on one asks how many to pour. */
export class InventoryPotionRecipeListView extends View {
  protected override taps = {
    ".recipe": ({ dataset }: HTMLElement) => this.choose(Number(dataset.index)),
  };

  constructor(private readonly options: { model: ItemModel; user: UserModel }) {
    super("potionRecipeListView");
    this.listenTo(options.user.getInventory(), "update", this.redraw);
    // A new title draws the list anew, with recipesFor asked again for this player.
    this.listenTo(options.user, "change:title_id", this.redraw);
  }

  protected override content() {
    const { model, user } = this.options;
    return potionRecipes(
      recipesFor(user, model).map(recipe => ({
        ...recipe,
        consumed: ownedItem(user, recipe.consumed_item_type),
        produced: ownedItem(user, recipe.produced_item_type),
      })),
    );
  }

  /**
   * The button carries recipe_index, which is used here as a position in the list from recipesFor,
   * so the two have to agree. If no recipe stands there, nothing opens.
   */
  private choose(index: number): void {
    const { model, user } = this.options;
    const recipe = recipesFor(user, model)[index];
    if (!recipe) return;
    showPopup(
      new MessagePotionQuantitySelectView({
        ...recipe,
        potion_item_id: model.get("item_id"),
        // Keeps the recipe found at the tap, so a redraw behind the popup can't change what is
        // poured.
        callback: quantity => pourPotion(model, quantity, recipe, user),
      }),
    );
  }
}
