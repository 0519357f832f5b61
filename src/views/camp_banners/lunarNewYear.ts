/*
 * Shows the Lunar New Year banner while the player has its data and the event year lasts. Cheeses
 * and candles are listed anew for each drawing, and their taps arm, disarm, light or extinguish by
 * the `data-id` of the tapped button.
 */
import { arm, disarm } from "#actions/arm";
import { lightOrExtinguish, listCandles, listCheeses } from "#actions/lunarLantern";
import { goTo } from "#core/screen/goTo";
import { isEventYearOver, needsUpdate } from "#core/server/eventYear";
import { globals } from "#globals";
import { lunarNewYearOf } from "#models/events/lunarNewYear";
import type { UserModel } from "#models/UserModel";
import { lunarNewYearBanner } from "#templates/views/camp_banners/lunarNewYear";
import type { Banner } from "#views/camp_banners/banner";

const YEARS_ANIMAL = "costumed_rabbit";

export const lunarNewYear: Banner = {
  isOn: user => lunarNewYearOf(user) !== undefined && !isEventYearOver(),
  show: user =>
    lunarNewYearBanner({
      canClaim: lunarNewYearOf(user)?.can_claim ?? false,
      picture: globals.objectFactory.getMouseByType(YEARS_ANIMAL)?.get("image_square"),
      cheeses: listCheeses(user),
      candles: listCandles(user),
    }),
  taps: {
    ".lunarNewYearBannerContainer": () => {
      if (!needsUpdate()) goTo("lunarnewyear");
    },
    ".lnyArm": armOrDisarm,
    ".lnyLit": (user, { dataset }) => lightOrExtinguish(user, dataset.id, "Hmm."),
  },
};

/**
 * The user comes first in a tap's signature, so it must be named here to reach the element.
 */
function armOrDisarm(_user: UserModel, { classList, dataset }: HTMLElement): void {
  // The class list tells which state the button was drawn in: "off" arms and "armed" disarms. With
  // another state, or without an id, the tap does nothing.
  const isArming = classList.contains("off");
  if (dataset.id && (isArming || classList.contains("armed")))
    (isArming ? arm : disarm)(dataset.id);
}
