/*
 * Runs a hut whose two cauldrons turn ingredients into cheese or extract over a number of hunts.
 * The quest calls start, queue, finish or cancel brews, hunted counts the boiling ones down, and
 * finish hands out the yield and lets the next queued brew follow. Extract brews also raise
 * brewed, which is held against STEPS[claimed] to open rewards. Flags such as is_queue_full and
 * can_claim are worked out in update, and brew_recipe and claim_reward rely on them, so update
 * must run between a change and the next call.
 */
import type {
  BoilingCauldron,
  BoilingCauldronLocationStats,
  BrewRecipe,
  BrewRewardStep,
} from "#models/locationStats/halloween_event_location";
import { award } from "../award";
import { place, times, type Visit } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import type { World } from "../world";

interface Portion {
  type: string;
  quantity: number;
}
/** A place of a queue. Null: it is empty. */
interface QueuedBrew {
  type: string | null;
  name: string;
  yield: Portion[] | null;
  brew_time: number;
}
interface Cauldron extends Omit<BoilingCauldron, "recipe_yield" | "queue"> {
  slot: number;
  recipe_yield: Portion[] | null;
  queue: QueuedBrew[];
}

type Told = BoilingCauldronLocationStats;
/**
 * The recipes and the reward track are partial because they start blank and stay so until update
 * fills them.
 */
interface Hut extends Omit<Told, "cauldrons" | "recipes" | "reward_track"> {
  cauldrons: Cauldron[];
  recipes: Partial<Told["recipes"]>;
  reward_track: Partial<Told["reward_track"]>;
  /** The number of batches so far, and the steps whose rewards have been claimed. */
  brewed: number;
  /**
   * Doubles as the index in STEPS of the next reward to claim, so it must grow by one at a time.
   */
  claimed: number;
}

/**
 * The order matters: hunted uses a cheese's place in this list to find the ingredient of the tier
 * after it.
 */
const TIERS = [1, 2, 3, 4].map(tier => `cauldron_tier_${tier}`);
const REAGENT = "cauldron_instant_finish_stat_item";
const INCENSE = "insidious_incense_stat_item";
const BASE = "cauldron_potion_ingredient_stat_item";
const EXTRACT = "halloween_extract_stat_item";
const PLACES = 3;

const ingredientOf = (tier: string): string => `${tier}_ingredient_stat_item`;
const cheeseOf = (tier: string): string => `${tier}_cheese`;

interface Recipe {
  cost: [type: string, quantity: number];
  yields: [type: string, quantity: number];
  hunts: number;
}

const RECIPES: Record<string, Recipe> = {
  cauldron_tier_1_recipe: {
    cost: [ingredientOf("cauldron_tier_1"), 8],
    yields: [cheeseOf("cauldron_tier_1"), 10],
    hunts: 2,
  },
  cauldron_tier_2_recipe: {
    cost: [ingredientOf("cauldron_tier_2"), 8],
    yields: [cheeseOf("cauldron_tier_2"), 10],
    hunts: 3,
  },
  cauldron_tier_3_recipe: {
    cost: [ingredientOf("cauldron_tier_3"), 8],
    yields: [cheeseOf("cauldron_tier_3"), 8],
    hunts: 4,
  },
  cauldron_tier_4_recipe: {
    cost: [ingredientOf("cauldron_tier_4"), 8],
    yields: [cheeseOf("cauldron_tier_4"), 6],
    hunts: 5,
  },
  halloween_extract_cauldron_recipe: { cost: [BASE, 10], yields: [EXTRACT, 1], hunts: 5 },
};

/** Prices of the hut's shop: type → the price of one. */
export const HUT_OFFERS: Record<string, Recipe["cost"]> = {
  monkey_fling_potion: [ingredientOf("cauldron_tier_1"), 15],
  riftiago_potion: [ingredientOf("cauldron_tier_2"), 12],
  super_power_trinket: [ingredientOf("cauldron_tier_3"), 4],
  "2014_spooky_shuffle_admission_ticket_stat_item": [EXTRACT, 2],
};

const GUESTS = ["pumpkin_carver", "cauldron_stirrer"];
const MICE: Record<string, string[]> = {
  cauldron_tier_1_cheese: ["bone_collector", "tombstone_polisher", ...GUESTS],
  cauldron_tier_2_cheese: ["lab_assistant", "sleepless_ghost", "cauldron_stirrer"],
  cauldron_tier_3_cheese: ["monster", "moonlit_howler"],
  cauldron_tier_4_cheese: ["crypt_countess"],
};

