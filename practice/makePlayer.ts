import { DAY, HOUR } from "#utils/DateUtil";
import { hintsOf } from "./catalogue/items/eggs";
import { hunt } from "./hunting";
import { settle } from "./neighbours";
import type { Core, Player } from "./player";
import type { World } from "./world";

/** Makes a hunter who has finished the tutorial, with the next title close ahead. */
export function makePlayer(world: World, id: string, now: number): Player {
  const { idOf: itemId } = world;
  const armed = {
    weapon_id: itemId("high_tension_spring_weapon"),
    weapon_skin_item_id: itemId("garden_gate_skin"),
    base_id: itemId("spiked_base"),
    trinket_id: itemId("super_power_trinket"),
    bait_id: itemId("brie_cheese"),
  };

  const core: Core = {
    secrets: { password: "", facebook: "", apple: "", tokens: [] },
    user: firstRecord(world, id, now),
    trap: { ...armed, last_activity: {} },
    inventory: {
      ...firstInventory(world),
      [armed.weapon_id]: 1,
      [armed.weapon_skin_item_id]: 1,
      [armed.base_id]: 1,
      [armed.trinket_id]: 40,
      [armed.bait_id]: 250,
      ...testersThings(world),
    },
    mice: firstMice(world),
    locations: {},
    opened: "",
    recipes: world.catalogue.recipes.flatMap(({ type }, index) => (index % 2 ? [] : [type])),
    recipe_keys: 0,
    purchases: [],
    market: { listings: [], last_id: 0 },
    journal: [],
    journal_theme: "theme_classic",
    settings: {},
    profile: {
      country: "CA",
      timezone: "-5.0",
      timezone_offset: "0",
      picture: "gravatar",
      is_subscribed: true,
    },
  };
  // The features add their own fields.
  const player = core as Player;
  for (const { first } of world.features) Object.assign(player, first?.({ player, world, now }));
  // The journal begins with a few hunts, which leave the player's gold and points as they are.
  const purse = { gold: player.user.gold, points: player.user.points };
  for (let hours = 5; hours > 0; hours -= 1)
    hunt({ world, settings: { seed: "first", hunt: "" } }, player, "active", now - hours * HOUR);
  Object.assign(player.user, purse);
  player.locations = {};
  settle(player, world);
  return player;
}

/** The player's record for the client, apart from the features' fields. */
function firstRecord(world: World, id: string, now: number): Core["user"] {
  const { idOf: itemId } = world;
  return {
    sn_user_id: id,
    user_id: Number.parseInt(id.slice("wx_".length, 9), 36) || 1,
    uh: id,
    name: "Willa Finch",
    account_name: "",
    email: "willa@example.com",
    first_name: "Willa",
    middle_name: "",
    last_name: "Finch",
    gender: "female",
    thumbnail: `/profilepicture.php?sn_user_id=${id}`,
    user_access: 0,
    has_connected_facebook: false,
    has_connected_apple: false,
    has_opted_out_profile_hint: false,
    signup_date: "2021-04-17 09:30:00",

    gold: 12_480,
    points: 48_210,
    wisdom: 9310,
    environment_id: world.findEnvironment("windmill")?.environment_id ?? 0,

    num_active_turns: 1264,
    num_linked_turns: 310,
    num_passive_turns: 890,
    last_activeturn_timestamp: now - HOUR,
    last_passiveturn_timestamp: now,

    daily_reward_next_timestamp: now,
    daily_reward_next_chest: 3,
    can_see_daily: true,
    shield_expiry: now + 6 * DAY,
    video_reward_stats: {
      next_reset_timestamp: now + 4 * HOUR,
      num_claimable: 0,
      challenge: "practice",
    },

    trap_favourite: {
      favourite_traps: {
        0: {
          weapon_id: itemId("wheel_of_cutlery_weapon"),
          base_id: itemId("stone_base"),
          trinket_id: null,
          skin_id: null,
          bait_id: itemId("gouda_cheese"),
          name: "Down at the harbour",
        },
        1: null,
        2: null,
      },
      current_favourite: null,
      max_trap_favourite_slots: 3,
    },
    friend_invite_ids: [1207],
    gift_user_daily_send_limit: 20,
    num_marketplace_slots: 3,
    marketplace_pinned_items: { 0: itemId("super_brie_cheese") },

    event_data: {},
    aura: {
      miller: {
        status: "active",
        name: "The Miller&#39;s Thanks",
        activeDescription: "Mice in the Windmill drop a little more flour.",
        thumbnail: "/images/ui/auras/flour.svg",
        expiry: "the last day of the month",
      },
      lantern: {
        status: "active",
        name: "Lantern Light",
        activeDescription: "+2 luck for as long as somebody remembers to trim the wick.",
        thumbnail: "/images/ui/auras/lantern.svg",
        expiry: "Sunday evening",
      },
    },
    crystal_library_progress: {},
    banned_features: [],
    golem_trap_power_level_percent: { hdr: 0.4, phscl: 1 },
  };
}

