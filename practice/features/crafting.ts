/*
 * Turns ingredients into items and back, and keeps track of which recipes a player knows. A recipe
 * enters `player.recipes` through its tasks, a successful free mixture or a key, and
 * `action/userecipe` demands that it is there. Free mixtures and known recipes both end in
 * `craft`, while smashing pays out an item's own parts.
 */
import type { RecipeGameTask } from "#models/RecipeGameTask";
import { award } from "../award";
import type { Call } from "../call";
import type { CatalogueRecipe } from "../catalogue/recipes";
import { feature } from "../feature";
import { owned, type Player, take } from "../player";
import { refuse, toNumber } from "../protocol";

const MOST_INGREDIENTS = 12;

/**
 * A count of 0 is falsy and so is refused like a missing one.
 */
const countOf = ({ params }: Call): number => toNumber(params.count) || refuse("How many?");

const recipeOf = ({ params, world }: Call): CatalogueRecipe =>
  world.catalogue.recipes.find(({ type }) => type === params.recipe) ??
  refuse("There is no such recipe.");

/** Takes the ingredients and hands out what they make. */
function craft(call: Call, { parts, result_type, quantity }: CatalogueRecipe, times: number): void {
  const { player, world } = call;
  // Quantities are per craft: a part needed 3 times costs 6 when `times` is 2, and the result
  // grows by the same factor.
  for (const [type, number] of Object.entries(parts))
    take(player, world.idOf(type), number * times);
  award(call, { [result_type]: quantity * times });
}

interface Task extends Omit<RecipeGameTask, "requirements"> {
  requirements: Partial<RecipeGameTask["requirements"]>;
}

interface Lesson {
  tasks: Task[];
  /** The number of tasks that are enough. */
  minimum: number;
}

/** The tasks that unlock a recipe, always the same for the same one. */
function lessonOf({ player, world }: Call, recipe: CatalogueRecipe): Lesson {
  // Everything here derives from the recipe's position in the catalogue, so reordering recipes or
  // mice changes the lessons. Position 4 asks for 25 * (1 + 0) = 25 catches and has two tasks, one
  // of which is enough. Position 3 asks for 100 catches with cheddar_cheese as its single task.
  const { mice, recipes } = world.catalogue;
  const index = recipes.indexOf(recipe);
  const mouse = mice[(index * 7) % mice.length];
  const number = 25 * (1 + (index % 4));
  // A mouse never caught has no record and counts as 0. Progress is capped below, so 40 catches
  // towards 25 show as 25.
  const caught = player.mice[mouse?.mouse_id ?? 0]?.num_catches ?? 0;
  const [loot = ""] = Object.keys(recipe.parts);
  const hunt: Task = {
    mode: "catch",
    requirements: {
      mouse_type: mouse?.type,
      ...(index % 3 === 0 && { bait_type: "cheddar_cheese" }),
    },
    number,
    progress: Math.min(caught, number),
  };
  // The progress of this task and the next is fixed at 0, so just the hunt can count towards the
  // minimum.
  const find: Task = { mode: "lootdrop", requirements: { loot }, number: 1, progress: 0 };
  const wait: Task = { mode: "baitstale", requirements: {}, number: 1, progress: 0 };
  const tasks = [[hunt], [hunt, find], [hunt, find, wait]][index % 3] ?? [];
  return { tasks, minimum: tasks.length === 2 ? 1 : tasks.length };
}

const isLearnt = ({ tasks, minimum }: Lesson): boolean =>
  tasks.filter(({ progress, number }) => progress >= number).length >= minimum;

export const crafting = feature({
  paths: {
    "get/userrecipes/all"(call) {
      const { player, world } = call;
      const { recipes } = world.catalogue;
      // Reading the list also teaches: recipes whose tasks are done by now are added first, so
      // that the filter below already includes them.
      for (const recipe of recipes) if (isLearnt(lessonOf(call, recipe))) learn(player, recipe);
      return recipes
        .filter(({ type }) => player.recipes.includes(type))
        .map(({ type, parts }) => ({ type, parts }));
    },

    "get/recipegametask/:recipe": call => lessonOf(call, recipeOf(call)),

    "action/craft"(call) {
      const { player, form, world } = call;
      const mixture = new Map([...form.record("parts")].map(([type, n]) => [type, toNumber(n)]));
      if (mixture.size === 0 || mixture.size > MOST_INGREDIENTS) refuse("The table is a mess.");
      // The whole mixture is checked before anything is taken, so a refusal here costs the player
      // nothing.
      for (const [type, number] of mixture)
        if (number < 1 || owned(player, world.idOf(type)) < number)
          refuse("You don't have enough of these ingredients.");
      // The match is exact in kinds and amounts. For a recipe of 2 and 1, a mixture of 4 and 2
      // finds nothing, nor does one with an extra ingredient.
      const recipe = world.catalogue.recipes.find(
        ({ parts }) =>
          Object.keys(parts).length === mixture.size &&
          Object.entries(parts).every(([type, number]) => mixture.get(type) === number),
      );
      // A failed mixture is an ordinary answer, not a refusal, and the ingredients stay with the
      // player.
      if (!recipe)
        return {
          requests: {
            success: false,
            title: "That didn't work!",
            message: "It smells, it bubbles, and then it is just what it was. Try another mixture.",
          },
        };
      craft(call, recipe, 1);
      learn(player, recipe);
      const { result_type, quantity } = recipe;
      return { requests: { success: true, itemType: result_type, amount: quantity } };
    },

    "action/smash/:item/:count"(call) {
      const { player, params, world } = call;
      const item = world.findItem(params.item) ?? refuse("There is no such item.");
      const count = countOf(call);
      const armed: unknown[] = Object.values(player.trap);
      // One piece of an armed item must remain: with 3 owned, smashing 2 passes and smashing 3 is
      // refused.
      if (armed.includes(item.item_id) && owned(player, item.item_id) <= count)
        refuse(`${item.name} is part of your trap.`);
      const parts = Object.entries(item.parts ?? {});
      if (parts.length === 0) refuse(`${item.name} can't be smashed.`);
      take(player, item.item_id, count);
      // Smashing 4 items that each have 2 of a part yields 8 of it.
      award(call, Object.fromEntries(parts.map(([type, number]) => [type, number * count])));
    },

    "action/userecipe/:recipe/:count"(call) {
      const recipe = recipeOf(call);
      if (!call.player.recipes.includes(recipe.type)) refuse("You don't know this recipe yet.");
      craft(call, recipe, countOf(call));
    },

    "action/userecipeunlockkey/:recipe"(call) {
      const { player } = call;
      const recipe = recipeOf(call);
      if (player.recipe_keys < 1) refuse("You have no key for this recipe.");
      player.recipe_keys -= 1;
      learn(player, recipe);
    },
  },
});

/**
 * The check keeps each recipe in the list once, although `learn` runs again at every listing and
 * every successful mixture.
 */
function learn({ recipes }: Player, { type }: CatalogueRecipe): void {
  if (!recipes.includes(type)) recipes.push(type);
}
