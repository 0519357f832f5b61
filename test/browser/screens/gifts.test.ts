/*
 * Checks the choice of gifts, the waiting gifts, and supplies, with and without a receiver in the
 * address.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/gifts/list", ".giftSelectView"],
  ["#/gifts/list", ".friendsGiftingListView .pictureRow", '.selectButton[data-index="0"]'],
  ["#/unclaimed_gifts/desc/1", ".waitingGift"],
  ["#/supply", ".supplySendView"],
  ["#/supply/null/wx_otto/Otto/null/profile/wx_otto", ".searchTermInput", "Select Item"],
]);
