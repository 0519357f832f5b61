import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { lunarNewYearOf } from "#models/events/lunarNewYear";
import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { type Content, markup } from "#utils/markup";

export const LANTERN = "lny_2023_lantern_stat_item";
export const DUMPLINGS = ["lunar_new_year_2017_cheese", "lunar_new_year_2018_cheese"] as const;
const CANDLES = ["lny_unlit_lantern_stat_item", "lny_unlit_lantern_2018_stat_item"] as const;
/** Items that the premium shop sells. */
const PREMIUM: readonly string[] = [DUMPLINGS[1], CANDLES[1]];

export const isPremium = (type: string): boolean => PREMIUM.includes(type);
export const toShop = {
  buttonText: "Buy",
  buttonClassName: "buyButton gold medium fluid",
  buttonHref: "#/shops/premium",
};

/** An item of the lantern, and how it stands: "armed", "lit", "off", or nothing when it can't be used. */
export interface LanternItem extends OwnedItem {
  state: "armed" | "lit" | "off" | "";
}

export const listCheeses = (user: UserModel): LanternItem[] =>
  DUMPLINGS.map(type => {
    const item = ownedItem(user, type);
    return { ...item, state: item.quantity === 0 ? "" : item.isArmed ? "armed" : "off" };
  });

export const hasLantern = (user: UserModel): boolean => ownedItem(user, LANTERN).quantity > 0;

/**
 * The colour of the candle that burns. The server calls the light of the white one "double", that of the red
 * one "triple".
 */
export function getFlame(user: UserModel): "white" | "red" | undefined {
  const { lantern_status = "" } = lunarNewYearOf(user) ?? {};
  if (lantern_status.includes("triple")) return "red";
  return lantern_status.includes("double") ? "white" : undefined;
}

export const listCandles = (user: UserModel): LanternItem[] => {
  const { lantern_status = "" } = lunarNewYearOf(user) ?? {};
  return CANDLES.map((type, index) => {
    const item = ownedItem(user, type);
    const isLit = lantern_status.includes(index === 0 ? "double" : "triple");
    const canLight = item.quantity > 0 && hasLantern(user);
    return { ...item, state: !canLight ? "" : isLit ? "lit" : "off" };
  });
};

/** Lights a candle. If one burns already, that one goes out, whichever was tapped. */
export function lightOrExtinguish(
  user: UserModel,
  candleId: string | undefined,
  refusal: Content,
): void {
  const event = lunarNewYearOf(user);
  const candle = globals.objectFactory.getItem(candleId);
  if (!event || !candle) return;
  const isLit = event.is_lantern_active;
  const candle_type = candle.get("type") ?? "";
  if (isLit || ownedItem(user, candle_type).quantity > 0)
    runAction("action/lunarnewyearlantern/", {
      data: { action: "toggleLight", candle_type },
      message: isLit ? "Extinguishing..." : "Lighting...",
      refusal,
      proof: () => lunarNewYearOf(user)?.is_lantern_active !== isLit,
    });
  else
    showBox(
      "Can't light Lantern",
      markup(`You do not have any ${candle.get("name")}s to light your lantern!`),
      {
        ...(isPremium(candle_type)
          ? toShop
          : { buttonText: "Ok", buttonClassName: "okButton gold medium fluid" }),
        showCloseButton: true,
      },
    );
}
