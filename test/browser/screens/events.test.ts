/*
 * Checks the views behind the banners of small events, and one event with a page of its own.
 */
import { checkScreens } from "../checkScreens";

/**
 * Only the event differs between these addresses; day and camp are the same.
 */
const banner = (event: string) => `?event=${event}&date=2022-12-20#/camp`;

checkScreens([
  ["?event=super_september#/superseptember", ".challengeRow"],
  [banner("jet_stream"), ".messageJetStreamHelpPopup", ".jetStreamBannerView__moreInfo"],
  [banner("zavir_chrome_bit"), ".zavirInfoPopup", ".zavirChromeBitButton"],
  [banner("dojo_double_loot_event"), ".dojoDoubleLootView", ".dojoDoubleLootContainer"],
  [banner("big_jack_spice_rack"), ".miniEventBigZozPopupView", ".infoButton"],
]);
