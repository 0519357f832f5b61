import { buyProduct } from "#actions/trade";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { playerKey } from "#core/player/playerKey";
import { goTo } from "#core/screen/goTo";
import { storeProduct } from "#core/store/storeProduct";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import type { UserModel } from "#models/UserModel";
import { drawnTile, type Tint } from "#ui/art";
import { time } from "#utils/DateUtil";
import { hasCompletedIntro } from "#utils/IntroV2Util";
import bait from "~icons/cheeses/cheddar";
import shield from "~icons/gold/checked-shield";

interface Offer {
  image: string;
  tint: Tint;
  text: string;
  action: string;
  /** The product that a tap buys in the phone's store. Absent: the tap opens the shop. */
  product?: DonationRewardModel;
}

const SUPER_BRIE = "super_brie_cheese";
/** The number of Super Brie from which on a player gets no offer of it. */
const MAX_SUPER_BRIE = 100;
const SUPER_BRIE_LOCATIONS = [
  "town_of_duvidaz",
  "windmill",
  "harbour",
  "mountain",
  "laboratory",
  "dojo",
  "ss_huntington_ii",
  "seasonal_garden",
  "zugzwang_tower",
  "zugzwang_library",
  "iceberg",
  "claw_shot_city",
  "train_station",
  "desert_warpath",
  "desert_city",
  "desert_oasis",
  "lost_city",
  "sand_dunes",
];

/** The least number of seconds between two offers. */
const pause = (): number => (Client.isProduction() ? 230_000 : 18_000);
const nextAdKey = (user: UserModel): string => playerKey("HuntResultOverlayView::nextAd", user);

/** Offers Super Brie after a hunt without a mouse. */
export function showSuperBrieFTAAd(user: UserModel): boolean {
  const location = user.getPlaceType();
  return (
    !user.getTrap().isArmedItemByType(SUPER_BRIE) &&
    isLowOnSuperBrie(user) &&
    SUPER_BRIE_LOCATIONS.includes(location) &&
    show(user, superBrie("Mice come running for Super Brie!", "Get some"))
  );
}

export function showSuperBrieCatchSuccessAd(user: UserModel): boolean {
  return (
    user.getTrap().isArmedItemByType(SUPER_BRIE) &&
    isLowOnSuperBrie(user) &&
    show(user, superBrie("Your Super Brie is running low!", "Get more"))
  );
}

/** Offers the golden shield when the mouse got away. */
export const showFTCGoldenShieldAd = (user: UserModel): boolean =>
  showGoldenShield(user, [
    "Any purchase brings a Lucky Golden Shield!",
    "Next time, hunt with a Lucky Golden Shield!",
  ]);

export const showCatchSuccessGoldenShieldAd = (user: UserModel): boolean =>
  showGoldenShield(user, [
    "Keep the good times going with a Lucky Golden Shield!",
    "Get lucky with a Golden Shield!",
  ]);

const isLowOnSuperBrie = (user: UserModel): boolean =>
  user.getInventory().getNumOfItemByType(SUPER_BRIE) <= MAX_SUPER_BRIE;

const superBrie = (text: string, action: string): Offer => ({
  image: bait,
  tint: "gold",
  text,
  action,
  product: storeProduct("15sb"),
});

const showGoldenShield = (user: UserModel, texts: [string, string]): boolean =>
  !user.get("has_golden_shield") &&
  show(user, {
    image: shield,
    tint: "gold",
    text: texts[Math.random() < 0.5 ? 0 : 1],
    action: "Visit the shop",
  });

/** Shows an offer, except in the tutorial and too soon after the last one. Returns whether it is shown. */
function show(user: UserModel, { image, tint, text, action, product }: Offer): boolean {
  if (!hasCompletedIntro() || time() < Number(Client.localStorage.getItem(nextAdKey(user))))
    return false;
  Client.localStorage.setItem(nextAdKey(user), time() + pause());
  const callback = () => {
    if (product) {
      buyProduct(product);
      return;
    }
    Dispatcher.trigger("ui.removeMessageBox");
    goTo("shops/premiumbait");
  };
  Dispatcher.trigger("ui.showToaster", {
    config: { image: drawnTile(image, tint), text, action, callback },
  });
  return true;
}
