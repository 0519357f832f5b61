import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/tasks", ".tasksView"],
  ["?location=town_of_duvidaz#/tasks", ".poster"],
  ["?location=mousoleum#/tasks", ".tombstones"],
  ["?location=windmill#/tasks", ".gauge"],
  ["#/tasks/help", ".slideShowView"],
]);
