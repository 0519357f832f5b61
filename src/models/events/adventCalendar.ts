import { ADVENT_CALENDAR } from "#models/EventData";
import { eventFinder } from "#models/events/eventFinder";
import { record, yes } from "#utils/read";

export const readAdventCalendar = record({ has_claimed_today: yes });
export const adventCalendarOf = eventFinder(ADVENT_CALENDAR, readAdventCalendar);
