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
  ["?location=labyrinth#/tasks", ".messageBox", "[data-doorid='1']"],
  ['?location=labyrinth&stats={"position":"exit"}#/tasks', ".exitMode"],
  ["?location=ancient_city#/tasks", ".messageBox", ".bossContainer"],
  ['?location=desert_warpath&stats={"wave":2}#/tasks', ".warpathInfo .charms", ".mouseContainer"],
  ['?location=desert_warpath&stats={"streak_count":2}#/tasks', ".warpathInfo", ".supportMice"],
  ["?location=rift_furoma#/tasks", ".swap .enter", ".level0"],
  ["?location=rift_furoma#/tasks", ".genericSelectorView", "[data-mode=string]"],
  ["?location=labyrinth#/tasks/help", ".slideShowView"],
  ["#/tasks/help", ".slideShowView"],
  ["?location=desert_oasis#/tasks", ".pourButton"],
  ['?location=lost_city&stats={"is_corrupted":true}#/tasks', ".curseButton"],
  ['?location=sand_dunes&stats={"is_corrupted":true}#/tasks', ".gauge"],
]);
