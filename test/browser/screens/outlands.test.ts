/*
 * Checks four places and a help page. The boss is looked for with a rage level of 50 in `stats`.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["?location=fungal_cavern#/tasks", ".tier.selected"],
  ["?location=rift_burroughs#/tasks", ".mistGauge"],
  ["?location=rift_duvidaz#/tasks", ".step"],
  ['?location=rift_whisker_woods&stats={"rage_levels":{"tree":50}}#/tasks', ".boss"],
  ["?location=rift_whisker_woods#/tasks/help", ".slideShowView"],
]);
