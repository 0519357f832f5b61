/*
 * Keeps the state that four places share: upgrades, shop, item counts, fuel and trap warnings.
 * `updateForest` works out the values to show from the bag, the trap and the stored `is_unlocked`
 * flags. The quest handlers and `burn` rely on what the last update left, such as `can_unlock` and
 * a fuel flag that is off once the fuel is gone. So a change to the bag or to an upgrade shows in
 * those values after the next update.
 */
import type {
  FolkloreForestLocationStats,
  FolkloreForestUpgrade,
  ForestPrice,
} from "#models/locationStats/folklore_forest";
import { BOOK_PLACES, CHUM, FOREST, type ForestPlace, FUEL } from "#models/places/folkloreForest";
import { numberFormat } from "#utils/MathUtil";
import { charge } from "../award";
import type { Call } from "../call";
import type { Visit } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { listStock } from "../stock";
import { measureTrap } from "../trap";
import type { Written } from "../written";

/** What the records of the four places have in common. */
export type Forest = Written<FolkloreForestLocationStats>;

/**
 * Gold is kept on the user and not among the items, so `counter` has a branch of its own for this
 * key.
 */
const GOLD = "gold_stat_item";
/** Codes of the power types that work here. */
const USEFUL = ["drcnc", "frgttn", "hdr", "phscl"];

/** Place → its upgrades: type, name, effect, price, and the upgrade that has to be there before. */
const UPGRADES: Record<
  (typeof BOOK_PLACES)[number],
  [type: string, name: string, about: string, price: Record<string, number>, before?: string][]
> = {
  foreword_farm: [
    [
      "hire_farmhands",
      "Hire Farmhands",
      "They start before you are up. Plants grow 10cm more with each catch.",
      { [GOLD]: 2000, crop_coin_stat_item: 15 },
    ],
    [
      "well_water",
      "Well Water",
      "From so far down that it remembers things. Another 10cm.",
      { [GOLD]: 4000, crop_coin_stat_item: 40, ingenuity_grub_stat_item: 60 },
      "hire_farmhands",
    ],
    [
      "pruning",
      "Pruning",
      "A good editor cuts half. Each plant gives twice the papyrus.",
      { crop_coin_stat_item: 90, cleverness_clam_stat_item: 30 },
      "well_water",
    ],
    ["farm_plot_2", "Second Plot", "For the sequel.", { [GOLD]: 1500, crop_coin_stat_item: 10 }],
    [
      "farm_plot_3",
      "Third Plot",
      "Three make a trilogy.",
      { [GOLD]: 6000, crop_coin_stat_item: 60 },
      "farm_plot_2",
    ],
  ],
  prologue_pond: [
    [
      "tackle_box",
      "Tackle Box",
      "Everything has its place, apart from the worm. One more of whatever bites.",
      { [GOLD]: 1500, pond_penny_stat_item: 15 },
    ],
    [
      "fridge_bait_box",
      "Bait Box with Ice",
      "Fresh ideas stay fresh. One more of whatever bites.",
      { [GOLD]: 3000, pond_penny_stat_item: 30 },
    ],
    [
      "fishing_rod",
      "Carbon-Fibre Rod",
      "Bends like a good plot. Two more of whatever bites.",
      { pond_penny_stat_item: 60, ingenuity_grub_stat_item: 40 },
      "tackle_box",
    ],
    [
      "fish_net",
      "Chainmail Net",
      "For fish in armour. Two more of whatever bites.",
      { pond_penny_stat_item: 90, cleverness_clam_stat_item: 20 },
      "fishing_rod",
    ],
    [
      "fishing_line",
      "High-Tension Line",
      "You could cut the suspense with it. Two more of whatever bites.",
      { pond_penny_stat_item: 120, cleverness_clam_stat_item: 40 },
      "fishing_rod",
    ],
    [
      "steam_reel",
      "Steam-Powered Reel",
      "Winds itself, whistles, and makes tea. Three more of whatever bites.",
      { pond_penny_stat_item: 200, inspiration_ink_stat_item: 30 },
      "fishing_line",
    ],
  ],
  table_of_contents: [
    [
      "leather_cover",
      "Leather Cover",
      "People do judge a book by it. 5 more words per catch.",
      { [GOLD]: 2500, gnawbel_prize_stat_item: 1 },
    ],
    [
      "edge_gilding",
      "Edge Gilding",
      "It shines from the side. 5 more words per catch.",
      { [GOLD]: 5000, gnawbel_prize_stat_item: 2 },
      "leather_cover",
    ],
    [
      "gold_foil",
      "Gold Foil",
      "Now the title shines, too. 10 more words per catch.",
      { [GOLD]: 12_000, gnawbel_prize_stat_item: 4 },
      "edge_gilding",
    ],
    [
      "binding_thread",
      "Binding Thread",
      "Holds the story together. 5 more words per catch.",
      { draft_derby_curd_stat_item: 30, papyrus_seed_stat_item: 30 },
    ],
    [
      "silver_quill",
      "Silver Quill",
      "Second place in every contest. 10 more words per catch.",
      { inspiration_ink_stat_item: 40, gnawbel_prize_stat_item: 3 },
    ],
    [
      "golden_quill",
      "Golden Quill",
      "It knows the next word before you do. 20 more words per catch.",
      { inspiration_ink_stat_item: 120, gnawbel_prize_stat_item: 8 },
      "silver_quill",
    ],
  ],
};

