/*
 * Shows one recipe, picked by category and type, as the page of a brew or of a potion. The offer
 * is looked up once at the start, to add the child view with the uses of a potion, and again at
 * each drawing, so that price and room follow the current state. A tap on a cauldron button joins
 * the slot of that button with the type from the options and posts the brew.
 */
import { globals } from "#globals";
import {
  type BoilingCauldronLocationStats,
  readBoilingCauldrons,
} from "#models/locationStats/halloween_event_location";
import {
  brewing,
  cauldronsOf,
  EXTRACT,
  findOffer,
  HUT,
  isPayable,
  QUEST,
} from "#models/places/boilingCauldrons";
import type { UserModel } from "#models/UserModel";
import {
  brewedItem,
  soldPotion,
} from "#templates/views/environment_stat/HalloweenBoilingCauldronRecipeDetailedView";
import type { View } from "#ui/View";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { InventoryPotionRecipeListView } from "#views/inventory/InventoryPotionRecipeListView";

interface Options {
  model: UserModel;
  /** "cheese" for a brew, "potion" for a potion to buy. */
  category: string;
  type: string;
}

/** A recipe of the hut: a brew for either cauldron, or a potion with its uses. */
export class HalloweenBoilingCauldronRecipeDetailedView extends HeadsUpDisplayView<BoilingCauldronLocationStats> {
  protected override readStats = readBoilingCauldrons;
  protected override taps = {
    ".addButton": ({ dataset }: HTMLElement) =>
      this.postActionQuest(
        "brew_recipe",
        QUEST,
        brewing(this.stats, dataset.slot, this.options.type),
      ),
  };
  private uses: View | undefined;

  constructor(private readonly options: Options) {
    super({ model: options.model, environment_type: HUT, className: "brewRecipe screen" });
  }

  /**
   * Only a potion whose offer and item are both found gets a list of uses. The child is rendered
   * here once, and content() merely places its element.
   */
  protected override begin(): void {
    super.begin();
    const { model: user, category, type } = this.options;
    const model = globals.objectFactory.getItem(findOffer(user, category, type)?.made?.type);
    if (category === "potion" && model)
      this.uses = this.addChild(new InventoryPotionRecipeListView({ model, user })).render();
  }

  protected override content() {
    const { model, category, type } = this.options;
    const offer = findOffer(model, category, type);
    // The server may have withdrawn the recipe meanwhile.
    if (!offer) return undefined;
    const canPay = isPayable(offer);
    const item = globals.objectFactory.getItem(offer.made?.type)?.attributes;
    if (category === "potion") return soldPotion({ offer, item, canPay, uses: this.uses?.element });
    // A recipe that the player can't pay fits nowhere. If it is payable and only the first queue
    // is full, `fits` is [false, true]. The extract gets undefined for its mice, which hides their
    // card, while a cheese without an entry in the stats gets an empty list.
    return brewedItem({
      offer,
      item,
      fits: cauldronsOf(model, this.stats).map(({ isQueueFull }) => canPay && !isQueueFull),
      mice:
        offer.made && offer.made.type !== EXTRACT
          ? (this.stats.mice[offer.made.type] ?? []).map(mouse =>
              globals.objectFactory.getMouseByType(mouse.type),
            )
          : undefined,
    });
  }
}