/** The steps of the rewards: the number of batches in all, and the rewards. */
const STEPS: [batches: number, ...rewards: [type: string, quantity: number][]][] = [
  [1, ["gold_stat_item", 5000], ["cauldron_tier_2_cheese", 5], [REAGENT, 2]],
  [2, ["super_brie_cheese", 10], [INCENSE, 10], ["cauldron_tier_3_cheese", 5]],
  [4, ["rare_map_dust_stat_item", 1], ["super_power_trinket", 10], [REAGENT, 5]],
  [7, ["large_gift", 2], ["super_brie_cheese", 25], ["cauldron_tier_4_cheese", 10]],
  [11, ["festive_ultimate_luck_power_trinket", 5], ["gold_stat_item", 50_000], [REAGENT, 10]],
  [16, ["golden_shield_convertible", 1], ["super_brie_cheese", 60], ["large_gift", 5]],
];

const portion = ({ findItem }: World, [type, quantity]: [string, number]) => ({
  type,
  name: findItem(type)?.name ?? "",
  quantity,
});

/**
 * One object stands in all the empty places, so a place must be replaced and not written to.
 */
const EMPTY: QueuedBrew = { type: null, name: "", yield: null, brew_time: 0 };
/** A queue for the client: filled from its middle, and always of the same length. */
const asQueue = (brews: QueuedBrew[]): QueuedBrew[] => [
  ...brews,
  ...times(PLACES - brews.length, "").map(() => EMPTY),
];
/**
 * Drops the padding. Brews sit at the front of the queue, so an index here is also the index in
 * the full queue.
 */
const waiting = ({ queue }: Cauldron) => queue.filter(({ type }) => type);

const idle = (slot: number): Cauldron => ({
  slot,
  is_brewing: false,
  recipe_name: "",
  brew_time: 0,
  recipe_cost: [],
  recipe_yield: null,
  can_brew_anything: true,
  is_queue_full: false,
  queue: asQueue([]),
});

/**
 * Starts a brew and leaves the queue alone, so the caller must have taken this brew off it. The
 * cost isn't taken here, since it was paid when the brew was ordered. An unknown type changes
 * nothing.
 */
function begin(cauldron: Cauldron, type: string, world: World): void {
  const recipe = RECIPES[type];
  if (!recipe) return;
  Object.assign(cauldron, {
    is_brewing: true,
    recipe_name: world.findItem(recipe.yields[0])?.name,
    brew_time: recipe.hunts,
    recipe_cost: [portion(world, recipe.cost)],
    recipe_yield: [portion(world, recipe.yields)],
  });
}

/** Empties a cauldron. The next brew of its queue follows. */
function empty(cauldron: Cauldron, world: World): void {
  // Read the queue first, since idle replaces it with empty places. With brews A, B and C waiting,
  // A starts to boil and the queue becomes B, C, empty.
  const [next, ...rest] = waiting(cauldron);
  Object.assign(cauldron, idle(cauldron.slot), { queue: asQueue(rest) });
  if (next?.type) begin(cauldron, next.type, world);
}

/**
 * Only an extract brew counts towards the reward track, and it counts as one whatever its
 * quantity. The yield has to be paid out before empty clears recipe_yield.
 */
function finish(hut: Hut, cauldron: Cauldron, visit: Visit): void {
  for (const made of cauldron.recipe_yield ?? []) {
    award(visit, { [made.type]: made.quantity });
    if (made.type === EXTRACT) hut.brewed += 1;
  }
  empty(cauldron, visit.world);
}

/**
 * The callers use the result unchecked, so refuse must end the call for a slot other than 0 or 1.
 */
const cauldronOf = (hut: Hut, slot: number): Cauldron =>
  hut.cauldrons[slot] ?? refuse("There are only two cauldrons.");