/**
 * Flattens the table into the list that the record stores. Only `is_unlocked` carries real state
 * here; costs, requirements and `can_unlock` stay blank until `updateForest` fills them.
 */
const firstUpgrades = (built: readonly string[]): FolkloreForestUpgrade[] =>
  BOOK_PLACES.flatMap(environment =>
    UPGRADES[environment].map(([type, name, description]) => ({
      type,
      environment,
      name,
      description,
      thumbnail: `/images/item/${type}.svg`,
      large: `/images/item/${type}.svg`,
      can_unlock: false,
      is_unlocked: built.includes(type),
      has_requirements: false,
      requirements: [],
      costs: [],
    })),
  );

/** The name of the record that the four places share: upgrades of one of them are there in the others. */
export const FOREST_RECORD = "folklore_forest";

/**
 * With `tackle_box` built, `fishing_rod` already has what it needs before it, while `fish_net` and
 * `fishing_line` still wait for the rod. Items and shop are empty until the first update.
 */
export const firstForest: Forest = {
  upgrades: firstUpgrades(["tackle_box", "binding_thread"]),
  can_upgrade_anything: false,
  is_fuel_enabled: false,
  items: {},
  standard_bait_choice: "gouda_cheese",
  trap_warnings: { bait: { message: "" }, misc: [] },
  can_enable_chum: false,
  is_chum_enabled: false,
  shop: { bait: {}, crafting_item: {} },
};

/**
 * An upgrade that isn't in the list counts as not built.
 */
export const isBuilt = ({ upgrades }: Forest, upgrade: string): boolean =>
  upgrades.some(({ type, is_unlocked }) => type === upgrade && is_unlocked);

/**
 * Takes the visit first and the type later, so that one counter serves many lookups and can be
 * handed to `canPay`.
 */
const counter =
  ({ player, world }: Visit) =>
  (type: string): number =>
    type === GOLD ? player.user.gold : owned(player, world.idOf(type));

/**
 * Exactly enough is enough. Gold may come as `cost` or as a key of `item_costs`, since `count`
 * knows both; upgrades use the second way and pass a `cost` of 0.
 */
const canPay = ({ cost, item_costs }: ForestPrice, count: (type: string) => number) =>
  count(GOLD) >= cost &&
  Object.entries(item_costs).every(([type, quantity]) => count(type) >= quantity);

