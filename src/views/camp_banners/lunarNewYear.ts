import { arm, disarm } from "#actions/arm";
import { lightOrExtinguish, listCandles, listCheeses } from "#actions/lunarLantern";
import { Dispatcher } from "#core/Dispatcher";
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
    ".lunarNewYearBannerContainer": openLantern,
    ".lnyArm": armOrDisarm,
    ".lnyLit": (user, { dataset }) => lightOrExtinguish(user, dataset.id, "Hmm."),
  },
};

function openLantern(model: UserModel): void {
  if (needsUpdate()) return;
  Dispatcher.trigger("ui.openPage", {
    title: "Lunar New Year",
    navButton: "teams",
    address: "lunarnewyear",
    view: async () => {
      const { LunarNewYearView } = await import("#views/LunarNewYearView");
      return new LunarNewYearView({ model });
    },
  });
}

function armOrDisarm(_user: UserModel, { classList, dataset }: HTMLElement): void {
  const isArming = classList.contains("off");
  if (dataset.id && (isArming || classList.contains("armed")))
    (isArming ? arm : disarm)(dataset.id);
}
