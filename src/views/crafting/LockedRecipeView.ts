import { buyProduct } from "#actions/trade";
import { Client } from "#core/Client";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { showCancelled } from "#core/store/purchaseResults";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import { isYes } from "#models/Model";
import type { RecipeGameTask } from "#models/RecipeGameTask";
import type { RecipeModel } from "#models/RecipeModel";
import type { UserModel } from "#models/UserModel";
import { lockedRecipe } from "#templates/views/crafting/LockedRecipeView";
import { View } from "#ui/View";
import { plainText, sentence } from "#utils/markup";
import { taskRow } from "#views/crafting/taskRow";

interface Options {
  user: UserModel;
  model: RecipeModel;
  tasks: readonly RecipeGameTask[];
  /** So many of the tasks unlock the recipe. */
  minimum: number;
}

/** How far the payment for the unlock has come, as the device remembers it. */
const ORDERED = "0";
const PAID = "1";

/** How a recipe can be earned, or bought. */
export class LockedRecipeView extends View<{ recipeUnlocked: [] }> {
  protected override taps = { ".unlockButtonRow": this.onUnlockButtonClicked };

  constructor(private readonly options: Options) {
    super("screen recipeBookView");
  }

  protected override content() {
    const { model, tasks, minimum } = this.options;
    const rows = tasks.map(taskRow);
    const result = globals.objectFactory.getItem(model.get("result_type"));
    return lockedRecipe({
      recipe: model.attributes,
      description: result?.get("description"),
      canBuy: isYes(model.get("allow_instant_unlock")),
      minimum,
      // One task that this client doesn't know, and the others would mislead.
      tasks: rows.every(row => row !== undefined) ? rows : [],
    });
  }

  /** What was paid for is not paid for again, also when the unlock failed or the game was closed before it. */
  private onUnlockButtonClicked(): void {
    const payment = Client.localStorage.getItem(this.getPaymentKey());
    if (payment === null) this.buy();
    else this.unlock(payment === ORDERED ? () => this.buy() : undefined);
  }

  private buy(): void {
    const product = storeProduct("recipe_unlock");
    if (!product) {
      showBox("Come back later!", "Instant recipe unlocks will be coming soon.");
      return;
    }
    Client.localStorage.setItem(this.getPaymentKey(), ORDERED);
    buyProduct(product, {
      success: () => {
        Client.localStorage.setItem(this.getPaymentKey(), PAID);
        this.unlock();
      },
      cancelled: () => {
        Client.localStorage.removeItem(this.getPaymentKey());
        showCancelled();
      },
    });
  }

  /** `refused`: when it isn't certain that he has paid. */
  private unlock(refused?: () => void): void {
    const { model } = this.options;
    runAction(`action/userecipeunlockkey/${model.get("type")}`, {
      message: "Loading...",
      success: () => {
        Client.localStorage.removeItem(this.getPaymentKey());
        showBox(
          "Recipe Unlocked!",
          `You've unlocked the ${plainText(model.get("name") ?? "")} recipe.`,
          { onClose: () => this.trigger("recipeUnlocked") },
        );
      },
      refused,
      failed: ({ message }) => showBox("Unable to unlock recipe", sentence(message)),
    });
  }

  private getPaymentKey(): string {
    const { user, model } = this.options;
    return `${user.get("sn_user_id")}:LockedRecipeView::hasPaid:${model.get("type")}`;
  }
}
