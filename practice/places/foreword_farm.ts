/*
 * Grows plants in up to three plots, a step with each catch, and collects the ripe ones in a bin
 * until the player claims them. A plot stores its plant, its height and its queue; `update`
 * derives the rest, first the shared forest values and then the plots, which read them. Hunts move
 * plants from plot to bin and pull the next one out of the queue. The quests plant, cancel and
 * claim, and rely on flags from the last update such as `can_plant_anything`.
 */
import type {
  ForewordFarmLocationStats,
  ForewordFarmPlot,
  ForewordFarmRecipe,
} from "#models/locationStats/foreword_farm";
import type { Call } from "../call";
import { place, times, type Visit } from "../place";
import { give, owned, take } from "../player";
import { refuse } from "../protocol";
import type { Written } from "../written";
import { burn, FOREST_QUEST, FOREST_RECORD, firstForest, isBuilt, updateForest } from "./forest";

/** A plot with its plant and its queue, from which everything else is worked out. */
interface Plot extends Partial<ForewordFarmPlot> {
  /**
   * Falsy while nothing grows; the methods below test it that way.
   */
  type: string;
  /** The plant's height in centimetres. */
  grown: number;
  /**
   * Oldest first: planting pushes at the end, and ripening or cancelling shifts from the front.
   * These plants are paid for already.
   */
  waiting: string[];
}

/**
 * Swaps the plots for `Plot`, whose derived fields are optional because they are there only after
 * `updatePlot` has run.
 */
type Farm = Omit<Written<ForewordFarmLocationStats>, "plots"> & {
  plots: Plot[];
  /** The types of the plants in the bin. */
  ripe: string[];
};

const SEED = "papyrus_seed_stat_item";
const MULCH = "mythical_mulch_stat_item";
const PAPER = "parable_papyrus_stat_item";
const COIN = "crop_coin_stat_item";
const ESSENCE = "magic_essence_craft_item";

/**
 * A plant is ripe at this height. At the plain 20cm per catch that takes 15 catches.
 */
const HEIGHT = 300;
const GROWTH = 20;
/**
 * Counts only the plants that wait, so a plot holds up to three with the one that grows.
 */
const QUEUE = 2;
const NAMES: Record<string, string> = {
  [SEED]: "Papyrus Seed",
  [MULCH]: "Mythical Mulch",
  [PAPER]: "Parable Papyrus",
  [COIN]: "Crop Coin",
  [ESSENCE]: "Magic Essence",
};

/**
 * Turns two short maps into the shapes of the record: a list for the cost, an object by item for
 * the yield. An item needs an entry in `NAMES`, or its name stays blank.
 */
const recipe = (
  type: string,
  name: string,
  cost: Record<string, number>,
  harvest: Record<string, number>,
): ForewordFarmRecipe => ({
  type,
  name: `${name} Plant`,
  cost: Object.entries(cost).map(([item, quantity]) => ({
    type: item,
    quantity,
    name: NAMES[item] ?? "",
  })),
  yield: Object.fromEntries(
    Object.entries(harvest).map(([item, quantity]) => [
      item,
      { quantity, name: NAMES[item] ?? "" },
    ]),
  ),
  max_growth: HEIGHT,
});

/**
 * A magic plant costs essence on top and yields twice as much as its plain counterpart, such as 16
 * and 8 instead of 8 and 4. The type names matter: `describePests` looks for "magic" and
 * "legendary" in them.
 */
const RECIPES = [
  recipe("ordinary_farm_plant", "Ordinary Papyrus", { [SEED]: 10 }, { [PAPER]: 8, [COIN]: 4 }),
  recipe("legendary_farm_plant", "Legendary Papyrus", { [MULCH]: 20 }, { [PAPER]: 18, [COIN]: 8 }),
  recipe(
    "twisted_legendary_farm_plant",
    "Twisted Legendary Papyrus",
    { [SEED]: 30, [MULCH]: 30 },
    { [PAPER]: 45, [COIN]: 20 },
  ),
  recipe(
    "ordinary_magic_farm_plant",
    "Magic Ordinary Papyrus",
    { [SEED]: 10, [ESSENCE]: 1 },
    { [PAPER]: 16, [COIN]: 8 },
  ),
  recipe(
    "legendary_magic_farm_plant",
    "Magic Legendary Papyrus",
    { [MULCH]: 20, [ESSENCE]: 2 },
    { [PAPER]: 36, [COIN]: 16 },
  ),
  recipe(
    "twisted_legendary_magic_farm_plant",
    "Magic Twisted Legendary Papyrus",
    { [SEED]: 30, [MULCH]: 30, [ESSENCE]: 3 },
    { [PAPER]: 90, [COIN]: 40 },
  ),
];

const findRecipe = (type: string): ForewordFarmRecipe | undefined =>
  RECIPES.find(each => each.type === type);

