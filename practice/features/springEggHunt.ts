/*
 * Keeps a player's spring egg hunt: which eggs are found, how much chocolate has come in, and how
 * far the shop is unlocked. `stages` builds the possible states of the event, and the other
 * methods read one from the player's `event_data` and change it in place. An egg that is gained
 * goes into the bag and also through `find`, because the lists keep their own found flags. The
 * price of the next shelf and the permission to unlock it are stored too, so `follow` has to run
 * after each change of progress or shelf.
 */
import { SPRING_EGG_HUNT } from "#models/EventData";
import type { SpringEgg, SpringEggHunt } from "#models/events/springEggHunt";
import { DAY } from "#utils/DateUtil";
import { award } from "../award";
import type { Call } from "../call";
import { type EggKind, eggType, hintsOf } from "../catalogue/items/eggs";
import { byAction, feature } from "../feature";
import { typeHere } from "../here";
import { give, owned, type Player, take } from "../player";
import { refuse, toISOText } from "../protocol";
import { eventOf } from "./events";

const DETECTOR = "egg_detector_message_item";
const CURRENCY = "chocolatium_stat_item";
/**
 * `events` counts these charms in the bag for each answer, so the stored hunt never holds a count
 * that could grow stale.
 */
const CHARMS = ["eggstra_trinket", "eggstra_charge_trinket"];
/** Eggs that every place has beside its own. */
const COMMON: Record<string, string> = {
  [eggType("hatchling")]: "It runs about everywhere, and it is quick.",
  [eggType("chocoholic")]: "Somebody leaves them all over the kingdom.",
};

/**
 * The cost is for one piece; a purchase multiplies it by the quantity.
 */
const sale = (item_type: string, cost: number) => ({ item_type, cost });
const reward = (item_type: string, minQty: number) => ({ item_type, minQty });

/** The shelves of Lady Deraz's shop, from the lowest. */
const SHELVES: SpringEggHunt["shop_shelf_data"] = [
  {
    shelf_unlock_cost: 0,
    items_for_sale: [
      sale("super_brie_cheese", 25),
      sale("eggstra_trinket", 40),
      sale("eggstreme_eggscavation_shovel_stat_item", 60),
    ],
    rewards: [],
  },
  {
    shelf_unlock_cost: 500,
    items_for_sale: [
      sale("eggstra_charge_trinket", 90),
      sale("gilded_trinket", 150),
      sale("supply_pack_convertible", 320),
    ],
    rewards: [reward("eggstra_trinket", 10)],
  },
  {
    shelf_unlock_cost: 1000,
    items_for_sale: [
      sale("rare_map_dust_stat_item", 450),
      sale("toy_box_skin", 1800),
      sale("new_year_scroll_case_convertible", 900),
    ],
    rewards: [reward("eggstra_charge_trinket", 10), reward("super_brie_cheese", 25)],
  },
  {
    shelf_unlock_cost: 2000,
    items_for_sale: [
      sale("amethyst_tower_skin", 2600),
      sale("eggstreme_eggscavation_upgrade_stat_item", 700),
      sale("golden_shield_convertible", 12_500),
    ],
    rewards: [reward("large_supply_pack_convertible", 1), reward("gilded_trinket", 5)],
  },
  {
    shelf_unlock_cost: 4000,
    items_for_sale: [
      sale("surprise_parcel_skin", 4200),
      sale("ancient_relic_collectible", 9000),
      sale("large_supply_pack_convertible", 1250),
    ],
    rewards: [reward("golden_shield_convertible", 1), reward("rare_map_dust_stat_item", 3)],
  },
];

/** The eggs of a section. The player has found those in the bag, and a few more that were opened long ago. */
function eggsOf(
  { player, world }: Call,
  hints: Record<string, string>,
  eaten: readonly string[] = [],
): Record<string, SpringEgg> {
  // The flags are worked out once, from the bag as it is now. Later finds reach these lists only
  // through `find`.
  return Object.fromEntries(
    Object.entries(hints).map(([type, hint]) => {
      const is_found = owned(player, world.idOf(type)) > 0 || eaten.includes(type);
      return [type, { is_found, hint }];
    }),
  );
}

/**
 * These count as found even when the bag holds none of them. The lists of places, mice and unique
 * eggs use this; the interface eggs go by the bag alone.
 */
