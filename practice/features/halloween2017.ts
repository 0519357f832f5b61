/*
 * Supplies a Halloween event: its stage data, an extra popup and aura told to the player, and the
 * claim of its one active reward. A table of costs gives each reward its status, and the claim
 * uses the same table to find the reward that it marks. The stage data holds the event in two
 * shapes, one with a flat list of stockpile locations and one split into regions.
 */
import { HALLOWEEN } from "#models/EventData";
import { HOUR } from "#utils/DateUtil";
import { award } from "../award";
import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { refuse } from "../protocol";
import type { Aura } from "../written";
import { eventOf } from "./events";

/** The haunted places of a past event, for the views that nothing in the game opens any more. */
const HAUNTED = ["harbour", "mousoleum", "forbidden_grove", "rift_valour", "floating_islands"];
const GHOSTSHIPS = ["windmill", "mountain", "laboratory"];
/**
 * Fixes the state of the track: with 62, the rewards at 10 and 25 are claimed and those at 75 and
 * 100 locked. The one at 50 is below 62 as well, but is tested first and so stays active.
 */
const SUPPLIES = 62;
/**
 * The claim finds its row by the cost 50 and reuses that index in `reward_data`, so both must keep
 * the same order.
 */
const TRACK: [cost: number, type: string, quantity: number, name: string][] = [
  [10, "ghastly_galleon_cheese", 10, "Ghastly Galleon Cheese"],
  [25, "", 0, "Spooky Aura"],
  [50, "super_brie_cheese", 10, "VEZEV|orez+"],
  [75, "super_power_trinket", 5, "Super Power Charms"],
  [100, "rare_map_dust_stat_item", 1, "Rare Map Dust"],
];

/**
 * Types that the world does not know are dropped, so the result can be shorter than `types` and
 * later positions move up.
 */
const idsOf = ({ world }: Call, types: string[]): string[] =>
  types.flatMap(type => world.findEnvironment(type)?.environment_id ?? []).map(String);

/**
 * Builds new objects at each call, so marking a reward in one shape of the event leaves the other
 * as it is.
 */
const makeEvent = (call: Call) => ({
  has_reward: true,
  total_user_supplies: SUPPLIES,
  total_supply_costs: 100,
  reward_data: TRACK.map(([cost, type, , name]) => ({
    ...(type && { type }),
    name,
    cost,
    status: cost === 50 ? "active" : cost < SUPPLIES ? "claimed" : "locked",
  })),
  stockpile_locations: Object.fromEntries(idsOf(call, HAUNTED).map(id => [id, true] as const)),
});

/**
 * Haunted places map to true and ghost ships to null. An id in both lists would end up as null,
 * since the later entry wins.
 */
const region = (call: Call, name: string, haunted: string[], ghostships: string[]) => ({
  name,
  description: "The fog is thicker here, and it smells of gouda.",
  environments: Object.fromEntries([
    ...idsOf(call, haunted).map(id => [id, true]),
    ...idsOf(call, ghostships).map(id => [id, null]),
  ]),
  aura_extension: 3 * HOUR,
});

export const halloween2017 = feature({
  // In the second shape the regions stand after the spread and so replace its flat
  // `stockpile_locations`. The slices put the first two haunted places at home and the next two in
  // the woods; the fifth is in neither.
  stages: call => ({
    [HALLOWEEN]: {
      stockpiles: makeEvent(call),
      regions: {
        ...makeEvent(call),
        stockpile_locations: {
          home: region(call, "The Home Shores", HAUNTED.slice(0, 2), GHOSTSHIPS),
          woods: region(call, "The Deep Woods", HAUNTED.slice(2, 4), []),
        },
      },
    },
  }),
  told(player, call): { halloween2016?: object; aura?: Record<string, Aura> } {
    if (!(HALLOWEEN in (player.user.event_data ?? {}))) return {};
    // With a text in `shut`, the second door found is locked and carries that text; without one,
    // all doors are active.
    const doors = (types: string[], shut?: string) =>
      Object.fromEntries(
        idsOf(call, types).map((id, index) => [
          id,
          index === 1 && shut ? { status: "locked", error: shut } : { status: "active" },
        ]),
      );
    const sugarRush = {
      status: "active",
      name: "Sugar Rush",
      activeDescription: "Everything is faster, the mice included.",
      thumbnail: "/images/ui/auras/candy.svg",
      expiry: "the first of November",
    };
    // Sugar Rush goes into a copy of the auras, so the player's own record stays without it.
    return {
      aura: { ...player.user.aura, MiniEventPillowcase: sugarRush },
      halloween2016: {
        pillowcase_event_popup: {
          regions: {
            home: { name: "The Home Shores", environments: doors(GHOSTSHIPS) },
            woods: { name: "The Deep Woods", environments: doors(HAUNTED, "Nobody opens.") },
          },
        },
      },
    };
  },

  paths: {
    "action/quest/halloween2017": byAction({
      claim_reward(call) {
        const event = eventOf(call, HALLOWEEN);
        const index = TRACK.findIndex(([cost]) => cost === 50);
        const [, type = "", quantity = 0] = TRACK[index] ?? [];
        if (!event.has_reward) refuse("There is nothing to claim.");
        // This flag makes the reward a single one: a second claim on the same event data meets the
        // refusal above.
        event.has_reward = false;
        const reward = Object.values(event.reward_data ?? {})[index];
        if (reward) reward.status = "claimed";
        award(call, { [type]: quantity, gold_stat_item: 2500 });
        return {
          result: {
            rewards: {
              main_reward: { type, quantity },
              additional_rewards: [{ type: "gold_stat_item", quantity: 2500 }],
            },
          },
        };
      },
    }),
  },
});
