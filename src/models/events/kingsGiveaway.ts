import {
  KINGS_GIVEAWAY_ACTIVE,
  KINGS_GIVEAWAY_END,
  KINGS_GIVEAWAY_SHUTDOWN,
} from "#models/EventData";
import type { UserModel } from "#models/UserModel";
import { number, type Read, record, yes } from "#utils/read";

/** The King's giveaway, which has no record of its own. */
const readKingsGiveaway = record({
  [KINGS_GIVEAWAY_ACTIVE]: yes,
  /** The end in whole seconds since 1970; 0: it isn't known. */
  [KINGS_GIVEAWAY_END]: number,
  [KINGS_GIVEAWAY_SHUTDOWN]: yes,
});
export const kingsGiveawayOf = (user: UserModel): Read<typeof readKingsGiveaway> =>
  user.read("event_data", readKingsGiveaway);
