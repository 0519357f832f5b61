import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/friendscategory", ".friendsCategoryView"],
  ["#/friends", ".hunterRow"],
  ["#/search/friends", ".searchTermInput"],
  ["#/findfriends", ".findFriendsView"],
  ["#/friendinvites", ".hunterRow"],
  ["#/fbfriends", ".hunterRow"],
  ["#/gifts/list", ".giftSelectView"],
  ["#/gifts/list", ".friendsGiftingListView .pictureRow", '.selectButton[data-index="0"]'],
  ["#/unclaimed_gifts/desc/1", ".waitingGift"],
  ["#/supply", ".supplySendView"],
  ["#/supply/null/wx_otto/Otto/null/profile/wx_otto", ".searchTermInput", "Select Item"],
  ["#/profile/me", ".achievements"],
  ["#/profile/me", ".caughtMouse", "Edit favourite mice"],
  ["#/profile/wx_otto", "Unfriend", ".drawerButton"],
  ["#/profile/wx_vera", ".exile"],
  ["#/profile/airship/wx_skye", ".hangar"],
]);
