/*
 * Checks the lists of friends, the search and the profiles. Several players are visited, as each
 * row wants something else: `Unfriend` for one, `.exile` for another.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/friendscategory", ".friendsCategoryView"],
  ["#/friends", ".hunterRow"],
  ["#/search/friends", ".searchTermInput"],
  ["#/findfriends", ".findFriendsView"],
  ["#/friendinvites", ".hunterRow"],
  ["#/fbfriends", ".hunterRow"],
  ["#/profile/me", ".achievements"],
  ["#/profile/me", ".caughtMouse", "Edit favourite mice"],
  ["#/profile/wx_otto", "Unfriend", ".drawerButton"],
  ["#/profile/wx_vera", ".exile"],
  ["#/profile/airship/wx_skye", ".hangar"],
]);
