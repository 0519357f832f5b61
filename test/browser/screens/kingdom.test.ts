/*
 * Checks mice, marketplace, travel and map. The addresses go from the general to the single: all
 * mice, the group `town`, then its `mayor`.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/mice", ".mouseGroupListView"],
  ["#/mice/town", ".viewMouseGroup"],
  ["#/mice/town/mayor", ".effects", "Hunting Guide"],
  ["#/marketplace", ".marketplaceHomeView"],
  ["#/marketplace", ".newOrder", "My List"],
  ["#/marketplaceitemlist", ".genericSearchList"],
  ["#/marketplacehistory", ".marketplaceHistoryView"],
  ["#/travel", ".travelView"],
  ["#/map", ".mapView"],
  ["#/map", ".locationRow", "Map navigation"],
  ["#/map/3", ".mapLocationDetailedView.show"],
]);
