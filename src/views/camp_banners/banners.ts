import { dojoDoubleLoot, sunkenCityLoot, zombieInvasion } from "#views/camp_banners/announcements";
import type { Banner } from "#views/camp_banners/banner";
import { dragonShard } from "#views/camp_banners/dragonShard";
import { jetStream } from "#views/camp_banners/jetStream";
import { kingsGiveaway } from "#views/camp_banners/kingsGiveaway";
import { labyrinthLostChest } from "#views/camp_banners/labyrinthLostChest";
import { spiceRack } from "#views/camp_banners/spiceRack";
import { springEggHunt } from "#views/camp_banners/springEggHunt";
import { superSeptember } from "#views/camp_banners/superSeptember";
import { winterHunt } from "#views/camp_banners/winterHunt";
import { zavirChromeBit } from "#views/camp_banners/zavirChromeBit";

/** The events that the camp announces at its end, from top to bottom. */
export const banners: readonly Banner[] = [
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
];
