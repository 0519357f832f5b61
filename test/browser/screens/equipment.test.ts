/*
 * Checks the screens of trap, inventory, calibrator, aura and shield. No row sets a place, an
 * event or `stats`, so they rely on the state the game starts with. The list of weapons comes
 * twice: as it opens, and with its filter.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/trap", ".trapControlView"],
  ["#/trap/effectiveness", ".trapEffectivenessView"],
  ["#/trap/favourites", ".trapFavouriteListView"],
  ["#/inventory/categories/", ".inventoryCategoryView"],
  ["#/inventory/categories/unknown", ".inventoryCategoryView .pictureRow"],
  ["#/inventory/browse/bait", ".viewInventory"],
  ["#/inventory/browse/weapon", ".inventoryComponentView"],
  ["#/inventory/browse/weapon", ".componentFilterView", "Filter"],
  ["#/inventory/hint/weapon", ".inventoryHintView"],
  ["#/inventory/item/hot_tub_weapon", ".inventoryItemView"],
  ["#/inventory/item/terre_ricotta_potion", ".potionIngredientsPopup", ".recipe"],
  ["#/inventory/item/millers_diary_torn_page", ".pageText"],
  ["#/kingscalibrator/cheese", ".kingsCalibratorSelect"],
  ["#/aura", ".auraView"],
  ["#/shield", ".goldenShieldView"],
]);
