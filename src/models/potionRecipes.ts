import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { list, number, type Read, text } from "#utils/read";

/** The recipes of a potion. Each makes one item from another; the numbers are for one potion. */
const readPotionRecipes = list({
  /**
   * The type of the title for which the recipe is meant. A player with a higher title that has no recipes of
   * its own gets these.
   */
  title_required: text,
  consumed_item_type: text,
  consumed_item_cost: number,
  produced_item_type: text,
  produced_item_yield: number,
  /** The gold for each piece that is made. */
  gold_cost: number,
});
export type PotionRecipe = Read<typeof readPotionRecipes>[number];

/** A recipe with its index among those that the player sees, by which the server knows it. */
export type ShownRecipe = PotionRecipe & { recipe_index: number };

/** The recipes of a potion for the player's title or, without any, those of the next lower one. */
export function recipesFor(user: UserModel, potion: ItemModel): ShownRecipe[] {
  const recipes = readPotionRecipes(potion.get("recipe_list"));
  const rankOf = (title: string): number =>
    globals.objectFactory.getTitle(title)?.getRank() ?? Number.NaN;
  const own = user.getTitle()?.getRank() ?? 0;
  const reached = recipes
    .map(({ title_required }) => rankOf(title_required))
    .filter(rank => rank <= own);
  const highest = Math.max(...reached);
  return recipes
    .filter(({ title_required }) => rankOf(title_required) === highest)
    .map((recipe, recipe_index) => ({ ...recipe, recipe_index }));
}
