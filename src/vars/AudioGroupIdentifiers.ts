/*
 * Sorts sound names into three lists, so that one setting can silence a whole list. A sound that
 * stands in none of them, such as METAL_DRUM, belongs to no group here.
 */
import * as Audio from "#vars/AudioIdentifiers";

// Sounds that one setting switches off together.
export const HORN_GROUP: readonly string[] = [Audio.HORN];

export const HUNTING_GROUP: readonly string[] = [
  Audio.RESULT_SUCCESS,
  Audio.RESULT_FAILURE_TO_ATTRACT,
  Audio.RESULT_FAILURE,
  Audio.VICTORY_HORNS,
  Audio.SNAP,
  Audio.SNEAK,
  Audio.SNEAK_1,
  Audio.SNEAK_2,
  Audio.SNEAK_3,
  Audio.SNEAK_4,
  Audio.SNEAK_5,
  Audio.SNEAK_6,
  Audio.SNEAK_7,
  Audio.SNEAK_8,
  Audio.FOOTPRINTS_AWAY,
  Audio.BING,
  Audio.INC_BING,
];

export const NAVIGATION_GROUP: readonly string[] = [Audio.CLICK, Audio.ARM_TRAP];
