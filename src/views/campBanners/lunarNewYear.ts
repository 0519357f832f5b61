/*
 * Shows the year's cheeses and lantern candles and handles their taps. The state words worked out
 * in show are the link between the two halves: armOrDisarm looks for "off" and "armed" among an
 * element's classes, while lightOrExtinguish rereads the event and the inventory.
 */
import { arm, disarm } from "#actions/arm";
import { Dispatcher } from "#core/Dispatcher";
import { runAction } from "#core/runAction";
import { showBox } from "#core/showBox";
import { globals } from "#globals";
import { eventsOf, LUNAR_NEW_YEAR } from "#models/EventData";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { lunarNewYearBanner } from "#templates/views/campBanners/lunarNewYear";
import { markup } from "#ui/markup";
import { isEventYearOver, needsUpdate } from "#utils/EventYearUtil";
import { ClosedRegionView } from "#views/ClosedRegionView";
import type { Banner } from "#views/campBanners/banner";

const YEARS_ANIMAL = "costumed_rabbit";
const LANTERN = "lny_2023_lantern_stat_item";
const CHEESES = ["lunar_new_year_2017_cheese", "lunar_new_year_2018_cheese"];
const WHITE_CANDLE = "lny_unlit_lantern_stat_item";
const RED_CANDLE = "lny_unlit_lantern_2018_stat_item";

export const lunarNewYear: Banner = {
  isOn: events => events[LUNAR_NEW_YEAR] != null && !isEventYearOver(),
  show(events, user) {
    const { can_claim = false, lantern_status } = events[LUNAR_NEW_YEAR] ?? {};
    const hasLantern = ownedItem(user, LANTERN).quantity > 0;
    // An empty state marks a cheese the user has none of, even if it is armed.
    const cheese = (type: string) => {
      const item = ownedItem(user, type);
      const state = item.isArmed ? "armed" : "off";
      return { ...item, state: item.quantity > 0 ? state : "" };
    };
    // A candle needs both itself and the lantern in stock; otherwise its state is empty. The white
    // one counts as lit when the status includes "double", the red one when it includes "triple".
    const candle = (type: string, status: string) => {
      const item = ownedItem(user, type);
      const state = lantern_status?.includes(status) ? "lit" : "off";
      return { ...item, state: item.quantity > 0 && hasLantern ? state : "" };
    };
    return lunarNewYearBanner({
      canClaim: can_claim,
      picture: globals.objectFactory.getMouseByType(YEARS_ANIMAL)?.get("image_square"),
      cheeses: CHEESES.map(cheese),
      candles: [candle(WHITE_CANDLE, "double"), candle(RED_CANDLE, "triple")],
    });
  },
  taps: {
    ".lunarNewYearBannerContainer": openPage,
    ".lnyArm": armOrDisarm,
    ".lnyLit": lightOrExtinguish,
  },
};

/** No route serves the address, so it only gives the way back. */
function openPage(): void {
  if (needsUpdate()) return;
  // The address is set first, then the header with its back button, then the content.
  Dispatcher.trigger("route.navigate", "lunarnewyear");
  Dispatcher.trigger("navigate", { back: true, title: "Lunar New Year", navButton: "teams" });
  Dispatcher.trigger("ui.gameContent", new ClosedRegionView());
}

function armOrDisarm(_user: UserModel, { classList, dataset }: HTMLElement): void {
  const isArming = classList.contains("off");
  // An element with neither class belongs to a cheese that can't be armed, so the tap does
  // nothing.
  if (dataset.id && (isArming || classList.contains("armed")))
    (isArming ? arm : disarm)(dataset.id);
}

function lightOrExtinguish(user: UserModel, { dataset }: HTMLElement): void {
  const event = eventsOf(user)[LUNAR_NEW_YEAR];
  const candle = globals.objectFactory.getItem(dataset.id);
  // Stops when the event has ended or the id belongs to no known item.
  if (!event || !candle) return;
  const isLit = event.is_lantern_active ?? false;
  const candle_type = candle.get("type");
  // Putting the light out needs no candle in the inventory; lighting it does. The same toggle
  // action serves both, and only the message differs.
  if (isLit || user.getInventory().hasItem(dataset.id))
    runAction("action/lunarnewyearlantern/", {
      data: { action: "toggleLight", candle_type },
      message: isLit ? "Extinguishing..." : "Lighting...",
      refusal: "Hmm.",
    });
  else {
    // Only the red candle leads to the premium shop. For the white one the button has no link and
    // reads Ok.
    const canBuy = candle_type === RED_CANDLE;
    const message = `You do not have any ${candle.get("name")}s to light your lantern!`;
    showBox("Can't light Lantern", markup(message), {
      buttonText: canBuy ? "Buy" : "Ok",
      buttonClassName: `${canBuy ? "buyButton" : "okButton"} gold medium fluid`,
      buttonHref: canBuy ? "#/shops/premium" : undefined,
      showCloseButton: true,
    });
  }
}
