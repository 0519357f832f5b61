import type { UserModel } from "#models/UserModel";
import { anything, byKey } from "#utils/read";

// The server's names of the events.
export const ADVENT_CALENDAR = "advent_calendar";
export const BIG_ZOZ_SPICE_RACK = "big_jack_spice_rack";
export const DOJO_DOUBLE_LOOT = "dojo_double_loot_event";
export const DRAGON_SHARD = "dragon_shard";
export const HALLOWEEN = "halloween";
export const JET_STREAM = "jet_stream";
export const KINGS_GIVEAWAY_ACTIVE = "kings_giveaway_active";
export const KINGS_GIVEAWAY_END = "kings_giveaway_end_date";
export const KINGS_GIVEAWAY_SHUTDOWN = "kings_giveaway_is_shutdown";
export const LABYRINTH_LOST_CHEST = "labyrinth_lost_chest";
export const LUNAR_NEW_YEAR = "lunarnewyear";
export const PREMIUM_SHOP_SALE = "premium_shop_featured_splash";
export const SNOWBALL_SHOWDOWN = "snowball_showdown";
export const SPOOKY_SHUFFLE = "spooky_shuffle";
export const SPRING_EGG_HUNT = "springegghunt";
export const SUNKEN_CITY_LOOT = "sunken_city_loot_event";
export const SUPER_SEPTEMBER = "super_september";
export const WINTER_HUNT = "winterhunt";
export const WINTER_TREE = "winterhunt_profile_data";
export const ZAVIR_CHROME_BIT = "zavir_chrome_bit";
export const ZOMBIE_INVASION = "zombie_invasion";

const readEvents = byKey(anything);
/** The events by their names, with their records as they were sent. False or nothing: that event is off. */
export const eventsOf = (user: UserModel): Record<string, unknown> =>
  user.read("event_data", readEvents);

/**
 * Makes the function that finds an event's record in a player's: undefined while the event is off. The
 * readers are in `events/`, and load with the screens that show them.
 */
export const eventFinder = <Event>(name: string, read: (sent: unknown) => Event) => {
  const find = (events: unknown): Event | undefined => {
    const sent: unknown = Object(events)[name];
    return sent ? read(sent) : undefined;
  };
  return (user: UserModel): Event | undefined => user.read("event_data", find);
};