const EATEN = ["meadow", "town_of_duvidaz", "mountain", "first_horn", "chocoholic"].map(eggType);

/**
 * Shelves are counted from 0, so `current_shelf: 1` means that two are open and the next is
 * `SHELVES[2]`, which costs 1000. With a progress of 850, three paid hunts reach 970 and the
 * fourth reaches 1010, which allows the unlocking. The dates are relative to now, so a new hunt is
 * always six days old and has nine left.
 */
function makeHunt(call: Call): Hunt {
  const kind = (name: EggKind) => eggsOf(call, hintsOf(name), EATEN);
  const hidden = Object.keys(hintsOf("interface"));
  return {
    is_easter: true,
    is_chocolate_shop_open: true,
    is_shutdown_enabled: false,
    start_date: toISOText(call.now - 6 * DAY),
    end_date: toISOText(call.now + 9 * DAY),
    eggs: Object.entries(hintsOf("places")).map(([egg, hint]) => ({
      type: egg.replace(eggType(""), ""),
      eggs: eggsOf(call, { [egg]: hint, ...COMMON }, EATEN),
    })),
    recalibration_eggs: kind("mice"),
    eggs_unique: kind("unique"),
    eggs_interface: eggsOf(call, hintsOf("interface")),
    can_see_interface_eggs: Object.fromEntries(hidden.map(egg => [egg, true])),
    shop_shelf_data: SHELVES,
    current_shelf: 1,
    next_shelf_progress: 850,
    next_shelf_cost: SHELVES[2]?.shelf_unlock_cost ?? 0,
    can_unlock_next_shelf: false,
  };
}

/**
 * `items` is left out because `events` adds it freshly to each answer. The visibility of interface
 * eggs becomes a plain record, so that it can be looked up with the egg type from a request.
 */
type Hunt = Omit<SpringEggHunt, "items" | "can_see_interface_eggs"> & {
  can_see_interface_eggs: Record<string, boolean>;
};

/** Marks an egg as found in all lists that have it. */
function find(hunt: Hunt, type: string): void {
  // The common eggs stand in the list of every place, so one find has to be marked in many lists.
  // Finding the chocoholic egg in one place ticks it in all of them.
  const lists = [
    ...Object.values(hunt.eggs).map(({ eggs }) => eggs),
    hunt.recalibration_eggs,
    hunt.eggs_unique,
    hunt.eggs_interface,
  ];
  // A list that lacks the egg is passed over, so nothing is added to it.
  for (const list of lists) if (list?.[type]) list[type].is_found = true;
}

function follow(hunt: Hunt): void {
  // On the last shelf there is no next one and the cost falls to 0. Any progress would satisfy
  // that, so the comparison with the number of shelves is what keeps the unlocking shut there.
  hunt.next_shelf_cost = hunt.shop_shelf_data[hunt.current_shelf + 1]?.shelf_unlock_cost ?? 0;
  hunt.can_unlock_next_shelf =
    hunt.current_shelf + 1 < hunt.shop_shelf_data.length &&
    hunt.next_shelf_progress >= hunt.next_shelf_cost;
}

/**
 * This is the stored object and no copy, so what the callers write to it stays with the player. It
 * is undefined for a player without this event.
 */
const huntOf = (player: Player) => player.user.event_data?.[SPRING_EGG_HUNT] as Hunt | undefined;