export const halloween_event_location = place<Hut>({
  first: {
    cauldrons: [
      idle(0),
      {
        ...idle(1),
        is_brewing: true,
        recipe_name: "Evil Extract",
        brew_time: 5,
        recipe_cost: [{ type: BASE }],
        recipe_yield: [{ type: EXTRACT, quantity: 1 }],
      },
    ],
    recipes: {},
    items: {},
    mice: Object.fromEntries(
      Object.entries(MICE).map(([cheese, types]) => [cheese, types.map(type => ({ type }))]),
    ),
    reward_track: {},
    is_fuel_enabled: false,
    is_shutdown: false,
    is_final_shutdown: false,
    brewed: 0,
    claimed: 0,
  },
  states: {
    "both boil": {
      is_fuel_enabled: true,
      cauldrons: [1, 2].map((tier, slot) => ({
        ...idle(slot),
        is_brewing: true,
        recipe_name: "Cheese",
        brew_time: 2,
        recipe_cost: [{ type: ingredientOf(`cauldron_tier_${tier}`), quantity: 8 }],
        recipe_yield: [{ type: cheeseOf(`cauldron_tier_${tier}`), quantity: 10 }],
        queue: asQueue(
          [1, 2, 3].slice(slot).map(each => ({
            type: `cauldron_tier_${each}_recipe`,
            name: "Cheese",
            yield: [{ type: cheeseOf(`cauldron_tier_${each}`), quantity: 10 }],
            brew_time: 3,
          })),
        ),
      })),
    },
    "a reward waits": { brewed: 2 },
    "last days": { is_shutdown: true, is_final_shutdown: true, brewed: 16, claimed: STEPS.length },
  },
  supplies: {
    [REAGENT]: 4,
    [INCENSE]: 25,
    [BASE]: 24,
    [ingredientOf("cauldron_tier_1")]: 60,
    [ingredientOf("cauldron_tier_2")]: 30,
    [ingredientOf("cauldron_tier_3")]: 6,
    cauldron_tier_1_cheese: 40,
    cauldron_tier_2_cheese: 12,
    // This item is still to be found.
    [ingredientOf("cauldron_tier_4")]: 0,
    cauldron_tier_3_cheese: 0,
    cauldron_tier_4_cheese: 0,
    [EXTRACT]: 0,
  },

  update(hut, { player, world }) {
    const canPay = ([type, quantity]: Recipe["cost"]) =>
      owned(player, world.idOf(type)) >= quantity;
    const describe = (type: string, cost: Recipe["cost"], made: Recipe["yields"]): BrewRecipe => ({
      type,
      name: world.findItem(made[0])?.name ?? "",
      brew_time: RECIPES[type]?.hunts ?? 0,
      cost: [portion(world, cost)],
      yield: [portion(world, made)],
    });
    const canBrewAnything = Object.values(RECIPES).some(({ cost }) => canPay(cost));
    for (const cauldron of hut.cauldrons) {
      // This loop must come before the items below, which read is_queue_full. An idle cauldron is
      // never full, so an order for it can start at once.
      cauldron.is_queue_full = cauldron.is_brewing && waiting(cauldron).length === PLACES;
      // False for a boiling cauldron even when its queue has room; whether a brew can be queued
      // shows in can_brew_0 and can_brew_1.
      cauldron.can_brew_anything = !cauldron.is_brewing && canBrewAnything;
    }
    const [first, second] = hut.cauldrons;
    // After the last claim there is no step: the goal is 0, the item null and the track complete.
    // With three batches brewed and two steps claimed, the goal is 4 and the progress 3, so
    // nothing can be claimed yet.
    const step = STEPS[hut.claimed];
    const goal = step?.[0] ?? 0;
    // The smoke ends by itself when the incense runs out or the hut shuts down, and new incense
    // doesn't light it again. The items are keyed by what a recipe yields, not by the recipe.
    Object.assign(hut, {
      is_fuel_enabled:
        hut.is_fuel_enabled && !hut.is_shutdown && owned(player, world.idOf(INCENSE)) > 0,
      recipes: {
        cheese: Object.entries(RECIPES).map(([type, { cost, yields }]) =>
          describe(type, cost, yields),
        ),
        potion: Object.entries(HUT_OFFERS).map(([type, cost]) => describe(type, cost, [type, 1])),
      },
      items: Object.fromEntries(
        Object.values(RECIPES).map(({ cost, yields: [type] }) => [
          type,
          {
            can_brew_0: canPay(cost) && !first?.is_queue_full,
            can_brew_1: canPay(cost) && !second?.is_queue_full,
          },
        ]),
      ),
      reward_track: {
        item: step ? { type: step[1]?.[0] } : null,
        can_claim: step !== undefined && hut.brewed >= goal,
        is_complete: step === undefined,
        progress: Math.min(hut.brewed, goal),
        goal,
      },
    });
  },

  lure: (_hut, { bait }) => MICE[bait] ?? GUESTS,

  /** A better cheese attracts the mice with the ingredients of the next one. */
  hunted(hut, hunt) {
    // The cauldrons boil on through missed hunts, so they come before the check for a catch.
    // is_shutdown ends the loot and the smoke, is_final_shutdown the boiling.
    const { player, world, bait, isCaught, find } = hunt;
    if (!hut.is_final_shutdown)
      for (const cauldron of hut.cauldrons) {
        if (!cauldron.is_brewing) continue;
        cauldron.brew_time -= 1;
        // This may start the next queued brew, which keeps its full time until the next hunt, as
        // the loop doesn't visit the same cauldron again.
        if (cauldron.brew_time <= 0) finish(hut, cauldron, hunt);
      }
    if (hut.is_shutdown) return;
    const isSmoking = hut.is_fuel_enabled && owned(player, world.idOf(INCENSE)) > 0;
    if (isSmoking) take(player, world.idOf(INCENSE));
    if (!isCaught) return;
    // Any other bait gives -1 + 1 = 0, which picks the first ingredient and no BASE. The tier 2
    // cheese gives 2 and so the third ingredient: with smoke, 3 * 2 = 6 of it and 2 * 2 = 4 of
    // BASE. The tier 4 cheese is held at the last ingredient.
    const tier = TIERS.findIndex(each => cheeseOf(each) === bait) + 1;
    const times = isSmoking ? 2 : 1;
    find(ingredientOf(TIERS[Math.min(tier, TIERS.length - 1)] ?? ""), 3 * times);
    if (tier > 0) find(BASE, tier * times);
  },

  quests: {
    halloween_boiling_cauldron: {
      // The price is taken when the brew is ordered, even if it has to wait, which is why
      // remove_from_queue gives it back.
      brew_recipe(hut, { player, world, form }) {
        const type = form.text("recipe_type");
        const recipe = RECIPES[type] ?? refuse("Nobody knows that recipe.");
        const cauldron = cauldronOf(hut, form.number("slot"));
        if (cauldron.is_queue_full) refuse("Nothing more fits on the shelf.");
        take(player, world.idOf(recipe.cost[0]), recipe.cost[1]);
        if (!cauldron.is_brewing) return begin(cauldron, type, world);
        const made = portion(world, recipe.yields);
        const brew = { type, name: made.name, yield: [made], brew_time: recipe.hunts };
        cauldron.queue = asQueue([...waiting(cauldron), brew]);
      },
      instant_finish_brew(hut, call) {
        const cauldron = cauldronOf(hut, call.form.number("slot"));
        if (!cauldron.is_brewing) refuse("Nothing boils there.");
        // One reagent for each hunt still to go: a brew with 3 left costs 3. The price must be
        // read before finish resets brew_time.
        take(call.player, call.world.idOf(REAGENT), cauldron.brew_time);
        finish(hut, cauldron, call);
      },
      remove_from_queue(hut, { player, world, form }) {
        const cauldron = cauldronOf(hut, form.number("cauldron_slot"));
        const index = form.number("queue_slot");
        // An index beyond the waiting brews finds no cost and is refused below.
        const cost = RECIPES[waiting(cauldron)[index]?.type ?? ""]?.cost;
        if (!cost) return refuse("That place is empty.");
        cauldron.queue = asQueue(waiting(cauldron).filter((_, at) => at !== index));
        award({ player, world }, { [cost[0]]: cost[1] });
      },
      // Gives nothing back for the brew that boiled, and the next one in the queue starts at once.
      cancel_brew(hut, { world, form }) {
        const cauldron = cauldronOf(hut, form.number("slot"));
        if (!cauldron.is_brewing) refuse("Nothing boils there.");
        empty(cauldron, world);
      },
      claim_reward(hut, call) {
        const [, main, ...additional] = STEPS[hut.claimed] ?? refuse("You have had it all.");
        if (!hut.reward_track.can_claim || !main) return refuse("Brew some more first.");
        hut.claimed += 1;
        // The pairs become one record, so a type named twice in a step would keep only its last
        // quantity.
        award(call, Object.fromEntries([main, ...additional]));
        const describe = ([type, quantity]: [string, number]) => ({ type, quantity });
        return {
          rewards: { main_reward: describe(main), additional_rewards: additional.map(describe) },
        };
      },
      // The states follow the claims and not the batches: a step stays locked until the one before
      // it is claimed, even if enough batches have been brewed.
      get_rewards_track: hut => ({
        reward_track_data: STEPS.map(
          ([num_required, ...rewards], index): BrewRewardStep => ({
            is_complete: index < hut.claimed,
            is_active: index === hut.claimed,
            is_locked: index > hut.claimed,
            num_required,
            batches: num_required === 1 ? "batch" : "batches",
            items: rewards.map(([type, quantity]) => ({ type, quantity })),
          }),
        ),
      }),
      toggle_fuel(hut, { player, world }) {
        if (hut.is_shutdown) refuse("The smoke drives nobody mad any more.");
        // The stock matters only for lighting, so a player without incense can still put the smoke
        // out.
        if (!hut.is_fuel_enabled && owned(player, world.idOf(INCENSE)) === 0)
          refuse("You have none to light.");
        hut.is_fuel_enabled = !hut.is_fuel_enabled;
      },
    },
  },
});
