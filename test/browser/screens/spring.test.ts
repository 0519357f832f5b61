/*
 * Checks the egg hunt and the lantern event. Both addresses break off within the path, so that a
 * row only adds its end: `${LANTERN}camp` becomes an address that ends in `#/camp`.
 */
import { checkScreens } from "../checkScreens";

const EGGS = "?event=springegghunt&date=2022-04-10#/tasks/page/dovivezodad";
const LANTERN = "?event=lunarnewyear:reward&date=2023-01-25#/";

checkScreens([
  [`${EGGS}/eggHunt`, "[data-type=hopscotch_egg_convertible]", "Event Mouse Eggs"],
  [`${EGGS}/chocolateShop`, ".chocolateShelf.locked"],
  [`${EGGS}/rezuvSpringTips`, ".springTipsView"],
  [`${LANTERN}lunarnewyear`, ".claimReward"],
  [`${LANTERN}camp`, ".lanternTrackView.whole", ".lunarNewYearBannerContainer", ".track"],
  [`${LANTERN}camp`, ".stockpiles", ".lunarNewYearBannerContainer", ".stockpileButton"],
]);
