/*
 * Checks the tasks of five places, three of them in a state that `stats` sets, such as a corrupted
 * city.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["?location=desert_city#/tasks", ".rebuildButton", "Cheese Shoppe"],
  ["?location=desert_oasis#/tasks", ".pourButton"],
  ['?location=lost_city&stats={"is_corrupted":true}#/tasks', ".curseButton"],
  ['?location=sand_dunes&stats={"is_corrupted":true}#/tasks', ".gauge"],
  ['?location=claw_shot_city&stats={"phase":"active_poster"}#/tasks', ".poster .caught"],
]);
