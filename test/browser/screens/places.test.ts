import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/tasks", ".tasksView"],
  ["?location=town_of_duvidaz#/tasks", ".poster"],
  ["?location=mousoleum#/tasks", ".tombstones"],
  ["?location=fort_rox#/tasks", ".upgradeButton"],
  ["?location=fort_rox#/tasks", ".upgradeRow", "Upgrade Fort"],
  ["?location=desert_city#/tasks", ".rebuildButton", "Cheese Shoppe"],
  ['?location=train_station&stats={"train":{"on_train":true}}#/tasks', ".loadSupplyButton"],
  ["?location=halloween_event_location#/tasks", ".brewTip", ".finalBrew .brewable"],
  ["#/tasks/boilingcauldron/brew/1/cheese", ".offer"],
  ["#/tasks/boilingcauldron/brew/0/potion", ".offer"],
  ["#/tasks/boilingcauldron/recipe/cheese/cauldron_tier_1_recipe", ".attracted"],
  ["#/tasks/boilingcauldron/recipe/potion/monkey_fling_potion", ".potionRecipeListView"],
  ["#/tasks", ".brewRewardsView", "Rewards"],
  ["?location=windmill#/tasks", ".gauge"],
  ["?location=winter_hunt_workshop&date=2022-12-28#/tasks", ".makerButton"],
  ["?location=winter_hunt_fortress&date=2022-12-28#/tasks", ".launchButton", ".buildButton"],
  [
    "?location=winter_hunt_grove&date=2022-12-28#/tasks",
    ".levelTile",
    ".golemHeader[data-slot='0']",
  ],
  ["#/tasks/help", ".slideShowView"],
]);