const costOf = (type: string) => findRecipe(type)?.cost ?? [];

/**
 * The default array is made anew with each call, so two empty plots never share a queue.
 */
const bed = (type = "", grown = 0, waiting: string[] = []): Plot => ({ type, grown, waiting });

/**
 * Fuel doubles the sum, upgrades included. With both upgrades and fuel it is (20 + 10 + 10) × 2 =
 * 80cm, so a new plant is ripe after 4 catches.
 */
const growthOf = (farm: Farm): number =>
  (GROWTH + (isBuilt(farm, "hire_farmhands") ? 10 : 0) + (isBuilt(farm, "well_water") ? 10 : 0)) *
  (farm.is_fuel_enabled ? 2 : 1);

function updatePlot(farm: Farm, plot: Plot, slot_num: number, { player, world }: Visit): void {
  const { type, grown, waiting } = plot;
  // Slots count from 0 and upgrades from 1: slot 1 looks for `farm_plot_2`. For slot 0 there is no
  // upgrade to find, which leaves the first plot unlocked.
  const upgrade = farm.upgrades.find(each => each.type === `farm_plot_${slot_num + 1}`);
  const is_locked = upgrade !== undefined && !upgrade.is_unlocked;
  const isFull = waiting.length >= QUEUE;
  // True if the bag pays for at least one recipe, whichever that is.
  const hasSeeds = RECIPES.some(({ cost }) =>
    cost.every(each => owned(player, world.idOf(each.type)) >= each.quantity),
  );
  const part = grown / HEIGHT;
  // A full queue blocks planting only while something grows. For a plant of 200cm at 20cm per
  // catch, this gives 5 catches, 66 percent, image 3 and a scale of about 0.92.
  Object.assign(plot, {
    is_locked,
    can_unlock: Boolean(upgrade?.can_unlock),
    is_growing: type !== "",
    can_plant_anything: !is_locked && hasSeeds && !(type && isFull),
    can_cancel: type !== "",
    is_queue_full: isFull,
    has_queue: waiting.length > 0,
    queue: waiting.map((each, index) => ({ type: each, index })),
    plant: { type, name: findRecipe(type)?.name ?? "" },
    num_catches_remaining: type ? Math.ceil((HEIGHT - grown) / growthOf(farm)) : 0,
    growth_percent: Math.floor(100 * part),
    image_state: Math.min(4, 1 + Math.floor(part * 4)),
    image_scale: 0.75 + part / 4,
    has_enriched_soil: isBuilt(farm, "well_water"),
    has_pollinator: isBuilt(farm, "pruning"),
  } satisfies ForewordFarmPlot);
}

function describePests(plants: string[]): string {
  // Has to come before the next test, since three `legendary_magic_farm_plant` pass both. `lure`
  // waits for this very word.
  if (plants.length === 3 && plants.every(type => type.includes("magic"))) return "boss";
  if (plants.length === 3 && plants.every(type => type.includes("legendary")))
    return "three_papyrus";
  return ["no_plants", "one_plant", "two_plants", "three_plants"][plants.length] ?? "";
}

const findPlot = (farm: Farm, { form }: Call): Plot =>
  farm.plots[form.number("slot_num")] ?? refuse("There is no such plot.");

/** Gives back half of the price and, for a plant that has grown, less. */
function refund({ player, world }: Call, type: string, share: number): void {
  // Rounds down item by item, so half of a single essence is nothing. The queue passes a share of
  // 1 and gets the whole price back.
  for (const each of costOf(type))
    give(player, world.idOf(each.type), Math.floor(each.quantity * share));
}