/** Items that a tester needs at once. */
const testersThings = ({ idOf: itemId }: World): Record<number, number> => ({
  // Items that have a limit, or are counted against one.
  [itemId("dewdrop_stat_item")]: 12,
  [itemId("nachore_stat_item")]: 1240,
  // Items to open, to pour, to unfold or to pay with.
  [itemId("golden_shield_convertible")]: 1,
  [itemId("supply_pack_convertible")]: 3,
  [itemId("new_year_scroll_case_convertible")]: 1,
  [itemId("terre_ricotta_potion")]: 14,
  [itemId("gouda_cheese")]: 180,
  [itemId("millers_diary_torn_page")]: 1,
  [itemId("passing_parcel_message_item")]: 1,
  [itemId("kings_calibrator_message_item")]: 1,
  [itemId("prize_credit_stat_item")]: 340,
  [itemId("snow_golem_trap_weapon")]: 1,
  [itemId("golem_frost_skin")]: 1,
  [itemId("golem_stone_skin")]: 1,
  // Items that events need.
  [itemId("lny_2023_lantern_stat_item")]: 1,
  [itemId("lunar_new_year_2017_cheese")]: 24,
  [itemId("lny_unlit_lantern_stat_item")]: 18,
  [itemId("lny_unlit_lantern_2018_stat_item")]: 4,
  [itemId("2014_throwable_snowball_stat_item")]: 36,
  ...Object.fromEntries(Object.keys(hintsOf("interface")).map(egg => [itemId(egg), 0])),
  [itemId("queso_keg_small_convertible")]: 12,
  [itemId("queso_keg_medium_convertible")]: 0,
  [itemId("queso_keg_large_convertible")]: 1,
  [itemId("windmill_egg_convertible")]: 12,
  [itemId("harbour_egg_convertible")]: 1,
  [itemId("hopscotch_egg_convertible")]: 3,
  [itemId("egg_detector_message_item")]: 1,
  [itemId("chocolatium_stat_item")]: 2480,
  [itemId("eggstreme_eggscavation_shovel_stat_item")]: 24,
  [itemId("dragonshard_egg_convertible")]: 2,
  [itemId("dragonshard_stat_item")]: 35,
});

/** How many of each item a player begins with, one item after the other and then again from the first number. */
const QUANTITIES = [3, 0, 12, 1, 0, 48, 7, 0, 150, 2, 0, 1200];
/** Where each kind of item begins in the quantities, so that a new item doesn't change how many there are of others. */
const STARTS: Record<string, number> = {
  crafting_item: 1,
  collectible: 5,
  message_item: 4,
  stat: 8,
  event: 5,
  achievement: 7,
  map_piece: 10,
  base: 2,
  weapon: 9,
  bait: 11,
  trinket: 10,
  trinket_slot: 9,
  potion: 10,
  readiness_item: 9,
  torn_page: 11,
  bonus_loot: 2,
  quest: 4,
  skin: 7,
  adventure: 5,
};
/** Tags of items that nobody begins with, unless a place asks for them. */
const UNFOUND = ["spring_egg", "unfound"];
const ONE_IS_ENOUGH = ["weapon", "base", "skin", "collectible", "achievement"];

/** The first items of a player: two of every three, and those that the places ask for. */
function firstInventory({ catalogue, places, idOf }: World): Record<number, number> {
  const items = Object.entries(catalogue.items).flatMap(([kind, all]) =>
    all
      // These items are still to be found.
      .filter(item => !item.tags.some(tag => UNFOUND.includes(tag.type)))
      .map(({ item_id }, index) => {
        const quantity = QUANTITIES[((STARTS[kind] ?? 0) + index) % QUANTITIES.length] ?? 0;
        return [item_id, ONE_IS_ENOUGH.includes(kind) ? Math.min(1, quantity) : quantity] as const;
      }),
  );
  const supplies = Object.values(places)
    .flatMap(place => Object.entries(place?.supplies ?? {}))
    .map(([type, quantity]) => [idOf(type), quantity] as const);
  return Object.fromEntries([...new Map([...items, ...supplies])].filter(([, count]) => count > 0));
}

/** Numbers of catches, with which the next one is the first, the tenth or the hundredth of some mice. */
const CATCHES = [9, 37, 0, 99, 4, 512, 0, 18];

function firstMice({ catalogue }: World): Player["mice"] {
  return Object.fromEntries(
    catalogue.mice.map(({ mouse_id }, index) => {
      const num_catches = CATCHES[index % CATCHES.length] ?? 0;
      const tally = {
        num_catches,
        num_misses: 1 + Math.floor(num_catches / 4),
        total_weight: num_catches * 14,
        heaviest_catch: num_catches && 31,
      };
      return [mouse_id, tally];
    }),
  );
}
