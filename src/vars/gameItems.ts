/** Items that the board games cost, and those that make each game better. */

/** Dezerevu Rizazede. */
export const SNOWBALL = "2014_throwable_snowball_stat_item";
export const SHOWDOWN_DUST = "snowball_showdown_upgrade_stat_item";

/** Zodure Zuzavuv. */
export const SHUFFLE_TICKET = "2014_spooky_shuffle_admission_ticket_stat_item";
export const SHUFFLE_DUST = "spooky_shuffle_upgrade_stat_item";

/** Zurerirori. */
export const SHOVEL = "eggstreme_eggscavation_shovel_stat_item";
export const FERTILIZER = "eggstreme_eggscavation_upgrade_stat_item";
