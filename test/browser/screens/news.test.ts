/*
 * Checks news, adventure book and scoreboard. Post 6 comes twice, for the table in its text and
 * for the item behind `A Gift Basket`.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/news", ".currentPost"],
  ["#/newsarchives", ".pictureRow"],
  ["#/newspost/6", ".newsBody table"],
  ["#/newspost/6", ".premiumItemView", "A Gift Basket"],
  ["#/adventurebook", ".adventureView .goals"],
  ["#/adventurebook/browser", ".titleGroup"],
  ["#/adventurebook/adventure/deep_water_adventure", ".adventure.locked"],
  ["#/scoreboard", ".me"],
  ["#/scoreboard/friends/gold/weekly/1", ".pictureRow"],
  ["#/scoreboard", ".searchTermInput", ".searchToggle"],
]);
