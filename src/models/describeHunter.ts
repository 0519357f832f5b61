/*
 * Turns a hunter's record into plain display values, looking up its title and place ids through
 * the shared object factory; the row's type follows from the returned object.
 */
import { globals } from "#globals";
import type { HunterRecord } from "#models/HunterRecords";
import { hunterName } from "#models/hunterName";
import { toTimeAgoString } from "#utils/DateUtil";

/** The fields for a hunter's row. Those that the catalogue doesn't know stay empty. */
export function describeHunter(sn_user_id: string, hunter: HunterRecord) {
  const title = globals.objectFactory.getTitle(hunter.title_id);
  const place = globals.objectFactory.getEnvironment(hunter.environment_id);
  // With an unknown place, `place` is undefined as a whole, so test it before reading its name.
  return {
    sn_user_id,
    name: hunterName(hunter),
    titleType: title?.get("type"),
    titleIcon: title?.getBorderIcon(),
    place: place && { name: place.get("name"), thumbnail: place.get("thumbnail") },
    lastActive: `Last active: ${toTimeAgoString(hunter.last_active_date)}`,
  };
}

export type HunterDescription = ReturnType<typeof describeHunter>;
