/*
 * Lets the player choose how many potions to pour and shows the costs and the yield for that
 * number. The constructor turns the recipe into the price of one potion, which `getCosts` scales
 * and sets against what the player owns. The bar reports a changed number, which draws the popup
 * again; on confirmation the popup closes and the caller gets the number.
 */
import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";
import { costsOf, isMissing, timesPayable } from "#models/cost";
import { GOLD, ownedItem } from "#models/ownedItem";
import type { PotionRecipe } from "#models/potionRecipes";
import { potionQuantity } from "#templates/views/MessagePotionQuantitySelectView";
import { View } from "#ui/View";
import { QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

interface Options extends PotionRecipe {
  potion_item_id: number;
  callback: (quantity: number) => void;
}

/** Asks how many potions to pour. What they use up and what they make follows the choice. */
export class MessagePotionQuantitySelectView extends View {
  private readonly bar: QuantitySelectorBarView;
  private readonly user = getPlayer();
  private readonly price: Record<string, number>;
  private quantity = 1;

  constructor(private readonly options: Options) {
    super("potionIngredientsPopup");
    const { potion_item_id, consumed_item_type, consumed_item_cost } = options;
    const potion = globals.objectFactory.getItem(potion_item_id, "potion")?.get("type") ?? "";
    // The potion stands first because the template takes the first cost for it. Gold is charged
    // for each produced item: a `gold_cost` of 100 with a yield of 3 makes 300 for one potion.
    this.price = {
      [potion]: 1,
      [consumed_item_type]: consumed_item_cost,
      [GOLD]: options.gold_cost * options.produced_item_yield,
    };
    // Must come after `price` is set, since `maxQuantity` is worked out from it through
    // `getCosts`.
    this.bar = this.addChild(
      new QuantitySelectorBarView({
        howManyPromptAction: "make",
        confirmButtonAction: "Brew",
        maxQuantity: timesPayable(this.getCosts(1)),
        preSetButtonNumbers: [1, 5, 10, 0],
        showOtherButton: true,
        showMaxButton: true,
        expandable: true,
        callback: quantity => {
          this.close();
          options.callback(quantity);
        },
        onUpdateCallback: quantity => {
          // A NaN from the bar counts as 1, so that the costs and the yield stay real numbers.
          this.quantity = Number.isNaN(quantity) ? 1 : quantity;
          this.render();
        },
      }),
    );
  }

  protected override content() {
    const { produced_item_type, produced_item_yield } = this.options;
    const costs = this.getCosts(this.quantity);
    // Tests the price of a single potion and not of the chosen number. The bar therefore stays
    // when the choice is more than the player can pay, and the number can still be lowered.
    const canPour = !this.getCosts(1).some(isMissing);
    const produced = ownedItem(this.user, produced_item_type);
    // With a yield of 3 and 4 potions chosen, the produced item shows 12.
    return potionQuantity({
      // Potions that cost no gold say so.
      costs: this.price[GOLD] ? costs : [...costs, { ...ownedItem(this.user, GOLD), needed: 0 }],
      produced,
      yield: produced_item_yield * this.quantity,
      bar: canPour ? this.bar.render().element : undefined,
    });
  }

  private getCosts(times: number) {
    return costsOf(this.user, this.price, times);
  }
}
