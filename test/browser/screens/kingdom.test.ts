import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/mice", ".mouseGroupListView"],
  ["#/mice/town", ".viewMouseGroup"],
  ["#/mice/town/mayor", ".effects", "Hunting Guide"],
  ["#/travel", ".travelView"],
  ["#/map", ".mapView"],
  ["#/map", ".locationRow", "Map navigation"],
  ["#/map/3", ".mapLocationDetailedView.show"],
]);
