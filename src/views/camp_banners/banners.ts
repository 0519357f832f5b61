import { dojoDoubleLoot, sunkenCityLoot, zombieInvasion } from "#views/camp_banners/announcements";
import type { Banner } from "#views/camp_banners/banner";
import { dragonShard } from "#views/camp_banners/dragonShard";
import { halloween } from "#views/camp_banners/halloween";
import { jetStream } from "#views/camp_banners/jetStream";
import { kingsGiveaway } from "#views/camp_banners/kingsGiveaway";
import { labyrinthLostChest } from "#views/camp_banners/labyrinthLostChest";
import { lunarNewYear } from "#views/camp_banners/lunarNewYear";
import { spiceRack } from "#views/camp_banners/spiceRack";
import { springEggHunt } from "#views/camp_banners/springEggHunt";
import { superSeptember } from "#views/camp_banners/superSeptember";
import { winterHunt } from "#views/camp_banners/winterHunt";
import { zavirChromeBit } from "#views/camp_banners/zavirChromeBit";

/** Every event that the camp announces, from top to bottom. */
export const banners = {
  /** Banners between the adventure and the tournament. */
  holidays: [halloween, lunarNewYear],
  /** Banners at the page's end. */
  others: [
    springEggHunt,
    winterHunt,
    kingsGiveaway,
    labyrinthLostChest,
    superSeptember,
    dojoDoubleLoot,
    zombieInvasion,
    sunkenCityLoot,
    dragonShard,
    zavirChromeBit,
    jetStream,
    spiceRack,
  ],
} satisfies Record<string, Banner[]>;
