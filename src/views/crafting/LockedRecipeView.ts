import { buyProduct } from "#actions/trade";
import { Client } from "#core/Client";
import { playerKey } from "#core/player/playerKey";
import { showBox } from "#core/screen/showBox";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { showCancelled } from "#core/store/purchaseResults";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import { readUserRecipes } from "#models/KnownRecipes";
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
  /** The number of tasks that unlock the recipe. */
  minimum: number;
}

/** The stage of the payment for the unlock, as the device remembers it. */
const ORDERED = "0";
const PAID = "1";

/** A recipe that the player doesn't know: how to earn or to buy it. */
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
      canBuy: model.get("allow_instant_unlock"),
      minimum,
      // If this client doesn't know one of the tasks, none is shown: the others would mislead.
      tasks: rows.every(row => row !== undefined) ? rows : [],
    });
  }

  /**
   * Sells the unlock, or only unlocks if it has been paid: the unlock may have failed, or the game may have
   * been closed before it.
   */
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

  /** `refused`: runs when it isn't certain that the player has paid. */
  private unlock(refused?: () => void): void {
    const { model } = this.options;
    runAction(`action/userecipeunlockkey/${model.get("type")}`, {
      message: "Loading...",
      success: () => {
        Client.localStorage.removeItem(this.getPaymentKey());
        showBox("Recipe Unlocked!", `You've unlocked the ${plainText(model.get("name"))} recipe.`, {
          onClose: () => this.trigger("recipeUnlocked"),
        });
      },
      refused,
      proof: async () => {
        const known = await lookUp("get/userrecipes/all", readUserRecipes);
        return known?.some(({ type }) => type === model.get("type"));
      },
      failed: ({ message }) => showBox("Unable to unlock recipe", sentence(message)),
    });
  }

  private getPaymentKey(): string {
    const { user, model } = this.options;
    return playerKey(`LockedRecipeView::hasPaid:${model.get("type")}`, user);
  }
}
