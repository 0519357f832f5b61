import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/tasks", ".tasksView"],
  ["?location=town_of_duvidaz#/tasks", ".poster"],
  ["?location=mousoleum#/tasks", ".tombstones"],
  ["?location=fort_rox#/tasks", ".upgradeButton"],
  ["?location=fort_rox#/tasks", ".upgradeRow", "Upgrade Fort"],
  ["?location=desert_city#/tasks", ".rebuildButton", "Cheese Shoppe"],
  ['?location=train_station&stats={"train":{"on_train":true}}#/tasks', ".loadSupplyButton"],
  ["?location=windmill#/tasks", ".gauge"],
  ["#/tasks/help", ".slideShowView"],
  ["?location=desert_oasis#/tasks", ".pourButton"],
  ['?location=lost_city&stats={"is_corrupted":true}#/tasks', ".curseButton"],
  ['?location=sand_dunes&stats={"is_corrupted":true}#/tasks', ".gauge"],
]);
