/*
 * Checks the cauldron and the birthday factory. Addresses under `boilingcauldron` carry their
 * choice in the path, such as slot 1 and `cheese` for a brew. The factory rows share `FACTORY`,
 * which ends before the `#`, so that each can add its own screen.
 */
import { checkScreens } from "../checkScreens";

/** The factory closes at the end of 2023. */
const FACTORY = "?location=super_brie_factory&date=2023-03-10";

checkScreens([
  ["?location=halloween_event_location#/tasks", ".brewTip", ".finalBrew .brewable"],
  ["#/tasks/boilingcauldron/brew/1/cheese", ".offer"],
  ["#/tasks/boilingcauldron/brew/0/potion", ".offer"],
  ["#/tasks/boilingcauldron/recipe/cheese/cauldron_tier_1_recipe", ".attracted"],
  ["#/tasks/boilingcauldron/recipe/potion/monkey_fling_potion", ".potionRecipeListView"],
  ["#/tasks", ".brewRewardsView", "Rewards"],
  [`${FACTORY}#/tasks`, ".factoryRoomView", "[data-room=mixing_room]"],
  [`${FACTORY}#/tasks`, ".birthdayInfoView", ".closeButton", "[aria-label='About the event']"],
  [`${FACTORY}#/superbriefactoryvendingmachine`, ".peekButton", "[data-type=crunchy]"],
  ["#/inventory/item/4003", ".blowCandleButton"],
]);
