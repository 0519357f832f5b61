import { globals } from "#globals";
import { type Cost, costsOf, timesPayable } from "#models/cost";
import type { ItemModel } from "#models/ItemModel";
import type { RecipeModel } from "#models/RecipeModel";
import type { UserModel } from "#models/UserModel";

export interface KnownRecipeOptions {
  user: UserModel;
  model: RecipeModel;
  /** Item type → the number that one craft takes. */
  parts: Readonly<Record<string, number>>;
}

/** A recipe that a player knows, with how many they can make. */
export class KnownRecipe {
  readonly model: RecipeModel;
  readonly type: string;
  readonly parts: KnownRecipeOptions["parts"];
  /** The item that the recipe makes. */
  readonly result: ItemModel | undefined;
  /** The number of items that one craft makes. */
  readonly yield: number;
  /** The most of these items that the player can carry. */
  readonly limit: number;

  constructor(private readonly options: KnownRecipeOptions) {
    this.model = options.model;
    this.type = this.model.get("type");
    this.parts = options.parts;
    this.result = globals.objectFactory.getItem(this.model.get("result_type"));
    this.yield = this.model.get("quantity");
    this.limit = this.result?.getLimit() ?? Number.POSITIVE_INFINITY;
  }

  get owned(): number {
    return this.options.user.getInventory().getNumOfItem(this.result?.get("item_id"));
  }
  get isFull(): boolean {
    return this.owned >= this.limit;
  }

  getCosts(): Cost[] {
    return costsOf(this.options.user, { ...this.parts });
  }

  computeMaxCraftable(): number {
    const costs = this.getCosts();
    if (costs.length === 0) return 0;
    return Math.max(0, Math.min(timesPayable(costs), this.limit - this.owned));
  }
}
