import { buyProduct } from "#actions/trade";
import { Dispatcher } from "#core/Dispatcher";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { endPayment, getPayments, isMine, type Payment } from "#core/store/payments";
import { isRecipeKey, recipeKey } from "#core/store/storeProduct";
import { globals } from "#globals";
import { readUserRecipes } from "#models/KnownRecipes";
import type { RecipeGameTask } from "#models/RecipeGameTask";
import type { RecipeModel } from "#models/RecipeModel";
import { lockedRecipe } from "#templates/views/crafting/LockedRecipeView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";
import { plainText, sentence } from "#utils/markup";
import { taskRow } from "#views/crafting/taskRow";

interface Options {
  model: RecipeModel;
  tasks: readonly RecipeGameTask[];
  /** The number of tasks that unlock the recipe. */
  minimum: number;
}

/** The player's payment for a recipe, if there is one in this state. It unlocks any recipe. */
const findKey = (state?: Payment["state"]): Payment | undefined =>
  getPayments().find(each => isRecipeKey(each.id) && each.state === state && isMine(each));

/** A recipe that the player doesn't know: how to earn or to buy it. */
export class LockedRecipeView extends View<{ recipeUnlocked: [] }> {
  protected override taps = { ".unlockButtonRow": this.onUnlockButtonClicked };

  constructor(private readonly options: Options) {
    super("screen recipeBookView");
    this.listenTo(Dispatcher, "payments.updated", this.redraw);
  }

  protected override content() {
    const { model, tasks, minimum } = this.options;
    const rows = tasks.map(taskRow);
    const result = globals.objectFactory.getItem(model.get("result_type"));
    return lockedRecipe({
      recipe: model.attributes,
      description: result?.get("description"),
      canBuy: model.get("allow_instant_unlock"),
      hasPaid: Boolean(findKey("unused") ?? findKey()),
      minimum,
      // If this client doesn't know one of the tasks, none is shown: the others would mislead.
      tasks: rows.every(row => row !== undefined) ? rows : [],
    });
  }

  /** Sells the unlock, unless the player has paid before: the key may not have come, or no recipe taken it. */
  private onUnlockButtonClicked(): void {
    const key = findKey("unused");
    const paid = findKey();
    if (key) this.unlock(key);
    else if (paid) globals.purchaseManager.restorePurchase(paid, () => this.unlock());
    else this.buy();
  }

  /** Whoever changes their mind keeps `oldKey`. */
  private buy(oldKey?: Payment): void {
    const product = recipeKey();
    const success = () => {
      if (oldKey) endPayment(oldKey);
      this.unlock();
    };
    if (product) buyProduct(product, { success });
    else showBox("Come back later!", "Instant recipe unlocks will be coming soon.");
  }

  /** `oldKey`: may have been used on another phone. If the server refuses it, the player can buy another. */
  private unlock(oldKey?: Payment): void {
    const { model } = this.options;
    const unlocked = () =>
      showBox("Recipe Unlocked!", `You've unlocked the ${plainText(model.get("name"))} recipe.`, {
        onClose: () => this.trigger("recipeUnlocked"),
      });
    const isKnown = async () => {
      const known = await lookUp("get/userrecipes/all", readUserRecipes);
      return known?.some(({ type }) => type === model.get("type"));
    };
    runAction(`action/userecipeunlockkey/${model.get("type")}`, {
      message: "Loading...",
      success: () => {
        const key = findKey("unused");
        if (key) endPayment(key);
        unlocked();
      },
      proof: isKnown,
      refused: async reason => {
        const endLoader = showLoader("Loading...");
        const isDone = await isKnown();
        endLoader();
        // An earlier try has unlocked it, though its answer was lost: nobody pays for that again.
        if (isDone) unlocked();
        else if (oldKey && isDone === false) {
          const answers = { yes: "Buy Another", yesClassName: "green medium fluid", no: "OK" };
          ask("Unable to unlock recipe", sentence(reason), answers, () => this.buy(oldKey));
        } else showReason("Unable to unlock recipe", reason);
      },
      failed: ({ message }) => showReason("Unable to unlock recipe", message),
    });
  }
}
