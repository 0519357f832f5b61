/*
 * Shows the box that follows a finished deal. A sale has just a closing button, while a purchase
 * offers the next sensible step for the goods: arming them, viewing a scroll case, or returning to
 * the list of map pieces. The offer is read after the deal, so whether the item can be armed
 * depends on the trap at that moment.
 */
import { html } from "lit-html";
import { armItem } from "#actions/armAndShow";
import type { MessageBoxOptions } from "#core/Dispatcher";
import { redirectTo } from "#core/screen/goTo";
import { closeThen, showBox } from "#core/screen/showBox";
import type { ShopOffer } from "#models/ShopOffer";
import { itemNews } from "#ui/itemBox";
import { itemHref } from "#utils/link";
import { markup } from "#utils/markup";

const GREEN = "green medium fluid";

export const showSale = ({ item }: ShopOffer, quantity: number): void =>
  showBox("Sold!", itemNews(item, html`You sold ${quantity} x ${markup(item.get("name"))}.`), {
    buttonText: "Close",
  });

/** Tells about a purchase, with a button that arms the item or shows its contents. */
export function showPurchase(offer: ShopOffer, quantity: number, isKingsCart: boolean): void {
  const { item, id } = offer;
  const more: MessageBoxOptions = {};
  // The cases exclude one another, and arming comes first. Goods that fit none of them leave the
  // options empty and get a plain box.
  if (canArm(offer))
    more.extraButtons = [
      {
        buttonText: "Arm",
        buttonClassName: GREEN,
        buttonCallback: closeThen(() => armItem(item, { refusal: "Oops!", refusesAll: true })),
      },
    ];
  else if (item.get("is_scroll_case"))
    more.extraButtons = [{ buttonText: "View", buttonClassName: GREEN, buttonHref: itemHref(id) }];
  else if (item.get("classification") === "map_piece")
    more.buttonCallback = close => {
      close();
      const maps = `${isKingsCart ? "kingscart" : "shops"}/map_piece`;
      redirectTo(maps);
    };
  const words = html`You bought ${quantity} x ${markup(item.get("name"))}.`;
  showBox("Purchased!", itemNews(item, words), more);
}

/** Whether the player can arm it. A skin needs its weapon. */
function canArm({ user, item, id }: ShopOffer): boolean {
  const trap = user.getTrap();
  // More of what is already armed, such as another lot of the same bait, needs no button.
  if (trap.isArmedItem(id)) return false;
  // This has to return before the last line, which knows nothing of skins and would refuse them.
  if (item.isSkin()) return trap.isArmedItemByType(item.get("component_type"));
  return item.isWeapon() || item.isBase() || item.isTrinket() || item.isBait();
}
