/*
 * Summarises the beanstalk area in one of two ways, chosen by the in_castle flag. Inside,
 * castleFace works from the castle stats alone; outside, climbFace uses the beanstalk stats
 * together with the item quantities. Both put a boss fight ahead of the usual hunts-left text.
 */
import {
  type BeanstalkCastle,
  type BountifulBeanstalkLocationStats,
  readBountifulBeanstalk,
} from "#models/locationStats/bountiful_beanstalk";
import { CASTLE_LOOT } from "#models/places/castleLoot";
import { type Face, hunts, type MakeFace, type Mark, short, told } from "#views/area_progress/face";

/**
 * The hunts left are zone length minus position, so position 13 in a zone of 20 leaves 7. The boss
 * face keeps the item counts but drops the zone quality mark.
 */
function climbFace({ beanstalk, items }: BountifulBeanstalkLocationStats): Face {
  const { is_boss_encounter, current_zone, zone_length, zone_position } = beanstalk;
  const count = (item: string): Mark => ({
    item,
    text: short(items[item]?.quantity_unformatted),
    className: `itemIcon ${item}`,
  });
  const counts = [count("magic_bean_stat_item"), count("fabled_fertilizer_stat_item")];
  const className = "bountifulBeanstalk beanstalk";
  if (is_boss_encounter) return { lines: ["Defeat Vinneus!"], marks: counts, className };
  return {
    lines: [hunts(zone_length - zone_position)],
    marks: [{ text: "", className: `zoneQuality ${current_zone.level}` }, ...counts],
    className,
  };
}

function castleFace(castle: BeanstalkCastle): Face {
  const { current_floor, current_room, noise_level, max_noise_level } = castle;
  const className = `bountifulBeanstalk inCastle ${current_floor.type}`;
  if (castle.is_boss_encounter)
    return {
      lines: [`Defeat the ${current_floor.boss_name}!`],
      className: `${className} isBossEncounter`,
    };
  // The room type carries its level as a suffix, which is cut off to find the loot: type
  // "abc_xyz_room" with level "xyz" looks up "abc".
  const { level, type } = current_room;
  const face = {
    item: CASTLE_LOOT[type.replace(`_${level}_room`, "")],
    marks: [{ text: "", className: `roomQuality ${level}` }],
    className,
  };
  const time = hunts(castle.hunts_remaining);
  // A chase replaces the noise line and has no progress bar; otherwise the bar runs on the noise
  // percentage out of 100.
  if (castle.is_boss_chase) return { ...face, lines: [time, "You're being chased!"] };
  return {
    ...face,
    lines: [time, `${short(noise_level)} / ${max_noise_level}`],
    progress: [castle.noise_level_percent, 100],
  };
}

export const face: MakeFace = told(readBountifulBeanstalk, stats =>
  stats.in_castle ? castleFace(stats.castle) : climbFace(stats),
);
