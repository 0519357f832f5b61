import { DAY } from "#utils/DateUtil";
import { BANS } from "./bans";
import type { Call } from "./call";
import { costOfTravel } from "./features/travel";
import { updateStatsHere } from "./here";
import { countSlots } from "./market";
import type { Player } from "./player";
import { rankOf } from "./titles";
import { countHooks, makeTrapRecord } from "./trap";
import type { UserRecord } from "./written";

/** The time without a horn after which the trap stops hunting. */
const TRAP_WATCH = 3 * DAY;

/** The player's record for the client, with all that depends on the moment. */
export function makeUserRecord(player: Player, call: Call) {
  const { world, now, settings } = call;
  // This comes first, because it can send the player elsewhere.
  const location_stats = updateStatsHere({ player, world, now, shelf: call.shelf });
  const { user, mice, inventory, journal } = player;
  const horn = user.last_activeturn_timestamp + settings.horn;
  const timeout = user.last_activeturn_timestamp + TRAP_WATCH;
  const shield = Math.max(0, user.shield_expiry - now);
  const { titles, environments } = world.catalogue;
  // Gold and points, which the catalogue also knows as items.
  const purse = {
    [world.idOf("gold_stat_item")]: user.gold,
    [world.idOf("point_stat_item")]: user.points,
  };
  const rank = rankOf(user.points, titles);
  const rankIn = (titleId: number) => titles.findIndex(title => title.title_id === titleId);
  const here = world.findEnvironment(user.environment_id);
  const record = {
    ...user,
    ...rank,
    location_stats,
    trinket_slot_level: countHooks(player, world),
    // A player at a winter place takes part in its event.
    event_data: {
      ...user.event_data,
      ...("golems" in location_stats && { winterhunt: location_stats }),
      ...Object.assign({}, ...world.features.map(({ events }) => events?.(player, call))),
    },
    // The player also knows the places that the next title will open.
    environments: environments
      .filter(place => place === here || rankIn(place.title_id) <= rankIn(rank.title_id) + 1)
      .map(place => ({
        environment_id: place.environment_id,
        travel_cost: costOfTravel(here ?? place, place),
      })),
    next_activeturn_seconds: Math.max(0, horn - now),
    passiveturn_timeout_timestamp: timeout,
    passiveturn_timeout_seconds: Math.max(0, timeout - now),
    last_active_timestamp: now,
    trap: makeTrapRecord({ player, world, now }),
    mice: Object.entries(mice).map(([id, tally]) => ({ mouse_id: Number(id), ...tally })),
    inventory: Object.entries({ ...inventory, ...purse })
      .filter(([, quantity]) => quantity > 0)
      .map(([id, quantity]) => ({ item_id: Number(id), quantity })),
    journals: journal.slice(0, 3).map(({ classes, models }) => ({
      template: classes,
      tokens: models,
      images: {},
    })),
    has_golden_shield: shield > 0,
    num_marketplace_slots: countSlots(player, world, now),
    golden_shield_seconds: shield,
    bans: Object.fromEntries(settings.ban.map(name => [name, BANS[name]?.name ?? name])),
  };
  for (const { told } of world.features) Object.assign(record, told?.(player, call));
  return record as typeof record & UserRecord;
}