/** The spring egg hunt: eggs all over the kingdom, and a shop that takes chocolate. */
export const springEggHunt = feature({
  stages(call) {
    // The stages are shallow variations of one hunt: each overrides the few fields that set it
    // apart and shares the rest, nested lists included.
    const on = makeHunt(call);
    return {
      [SPRING_EGG_HUNT]: {
        on,
        shelf: { ...on, next_shelf_progress: on.next_shelf_cost, can_unlock_next_shelf: true },
        // In this stage the mice drop no more eggs, and the shop is still open.
        shop: { ...on, is_easter: false, is_shutdown_enabled: true },
        shutdown: { ...on, is_shutdown_enabled: true },
        closed: { ...on, is_chocolate_shop_open: false },
        /** In this stage no eggs of mice are known yet. */
        early: { ...on, recalibration_eggs: {} },
      },
    };
  },

  events(player, { world }) {
    const hunt = huntOf(player);
    if (!hunt) return {};
    const items = Object.fromEntries(CHARMS.map(type => [type, owned(player, world.idOf(type))]));
    return { [SPRING_EGG_HUNT]: { ...hunt, items } };
  },

  /** Each catch brings chocolate, and every other one an egg of the place. */
  hunted({ player, world }, caught) {
    const hunt = huntOf(player);
    // Once the shutdown is enabled, catches bring neither chocolate nor eggs, though the shop may
    // still be open.
    if (!hunt || caught.length === 0 || hunt.is_shutdown_enabled) return;
    give(player, world.idOf(CURRENCY), 40);
    // Chocolate is counted twice: as an item to spend and as progress to the next shelf. Buying
    // lowers only the first, and unlocking lowers only the second. The 40 are paid per hunt,
    // however many mice were caught.
    hunt.next_shelf_progress += 40;
    follow(hunt);
    // An odd turn counter ends the hunt here, after the chocolate has been paid but before any
    // egg.
    if (player.user.num_active_turns % 2) return;
    const here = typeHere(player, world);
    // A place without an entry in the hunt gives an empty list, and so no egg.
    const eggs = Object.values(hunt.eggs).find(({ type }) => type === here)?.eggs ?? {};
    // The first egg not yet found wins, and the place's own egg stands before the common ones.
    // When all are found, the place's own egg drops again as a duplicate.
    const [egg] =
      Object.entries(eggs).find(([, { is_found }]) => !is_found) ?? Object.entries(eggs)[0] ?? [];
    if (!egg) return;
    give(player, world.idOf(egg));
    find(hunt, egg);
  },

  paths: {
    "action/springegghunt": byAction({
      buy({ player, world }) {
        if (owned(player, world.idOf(DETECTOR)) > 0) refuse("You have one already.");
        give(player, world.idOf(DETECTOR));
      },

      unlock_next_shelf(call) {
        const hunt = eventOf(call, SPRING_EGG_HUNT) as Hunt;
        if (!hunt.can_unlock_next_shelf) refuse("This shelf is still locked.");
        // The old price must be paid before `follow` replaces it. With a progress of 1010 and a
        // cost of 1000 on shelf 1, 10 remain, the shelf becomes 2 and the next cost 2000.
        hunt.next_shelf_progress -= hunt.next_shelf_cost;
        hunt.current_shelf += 1;
        follow(hunt);
        // Read after the step up, so these are the rewards of the shelf just opened.
        const { rewards = [] } = hunt.shop_shelf_data[hunt.current_shelf] ?? {};
        award(call, Object.fromEntries(rewards.map(each => [each.item_type, each.minQty])));
      },

      purchase_chocolate_shop_item(call) {
        const { player, world, form } = call;
        const hunt = eventOf(call, SPRING_EGG_HUNT) as Hunt;
        // Only open shelves are searched. The end of `slice` is exclusive, hence the + 1: on shelf
        // 1 it takes shelves 0 and 1. Goods from a locked shelf count as not for sale.
        const offer = hunt.shop_shelf_data
          .slice(0, hunt.current_shelf + 1)
          .flatMap(shelf => shelf.items_for_sale)
          .find(each => each.item_type === form.text("item_type"));
        const item = world.findItem(offer?.item_type);
        const count = form.number("item_qty");
        if (!hunt.is_chocolate_shop_open || !offer || !item || count < 1)
          return refuse("Lady Deraz has none of that.");
        // An item without a maximum gets an infinite limit, so the check below lets any count
        // pass.
        const limit = item.max_inventory_quantity ?? Number.POSITIVE_INFINITY;
        if (owned(player, item.item_id) + count > limit) refuse("You can't carry that many.");
        take(player, world.idOf(CURRENCY), offer.cost * count);
        give(player, item.item_id, count);
      },

      claim_hidden_egg(call) {
        const { player, world, form } = call;
        const hunt = eventOf(call, SPRING_EGG_HUNT) as Hunt;
        const type = form.text("egg_type");
        if (!hunt.can_see_interface_eggs[type]) refuse("You have found this egg already.");
        // The flag falls with the first claim, so a second claim of the same egg is refused.
        hunt.can_see_interface_eggs[type] = false;
        give(player, world.idOf(type));
        find(hunt, type);
      },
    }),
  },
});
