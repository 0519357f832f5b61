/*
 * Reads today's claim flag from the player's `event_data`, or gives undefined without the event.
 */
import { ADVENT_CALENDAR, eventFinder } from "#models/EventData";
import { record, yes } from "#utils/read";

export const readAdventCalendar = record({ has_claimed_today: yes });
export const adventCalendarOf = eventFinder(ADVENT_CALENDAR, readAdventCalendar);
