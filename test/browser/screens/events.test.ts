import { checkScreens } from "../checkScreens";

const EGGS = "?event=springegghunt&date=2022-04-10#/tasks/page/dovivezodad";
const LANTERN = "?event=lunarnewyear:reward&date=2023-01-25#/";
const banner = (event: string) => `?event=${event}&date=2022-12-20#/camp`;

checkScreens([
  [`${EGGS}/eggHunt`, "[data-type=hopscotch_egg_convertible]", "Event Mouse Eggs"],
  [`${EGGS}/chocolateShop`, ".chocolateShelf.locked"],
  [`${EGGS}/rezuvSpringTips`, ".springTipsView"],
  [`${LANTERN}lunarnewyear`, ".claimReward"],
  [`${LANTERN}camp`, ".lanternTrackView.whole", ".lunarNewYearBannerContainer", ".track"],
  [`${LANTERN}camp`, ".stockpiles", ".lunarNewYearBannerContainer", ".stockpileButton"],
  ["?event=super_september#/superseptember", ".challengeRow"],
  [banner("jet_stream"), ".messageJetStreamHelpPopup", ".jetStreamBannerView__moreInfo"],
  [banner("zavir_chrome_bit"), ".zavirInfoPopup", ".zavirChromeBitButton"],
  [banner("dojo_double_loot_event"), ".dojoDoubleLootView", ".dojoDoubleLootContainer"],
  [banner("big_jack_spice_rack"), ".miniEventBigZozPopupView", ".infoButton"],
]);
