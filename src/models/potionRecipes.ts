import { globals } from "#globals";
import type { ItemModel, PotionRecipe } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { toList } from "#utils/ObjectUtil";

/** A recipe with its index among those that the player sees, by which the server knows it. */
export type ShownRecipe = PotionRecipe & { recipe_index: number };

/** The recipes of a potion for the player's title or, without any, those of the next lower one. */
export function recipesFor(user: UserModel, potion: ItemModel): ShownRecipe[] {
  const recipes = toList(potion.get("recipe_list"));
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
