/*
 * Checks the tasks view itself, several places in it, and the help. The train's supply button is
 * looked for with the player on board.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/tasks", ".tasksView"],
  ["?location=town_of_duvidaz#/tasks", ".poster"],
  ["?location=mousoleum#/tasks", ".tombstones"],
  ["?location=fort_rox#/tasks", ".upgradeButton"],
  ["?location=fort_rox#/tasks", ".upgradeRow", "Upgrade Fort"],
  ['?location=train_station&stats={"train":{"on_train":true}}#/tasks', ".loadSupplyButton"],
  ["?location=windmill#/tasks", ".gauge"],
  ["#/tasks/help", ".slideShowView"],
]);
