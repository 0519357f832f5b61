/*
 * Lets the player pick how many times to follow a known recipe and sends that count to the server.
 * KnownRecipe supplies the parts, the yield and the maximum, reading the inventory anew each time
 * it is asked. The quantity bar keeps the maximum it was built with, so an inventory update
 * replaces it before the redraw.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { onCounter } from "#templates/views/shopfronts/shopfront";
import { itemPage } from "#ui/itemPage";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { numberFormat } from "#utils/MathUtil";
import { markup, sentence } from "#utils/markup";
import { viewItem } from "#views/crafting/CraftingTableView";
import { KnownRecipe, type KnownRecipeOptions } from "#views/crafting/KnownRecipe";
import { QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

/** Asks how often to follow a recipe, and follows it. */
export class ConfirmUseRecipeView extends View {
  private readonly recipe: KnownRecipe;
  private bar: QuantitySelectorBarView;

  constructor(options: KnownRecipeOptions) {
    super("screen confirmUseRecipeView");
    // Must come before `makeBar`, which takes the maximum and the result's classification from it.
    this.recipe = new KnownRecipe(options);
    this.bar = this.makeBar();
    this.listenTo(options.user.getInventory(), "update", this.startAnew);
  }

  protected override content() {
    const { model, result, owned } = this.recipe;
    return itemPage(
      model.attributes,
      html`<p>You can make ${numberFormat(this.recipe.computeMaxCraftable())} of this recipe.</p>
        <p>Each yields ${this.recipe.yield} ${markup(result?.get("name"))}; you have ${numberFormat(owned)}.</p>
        ${this.bar.render().element}`,
      onCounter({ ...result?.attributes, ...model.attributes }, "workbench"),
    );
  }

  /**
   * The maximum counts crafts, not items made. It is 0 for a recipe without costs or a player at
   * the carrying limit, and never negative.
   */
  private makeBar(): QuantitySelectorBarView {
    const { result } = this.recipe;
    return this.addChild(
      new QuantitySelectorBarView({
        howManyPromptAction: "craft",
        confirmButtonAction: "Craft",
        maxQuantity: this.recipe.computeMaxCraftable(),
        preSetButtonNumbers: QuantitySelectorBarView.getPresetNumbers(
          result?.get("classification"),
        ),
        showOtherButton: true,
        showMaxButton: true,
        callback: count => this.doCraftItem(count),
      }),
    );
  }

  /** Draws the choice anew, because the numbers have changed. */
  private readonly startAnew = (): void => {
    this.bar.close();
    this.bar = this.makeBar();
    this.redraw();
  };

  /**
   * `count` is the number of crafts, and `made` the number of items they give. With parts of 2 and
   * 1, a yield of 3 and a count of 4, the bag changes are -8 and -4 for the parts and +12 for the
   * result, and the popup shows 12.
   */
  private doCraftItem(count: number): void {
    const { type, parts, result, yield: quantity } = this.recipe;
    const made = count * quantity;
    runAction(`action/userecipe/${type}/${count}`, {
      message: "Crafting...",
      bag: {
        ...Object.fromEntries(
          Object.entries(parts).map(([part, number]) => [part, -number * count]),
        ),
        [result?.get("type") ?? ""]: made,
      },
      success: () => {
        // A result that the catalogue doesn't know has no id, so no reward popup opens, though the
        // craft has succeeded.
        const id = result?.get("item_id");
        if (id === undefined) return;
        showRewards("You've crafted:", [[id, made]], { extraButtons: [viewItem(id)] });
      },
      refused: message =>
        showBox("Couldn't craft items", sentence(message), { showCloseButton: true }),
    });
  }
}
