/*
 * Walks one browser page through the screens listed below and lets axe judge each of them once its
 * awaited element shows. A row gives an address to open, taps to make there and something to wait
 * for; axe then runs inside the page, and its graver findings are gathered as text. The rows share
 * one page, so what one row changes can carry over to later ones. The findings are compared only
 * after the last row, so one run reports them for the whole list.
 */
import axe from "axe-core";
import { expect } from "vitest";
import { test } from "./phone";

/**
 * The game's screens: an address, what to wait for there, and what to tap before. Addresses that differ
 * only after "#" stand together: the game goes on from one to the next.
 */
const screens: [address: string, wanted: string, ...taps: string[]][] = [
  ["#/camp", "Tap to edit trap"],
  ["#/camp", ".extendedNavigation.show", ".navigationBar .more"],
  ["#/journal", ".journalEntryView"],
  ["#/journaltheme", ".journalThemeSelectorView"],
  ["#/tasks", ".tasksView"],
  ["#/mice", ".mouseGroupListView"],
  ["#/mice/town", ".viewMouseGroup"],
  ["#/mice/town/mayor", ".effects", "Hunting Guide"],
  ["#/titles", ".titlesView"],
  ["#/travel", ".travelView"],
  ["#/map", ".mapView"],
  ["#/map", ".locationRow", "Map navigation"],
  ["#/map/3", ".mapLocationDetailedView.show"],
  ["#/trap", ".trapControlView"],
  ["#/trap/effectiveness", ".trapEffectivenessView"],
  ["#/trap/favourites", ".trapFavouriteListView"],
  ["#/inventory/categories/", ".inventoryCategoryView"],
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
  ["#/shops", ".shopCategoryView"],
  ["#/shops/bait", ".shopView"],
  ["#/shops/bait/cheddar_cheese", ".itemPurchaseView"],
  ["#/shops/bait/cheddar_cheese/purchase", ".quantitySelectorBarView"],
  ["#/kingscart", ".shopfront"],
  ["#/shops/premium", ".rewardTile"],
  ["#/shops/premium/essentials", ".premiumItemView", "Gift Basket"],
  ["#/shops/premium/search/dust", ".rewardTile"],
  ["#/shops/premium/limited", ".limitedOffer"],
  ["#/shops/premium/skin_toy_box_ios", ".premiumItemView"],
  ["#/settings/pendingtransactions", "No Pending Transactions"],
  ["#/treasuremap", ".treasureMapFriendView", "[data-snuid=wx_juniper] >> nth=0"],
  ["#/treasuremap/scrolls", ".treasureMapView .linkRow"],
  ["#/treasuremap", ".messageCorkboardView", ".corkboardButton"],
  ["#/treasuremap/invites", ".mapOfOthers"],
  ["#/treasuremap", ".treasureMapInviteSettingsView", ".settingsButton"],
  ["#/treasuremap/communitymaps", ".mapOfOthers"],
  ["#/treasuremap", ".treasureMapChestRewardView", ".chestButton"],
  ["#/treasuremap/seasonreward", ".treasureMapSeasonRewardView"],
  ["#/treasuremap", ".mapHunterRow", ".requestsButton"],
  ["#/scoreboard", ".closedRegionView"],
  ["#/friendscategory", ".friendsCategoryView"],
  ["#/friends", ".hunterRow"],
  ["#/profile/me", ".achievements"],
  ["#/profile/me", ".caughtMouse", "Edit favourite mice"],
  ["#/profile/wx_otto", "Unfriend", ".drawerButton"],
  ["#/profile/wx_vera", ".exile"],
  ["#/profile/airship/wx_skye", ".hangar"],
  ["#/settings", ".settingsView"],
  ["#/settings/personalinfo", ".personalInfoSettingView"],
  ["#/settings/sounds", ".switchRow"],
  ["#/settings/accountstatus", ".accountStatusView"],
  ["#/settings", ".messageBox", "Connect With Facebook"],
  ["?event=all&date=2022-12-20&title=duke_dutchess", ".bigZozSpiceRack"],
  ["?hunt=catchsuccess&horn=60&seed=3", ".huntCard", "Sound!"],
  ["?event=kings_giveaway_active#/shops/kingsgiveaway", ".kingsSale"],
  ["?location=town_of_duvidaz#/tasks", ".poster"],
  ["?location=mousoleum#/tasks", ".tombstones"],
  ["?location=windmill#/tasks", ".gauge"],
  ["#/tasks/help", ".slideShowView"],
  ["#/settings", ".titleScreen", "Logout"],
  ["#/login", ".loginView"],
];

// One test covers the whole list, hence the five minutes: with nearly seventy rows, the fixed
// pause of 700 ms alone adds up to some 48 seconds.
test("axe finds nothing serious on any screen", { timeout: 300_000 }, async ({ phone }) => {
  // Playwright runs this script in each new document before the page's own scripts, so `axe` is
  // there on `window` even after a row causes a full load.
  await phone.page.addInitScript(axe.source);
  // Playwright dismisses dialogs by itself only while nobody listens. The row that taps "Logout"
  // needs a yes to its question, or the title screen wouldn't come.
  phone.page.on("dialog", dialog => dialog.accept());
  const faults: string[] = [];
  for (const [address, wanted, ...taps] of screens) {
    await phone.open(address);
    // Rows with two entries leave `taps` empty. For "#/map" with "Map navigation", that button is
    // tapped first and `.locationRow` is awaited afterwards.
    for (const tap of taps) await phone.tap(tap);
    await phone.see(wanted);
    // Until it has come in.
    await phone.page.waitForTimeout(700);
    // The callback runs in the browser, where this module's import doesn't exist, so it takes
    // `axe` from the window; the import gives only the type here.
    const { violations } = await phone.page.evaluate(
      (): Promise<axe.AxeResults> =>
        Reflect.get(window, "axe").run({
          // The horn and the bar's buttons have names of their own beside the words on them.
          rules: { "label-content-name-mismatch": { enabled: false } },
        }),
    );
    // Minor and moderate findings are dropped. A rule broken by three elements makes one entry: a
    // line with address, rule and help, then the HTML of the three.
    for (const { id, impact, help, nodes } of violations)
      if (impact === "serious" || impact === "critical")
        faults.push(`${address} ${id}: ${help}\n${nodes.map(node => node.html).join("\n")}`);
  }
  expect(faults).toEqual([]);
});