/** Updates everything that follows from the bag, the trap and the upgrades. */
export function updateForest(here: ForestPlace, forest: Forest, visit: Visit): void {
  const count = counter(visit);
  // The stock's own `crafting_item` group is dropped, because the shop shows the `stat` group
  // under that key. Groups that the stock lacks become empty objects.
  const { crafting_item: _, stat = {}, bait = {}, convertible = {} } = listStock(visit.world, here);
  forest.shop = { bait: { ...bait, ...convertible }, crafting_item: stat };

  const prices = { ...forest.shop.bait, ...forest.shop.crafting_item };
  // The beanstalk shows its own resources; the book places show those of one another too, with the
  // chum.
  const resources =
    here === "bountiful_beanstalk"
      ? FOREST.bountiful_beanstalk.resources
      : [...BOOK_PLACES.flatMap(place => FOREST[place].resources), CHUM];
  // The set keeps a type once when it is both a resource and for sale. The whole map is made anew
  // with each update, so nothing written into it elsewhere lasts.
  forest.items = Object.fromEntries(
    [...new Set([...resources, ...Object.keys(prices)])].map(type => [
      type,
      {
        quantity: numberFormat(count(type)),
        quantity_unformatted: count(type),
        is_highlighted: false,
        can_purchase: prices[type] !== undefined && canPay(prices[type], count),
      },
    ]),
  );

  // Changes the stored upgrades in place. The loop reads `is_unlocked` but doesn't write it, so
  // the order of the upgrades makes no difference to `isBuilt`.
  for (const upgrade of forest.upgrades) {
    const lines = UPGRADES[upgrade.environment as keyof typeof UPGRADES];
    const line = lines.find(([type]) => type === upgrade.type);
    // An upgrade without a line in the table keeps the values it had.
    if (!line) continue;
    const [, , , price, before] = line;
    const isReady = !before || isBuilt(forest, before);
    // `can_unlock` goes back to false once the upgrade is built, which keeps it from being paid
    // for twice. For example, `edge_gilding` needs the built `leather_cover`, 5000 gold and 2
    // prizes, all at once.
    Object.assign(upgrade, {
      costs: Object.entries(price).map(([type, quantity]) => ({
        type,
        quantity,
        owned: count(type),
      })),
      has_requirements: before !== undefined,
      requirements: lines
        .filter(([type]) => type === before)
        .map(([, name]) => ({ name, meets_requirement: isReady })),
      can_unlock: !upgrade.is_unlocked && isReady && canPay({ cost: 0, item_costs: price }, count),
    });
  }
  // The list holds the upgrades of all book places, but only those of the current one count here.
  // At the beanstalk this stays false, as `firstUpgrades` makes none for it.
  forest.can_upgrade_anything = forest.upgrades.some(
    ({ environment, can_unlock }) => environment === here && can_unlock,
  );
  // Has to run between hunts: `burn` looks at the flag and not at the stock, so after the last
  // unit it is this line that stops it.
  if (count(FUEL) === 0) forest.is_fuel_enabled = false;

  // The power type decides only about the warning; `null` means that there is none.
  const isFit = USEFUL.includes(measureTrap(visit).powerType);
  const hasBait = visit.player.trap.bait_id !== null;
  forest.trap_warnings = {
    power_type: isFit
      ? null
      : {
          valid_types: USEFUL,
          message:
            "Only Draconic, Forgotten, Hydro and Physical traps hold whoever steps out of a story!",
        },
    bait: { message: hasBait ? "" : "You do not have any bait armed." },
    misc: [],
  };
}

/** Burns one unit of fuel in a hunt. Returns the factor for its effects: 1 or 2. */
export function burn(stats: Forest, { player, world }: Visit): number {
  // Without fuel the factor is 1 and nothing is taken.
  if (!stats.is_fuel_enabled) return 1;
  take(player, world.idOf(FUEL));
  return 2;
}

/**
 * Switching on needs at least one unit but takes none, as units go hunt by hunt in `burn`.
 * Switching off works with an empty bag too.
 */
export function lightFuel(stats: Forest, call: Call, isOn: boolean): void {
  if (isOn && counter(call)(FUEL) === 0) refuse("You have no Condensed Creativity.");
  stats.is_fuel_enabled = isOn;
}

/** The quest to which each of the four places answers. */
export const FOREST_QUEST = {
  toggle_fuel: (stats: Forest, call: Call) => lightFuel(stats, call, !stats.is_fuel_enabled),
  unlock_upgrade(stats: Forest, call: Call) {
    const wanted = stats.upgrades.find(({ type }) => type === call.form.text("upgrade_type"));
    // `can_unlock` covers the order, the price and whether it is built already. The charges below
    // rely on `refuse` ending the call.
    if (!wanted?.can_unlock) refuse("You can't build that yet.");
    for (const { type, quantity } of wanted?.costs ?? []) charge(call, { [type]: quantity });
    // Set after the charges, so that an error in one of them leaves the upgrade unbuilt.
    if (wanted) wanted.is_unlocked = true;
  },
};

/** Changes the bait at the end of a book, or of a visit to the castle, as the player has set it. */
export function leaveBait(
  { bait_disarm_preference, standard_bait_choice }: Forest & { bait_disarm_preference: string },
  { player, world }: Visit,
): void {
  // The standard bait is armed only if the player chose that and owns at least one piece. In all
  // other cases the trap is left with `null`, which `updateForest` reports as no bait.
  const id = world.idOf(standard_bait_choice);
  player.trap.bait_id =
    bait_disarm_preference === "standardBait" && owned(player, id) > 0 ? id : null;
}
