/*
 * Opens convertible items and pours potions, turning things that the player owns into others. Both
 * actions check the item and the count, take what is used up and then award what comes of it.
 * `open` decides what an item holds and gives back rewards, other fields for the answer, or both.
 * `recipesFor` picks the recipes that fit the player's title, and the client's recipe number
 * counts within that choice.
 */
import type { PotionRecipe } from "#models/potionRecipes";
import { award } from "../award";
import type { Call } from "../call";
import type { CatalogueItem } from "../catalogue/items/lines";
import { AURAS, contentsOf, type Opened } from "../contents";
import { feature, own } from "../feature";
import { placeHere, statsHere } from "../here";
import { lengthenShield, pay, take } from "../player";
import { refuse, toNumber } from "../protocol";
import { rankOf } from "../titles";

/** The number in the path, which is at least one. */
function countOf({ params }: Call): number {
  const count = toNumber(params.count);
  // A count that is NaN fails this comparison too and is refused.
  return count > 0 ? count : refuse("How many?");
}

/** The potion's recipes for the player's title; without any, those of the next lower title that has some. */
function recipesFor({ player, world }: Call, recipes: PotionRecipe[]): PotionRecipe[] {
  const { titles } = world.catalogue;
  const { title_id } = rankOf(player.user.points, titles);
  const rank = titles.findIndex(title => title.title_id === title_id);
  // Needs the titles in rising order: a player at rank 5 with recipes for ranks 1 and 3 gets those
  // for rank 3 alone. The player's own title is included in the slice.
  const title = titles
    .slice(0, rank + 1)
    .findLast(({ type }) => recipes.some(recipe => recipe.title_required === type));
  return recipes.filter(recipe => recipe.title_required === title?.type);
}

/** Opens an item. Its place can have other contents for it than the rest of the kingdom. */
function open(call: Call, item: CatalogueItem, count: number): Opened {
  // The first source that knows the item wins: the place, then the features in their order, the
  // shield, the auras, and the general contents last.
  const { player, world } = call;
  const openHere = own(placeHere(player, world).opens, item.type);
  if (openHere) return openHere(statsHere(player, world), call, count);
  for (const { opens } of world.features) {
    const openAnywhere = own(opens, item.type);
    if (openAnywhere) return openAnywhere(call, count);
  }
  if (item.golden_shield_seconds) {
    lengthenShield(player, call.now, count * item.golden_shield_seconds);
    return {};
  }
  const gift = AURAS[item.type];
  if (gift) {
    player.user.aura[item.type] = gift.aura;
    return { aura_custom_message: gift.message };
  }
  // The contents of one item times the count: 2 of a thing in each of 3 items make 6.
  return {
    rewards: Object.fromEntries(
      Object.entries(contentsOf(item.type)).map(([type, quantity]) => [type, quantity * count]),
    ),
  };
}

/** Opens items and pours potions. */
export const itemUse = feature({
  paths: {
    "action/useconvertible/:item/:count"(call) {
      const { player, world, params } = call;
      const item = world.findItem(params.item) ?? refuse("There is no such item.");
      if (item.classification !== "convertible") refuse(`${item.name} can't be opened.`);
      const count = countOf(call);
      take(player, item.item_id, count);
      // An opener that returns `rewards` must leave the award to this action, or they would be
      // given twice. One that returns none has to make its changes to the player itself.
      const { rewards, ...others } = open(call, item, count);
      if (!rewards) return others;
      award(call, rewards);
      return {
        ...others,
        rewards: Object.entries(rewards).map(([type, quantity]) => ({ type, quantity })),
      };
    },

    /** `recipe` is the index among the recipes that the player sees. */
    "action/usepotion/:uh/:potion/:count/:recipe"(call) {
      const { player, world, params } = call;
      if (params.uh !== player.user.uh) refuse("This potion is somebody else's.");
      const potion = world.findItem(params.potion) ?? refuse("There is no such potion.");
      // A number beyond the filtered list gives undefined and is refused below.
      const recipe = recipesFor(call, potion.recipe_list ?? [])[toNumber(params.recipe)];
      if (!recipe) refuse("This potion does nothing for you.");
      const count = countOf(call);
      // The ingredient is charged by potions poured, gold by items made. With 3 potions, a yield
      // of 2, an ingredient cost of 5 and a gold cost of 1.5, 6 items are made for 15 ingredients
      // and 9 gold. Gold is rounded down once, on the total.
      const made = count * recipe.produced_item_yield;
      take(player, potion.item_id, count);
      take(player, world.idOf(recipe.consumed_item_type), count * recipe.consumed_item_cost);
      pay(player, Math.floor(made * recipe.gold_cost));
      award(call, { [recipe.produced_item_type]: made });
      return { product: [{ type: recipe.produced_item_type, quantity: made }] };
    },
  },
});
