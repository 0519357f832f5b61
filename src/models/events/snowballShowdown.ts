import { eventFinder, SNOWBALL_SHOWDOWN } from "#models/EventData";
import { byKey, number, record } from "#utils/read";

/** `items`: an item's type → the number that the player has. */
export const readSnowballShowdown = record({ items: byKey({ quantity: number }) });
export const snowballShowdownOf = eventFinder(SNOWBALL_SHOWDOWN, readSnowballShowdown);
