/*
 * Checks the treasure map, its invitations and rewards, and the two shops around it. Most boxes
 * belong to `#/treasuremap` itself, so these rows share that address and differ in the button they
 * name.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/treasuremap", ".treasureMapFriendView", "[data-snuid=wx_juniper] >> nth=0"],
  ["#/treasuremap/scrolls", ".treasureMapView .linkRow"],
  ["#/treasuremap", ".messageCorkboardView", ".corkboardButton"],
  ["#/treasuremap/invites", ".mapOfOthers"],
  ["#/treasuremap", ".treasureMapInviteSettingsView", ".settingsButton"],
  ["#/treasuremap/communitymaps", ".mapOfOthers"],
  ["#/treasuremap", ".treasureMapChestRewardView", ".chestButton"],
  ["#/treasuremap/seasonreward", ".treasureMapSeasonRewardView"],
  ["#/treasuremap", ".mapHunterRow", ".requestsButton"],
  ["#/purchasetreasuremaps", ".cartographer"],
  ["#/relichunter", ".relicHunter"],
]);
