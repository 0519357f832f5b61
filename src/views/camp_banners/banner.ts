import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { showItem } from "#ui/itemBox";
import type { View } from "#ui/View";
import type { Content } from "#utils/markup";

/** What an event shows on the camp page. */
export interface Banner {
  isOn: (user: UserModel) => boolean;
  /** `place` renders a view inside the banner; it closes with the next redraw. */
  show: (user: UserModel, place: (view: View) => HTMLElement) => Content;
  /** Selector → what a tap there does. Links need no entry. */
  taps?: Record<string, (user: UserModel, element: HTMLElement) => void>;
}

/** Tells about an event's item; the button searches the premium shop for it. */
export const showItemInfo = (user: UserModel, itemType: string, searchTerm: string): void =>
  showItem(ownedItem(user, itemType), {
    buttonText: "Buy More",
    buttonClassName: "buyButton small fluid gold",
    buttonHref: `#/shops/premium/search/${encodeURIComponent(searchTerm)}`,
  });
