/*
 * Reads the factory's stats without told and checks their identifier itself. The tests run from
 * most to least urgent: room, reward, boss, then catches or cheese.
 */
import { readSuperBrieFactory } from "#models/locationStats/super_brie_factory";
import {
  countOf,
  ENDLESS_RED_PULSE,
  line,
  type MakeFace,
  nameOf,
  SAME_FACE,
} from "#views/area_progress/face";

const FACTORY_SETUP = [
  "coggy_colby_cheese",
  "speed_coggy_colby_cheese",
  "birthday_factory_trinket",
];

export const face: MakeFace = user => {
  const { identifier, factory_atts } = user.read("location_stats", readSuperBrieFactory);
  // Stats of another place give SAME_FACE, before factory_atts is taken apart.
  if (identifier !== "super_brie_factory") return SAME_FACE;
  const { current_room, can_claim, boss_warning, hunts_remaining } = factory_atts;
  if (current_room === "none") return { lines: ["Pick a room!"], className: ENDLESS_RED_PULSE };
  if (can_claim) return { lines: ["Claim cheese crate reward!"] };
  if (boss_warning) return { lines: ["Catch Zorudev and fill the crate!"] };
  // One armed item of the three is enough to show the catches.
  if (FACTORY_SETUP.some(type => user.getTrap().isArmedItemByType(type)))
    return { lines: [`Catches remaining: ${hunts_remaining}`] };
  const item = "coggy_colby_cheese";
  return { lines: [line`${countOf(user, item)} ${nameOf(item)}`], item };
};
