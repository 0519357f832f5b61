/*
 * Checks the labyrinth, the ancient city, the warpath and the furoma rift, then two help pages.
 * Warpath rows set a wave or a streak in `stats`, and the labyrinth's exit is set by `position`.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["?location=labyrinth#/tasks", ".messageBox", "[data-doorid='1']"],
  ['?location=labyrinth&stats={"position":"exit"}#/tasks', ".exitMode"],
  ["?location=ancient_city#/tasks", ".messageBox", "[data-mousetype=soul_binder]"],
  ['?location=desert_warpath&stats={"wave":2}#/tasks', ".warpathInfo .charms", "Dune Scout"],
  ['?location=desert_warpath&stats={"streak_count":2}#/tasks', ".warpathInfo", ".supportMice"],
  ["?location=rift_furoma#/tasks", ".swap .enter", ".level0"],
  ["?location=rift_furoma#/tasks", ".genericSelectorView", "[data-mode=string]"],
  ["?location=labyrinth#/tasks/help", ".slideShowView"],
  ["?location=desert_warpath#/tasks/help", ".slideShowView"],
]);
