import { dojoDoubleLoot, sunkenCityLoot, zombieInvasion } from "#views/campBanners/announcements";
import type { Banner } from "#views/campBanners/banner";
import { dragonShard } from "#views/campBanners/dragonShard";
import { halloween } from "#views/campBanners/halloween";
import { jetStream } from "#views/campBanners/jetStream";
import { kingsGiveaway } from "#views/campBanners/kingsGiveaway";
import { labyrinthLostChest } from "#views/campBanners/labyrinthLostChest";
import { lunarNewYear } from "#views/campBanners/lunarNewYear";
import { spiceRack } from "#views/campBanners/spiceRack";
import { springEggHunt } from "#views/campBanners/springEggHunt";
import { superSeptember } from "#views/campBanners/superSeptember";
import { winterHunt } from "#views/campBanners/winterHunt";
import { zavirChromeBit } from "#views/campBanners/zavirChromeBit";

/** Every event that the camp announces, from top to bottom. */
export const banners = {
  /** Between the adventure and the tournament. */
  holidays: [halloween, lunarNewYear],
  /** At the page's end. */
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