export const foreword_farm = place<Farm>({
  record: FOREST_RECORD,
  first: {
    ...firstForest,
    plots: [bed("legendary_farm_plant", 200, ["ordinary_farm_plant"]), bed(), bed()],
    recipes: RECIPES,
    ripe: [],
    harvest_bin: { can_claim: false, num_plants: 0 },
    mice_state: "",
    growth_amount: GROWTH,
  },
  states: {
    "full of pests": {
      plots: [
        bed("ordinary_magic_farm_plant", 80),
        bed("legendary_magic_farm_plant", 180, ["legendary_farm_plant"]),
        bed("twisted_legendary_magic_farm_plant", 280, [
          "ordinary_farm_plant",
          "ordinary_farm_plant",
        ]),
      ],
      ripe: ["ordinary_farm_plant", "ordinary_farm_plant", "legendary_farm_plant"],
      is_fuel_enabled: true,
      upgrades: firstForest.upgrades.map(upgrade => ({
        ...upgrade,
        is_unlocked: upgrade.environment === "foreword_farm" || upgrade.is_unlocked,
      })),
    },
    empty: { plots: [bed(), bed(), bed()] },
  },
  supplies: {
    [SEED]: 64,
    [MULCH]: 75,
    [PAPER]: 12,
    [COIN]: 34,
    condensed_creativity_stat_item: 40,
    magic_essence_craft_item: 12,
    super_brie_cheese: 20,
  },

  update(farm, visit) {
    // Goes first, because it settles the fuel flag and each upgrade's `can_unlock`, which the
    // plots and the growth then read.
    updateForest("foreword_farm", farm, visit);
    for (const [index, plot] of farm.plots.entries()) updatePlot(farm, plot, index, visit);
    // `type || []` makes `flatMap` skip idle plots, so only growing plants count for the mice.
    Object.assign(farm, {
      growth_amount: growthOf(farm),
      mice_state: describePests(farm.plots.flatMap(({ type }) => type || [])),
      harvest_bin: { can_claim: farm.ripe.length > 0, num_plants: farm.ripe.length },
    });
  },

  lure({ mice_state }, { bait }) {
    if (bait.endsWith("super_brie_cheese")) return ["crazed_cultivator"];
    return [
      "crop_troll",
      "plot_hole",
      ...(mice_state === "boss" ? times(3, "monstrous_midge") : ["comma"]),
    ];
  },

  hunted(farm, visit) {
    const { isCaught, chance, find } = visit;
    // Burns before the look at `isCaught`, so a miss costs fuel as well. Inside this method
    // `times` is this number and hides the imported function.
    const times = burn(farm, visit);
    if (!isCaught) return;
    const growth = growthOf(farm);
    for (const plot of farm.plots) {
      if (!plot.type) continue;
      // Height beyond 300 is lost: 280 + 80 ripens the plant, and the next one starts at 0. So a
      // plot gives one plant per catch at most.
      plot.grown += growth;
      if (plot.grown < HEIGHT) continue;
      farm.ripe.push(plot.type);
      plot.type = plot.waiting.shift() ?? "";
      plot.grown = 0;
    }
    find(SEED, times * (2 + Math.floor(chance() * 4)));
    if (chance() < 0.5) find(MULCH, times * 2);
  },

  quests: {
    folklore_forest: FOREST_QUEST,
    foreword_farm: {
      claim_harvest(farm, { player, world }) {
        if (farm.ripe.length === 0) refuse("The bin is empty.");
        const isPruned = isBuilt(farm, "pruning");
        const groups = [...new Set(farm.ripe)].map(type => {
          // `yield` is a reserved word in modules and needs another name here.
          const { name = "", yield: gives = {} } = findRecipe(type) ?? {};
          const quantity = farm.ripe.filter(each => each === type).length;
          const items = Object.entries(gives).map(([item, each]) => {
            // Pruning doubles the papyrus but not the coins: two ordinary plants give 8 × 2 × 2 =
            // 32 papyrus and 4 × 2 = 8 coins.
            const isBoosted = isPruned && item === PAPER;
            return {
              type: item,
              name: each.name,
              quantity: each.quantity * quantity * (isBoosted ? 2 : 1),
              boosts: isBoosted ? [{ thumbnail: "/images/item/pruning.svg" }] : [],
            };
          });
          for (const item of items) give(player, world.idOf(item.type), item.quantity);
          return { type, quantity, name, items };
        });
        // Emptied once the groups are made, which are the only account of the harvest that the
        // answer can give.
        farm.ripe = [];
        return { foreword_farm_harvest_bin: groups };
      },
      start_growing(farm, call) {
        const plot = findPlot(farm, call);
        const type = call.form.text("plant_type");
        if (!findRecipe(type)) refuse("Nobody has ever seen such a plant.");
        if (!plot.can_plant_anything) refuse("There is no room in that plot.");
        // The price is due now, even if the plant only joins the queue.
        for (const each of costOf(type))
          take(call.player, call.world.idOf(each.type), each.quantity);
        if (plot.type) plot.waiting.push(type);
        else Object.assign(plot, { type, grown: 0 });
      },
      cancel_current_plant(farm, call) {
        const plot = findPlot(farm, call);
        if (!plot.type) refuse("Nothing grows there.");
        // A legendary plant of 200cm has a share of (1 − 200/300) / 2, a sixth, so 3 of its 20
        // mulch come back.
        refund(call, plot.type, (1 - plot.grown / HEIGHT) / 2);
        Object.assign(plot, { type: plot.waiting.shift() ?? "", grown: 0 });
      },
      remove_from_queue(farm, call) {
        const plot = findPlot(farm, call);
        // A number beyond the end of the queue removes nothing and leaves `type` undefined, which
        // the next line refuses.
        const [type] = plot.waiting.splice(call.form.number("queue_slot_num"), 1);
        if (!type) refuse("Nothing waits there.");
        refund(call, type ?? "", 1);
      },
    },
  },
});
