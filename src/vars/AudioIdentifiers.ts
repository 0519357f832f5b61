// Names of the sounds. Screens load the ones that start-up doesn't.
export const CLICK = "click";
export const HORN = "horn";
export const METAL_DRUM = "metal_drum";
export const JOIN_THE_HUNT = "join_the_hunt";
export const MAIN_THEME = "main_theme";

export const RESULT_SUCCESS = "result_success";
/**
 * The value has no "result_" in front, unlike the two around it, so it can't be worked out from
 * the constant's name.
 */
export const RESULT_FAILURE_TO_ATTRACT = "failure_to_attract";
export const RESULT_FAILURE = "result_failure";
export const VICTORY_HORNS = "victory_horns";
export const SNAP = "snap";
/** The beginning of the eight footprints' names: no sound of its own. */
export const SNEAK = "sneak";
/**
 * SNEAK, an underscore and a number from 1 to 8 make these names: "sneak" and 1 give "sneak_1". A
 * change to one side has to be made to the other as well.
 */
export const SNEAK_1 = "sneak_1";
export const SNEAK_2 = "sneak_2";
export const SNEAK_3 = "sneak_3";
export const SNEAK_4 = "sneak_4";
export const SNEAK_5 = "sneak_5";
export const SNEAK_6 = "sneak_6";
export const SNEAK_7 = "sneak_7";
export const SNEAK_8 = "sneak_8";
export const FOOTPRINTS_AWAY = "footprints_away";

export const CHEESE_DING = "cheese_ding";
export const PAPER_RUSTLE = "paper_rustle";
export const REVERSE_CYMBAL = "reverse_cymbal";
export const SUCCESS_CUE = "success_cue";
export const BASS_HIT = "bass_hit";
export const SEQUENCE = "sequence";
/**
 * Begins with the whole of SEQUENCE, so the two can only be told apart by comparing full names.
 */
export const SEQUENCE_END_LOOP = "sequence_end_loop";

export const BING = "bing";
export const INC_BING = "inc_bing";
export const ARM_TRAP = "arm_trap";

export const SHUFFLE_SUCCESS = "shuffle_success";
export const SHUFFLE_FAILURE = "shuffle_failure";
export const OPEN_GIFT_SUCCESS = "open_gift_success";
