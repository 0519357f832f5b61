/*
 * Checks three places of the canyon. The eruptions are looked for in a corked geyser, which
 * `stats` sets as JSON.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["?location=queso_river#/tasks", ".pump"],
  ["?location=queso_river#/tasks", ".pumpTable", "Pump lvl: 3"],
  [
    '?location=queso_geyser&stats={"state":"corked","state_data":"cork_basic"}#/tasks',
    ".eruptions",
  ],
  ["?location=queso_geyser#/tasks", ".travelButton", "Travel across the canyon!"],
  ["?location=moussu_picchu#/tasks", ".element"],
]);
