/*
 * Checks three winter places on one fixed day, with the boxes of the fortress and the grove.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["?location=winter_hunt_workshop&date=2022-12-28#/tasks", ".makerButton"],
  ["?location=winter_hunt_fortress&date=2022-12-28#/tasks", ".launchButton", ".buildButton"],
  [
    "?location=winter_hunt_grove&date=2022-12-28#/tasks",
    ".levelTile",
    ".golemHeader[data-slot='0']",
  ],
]);
