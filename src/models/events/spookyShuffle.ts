import { eventFinder, SPOOKY_SHUFFLE } from "#models/EventData";
import type { UserModel } from "#models/UserModel";
import { yes } from "#utils/read";

/** The event's record is the game's board, or only says that the event is on. */
const findShuffle = eventFinder(SPOOKY_SHUFFLE, sent => typeof sent === "object" || yes(sent));

export const isShuffleOn = (user: UserModel): boolean => findShuffle(user) ?? false;
