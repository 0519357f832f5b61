/*
 * Ties the addresses of the app to screens. An address is compared with the patterns from top to
 * bottom, and the entry found either names its screen or has a function that turns the parameters
 * into a target: a controller and method name followed by arguments. Functions serve where the
 * screen depends on how many parameters there are or on the progress of the tutorial, or where
 * arguments need another form. They are only stored in the table, so they read that progress when
 * called, not at load. The compiler checks screen names against the controllers, but not the
 * arguments, which are unknown.
 */
import type { Screen } from "#routers/controllers";
import { hasCompletedIntro, hasFirstTrap } from "#utils/IntroV2Util";

/** A screen and its arguments. */
export type Target = [screen: Screen, ...args: unknown[]];
/**
 * Parameters are text, so an id such as 12 arrives as "12". They are passed by position and not by
 * the word after the colon. Where an entry has several patterns, the shorter ones leave the later
 * parameters undefined, so a function in the table has to cope with missing ones.
 */
type Parameter = string | undefined;

/**
 * An address and its screen. The name is announced after each visit, and lessons know their screen
 * by it. The address's parameters are the screen's arguments, or a function makes them. An open
 * address can be reached without a player, and one for guests leads a player to the camp.
 */
type Route = [
  name: string,
  patterns: string[],
  to: Screen | ((...parameters: Parameter[]) => Target),
  access?: "open" | "guest",
];

/** The home screen: the camp, or the present step of the tutorial. */
export function home(): Target {
  // Read afresh on each call, so the same address leads to another screen as soon as the tutorial
  // is completed. Whether there is a first trap matters only before that: without one the player
  // gets the welcome camp, with one the tutorial's camp.
  if (hasCompletedIntro()) return ["campController.showCamp"];
  return [
    hasFirstTrap() ? "introV2Controller.showIntroCamp" : "introV2Controller.showIntroWelcomeCamp",
  ];
}

/** Drops the parameters that the address doesn't have. */
const given = (record: Record<string, Parameter>): Record<string, Parameter> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

/**
 * Chooses by the special classifications first and then by how long the address is. The patterns
 * fill the parameters from the left, so an action comes with an id and an id with a
 * classification. For example, shops/weapon/42/buy passes every special case and ends in
 * showItemConfirm with "42" and "buy", while shops/weapon/42 ends in showItem with "42". A new
 * special case has to stand before the general tests at the end, or they answer first.
 */
function shops(classification: Parameter, id: Parameter, action: Parameter): Target {
  // The bare address shops. This is the one branch here that asks about the tutorial; a longer
  // address opens the same screen whether or not it is completed.
  if (!classification)
    return [
      hasCompletedIntro() ? "shopController.showCategories" : "introV2Controller.showIntroShops",
    ];
  // Each path through this block returns, so the plain word premium never reaches the tests below.
  // Words such as featured, essentials, environment and limited have entries of their own, which
  // must stay ahead of navigateShops in the table. Otherwise shops/premium/featured would come
  // here and featured would be taken for an item's id.
  if (classification === "premium") {
    // The longest address is tested first, since an id is present here too and the next line would
    // open the item without the confirmation. Only the presence of the action counts:
    // shops/premium/7/buy passes on "7" and nothing else.
    if (action) return ["shopController.showPremiumItemConfirm", id];
    // Without an id the shop opens with no arguments, whereas the entries for single tabs call the
    // same method with the name of their tab.
    return id ? ["shopController.showPremiumItem", id] : ["shopController.showPremiumShop"];
  }
  // Has to come before the test with isPremiumShop, which accepts this word as well because
  // mobiletest is in PREMIUM_SHOPS. The other way round, the general premium shop would open
  // instead.
  if (classification === "premiummobiletest") return ["shopController.showMobileTest"];
  // A number is a map's id, a word the place of another cartographer.
  if (classification === "map_piece" && id && !Number(id))
    return ["shopController.showCartographer", id];
  // The plain word premium has been dealt with above, so this catches the joined forms such as
  // premiumbait. They all lead to the shop as a whole: neither the classification nor an id after
  // it is passed on.
  if (isPremiumShop(classification)) return ["shopController.showPremiumShop"];
  // Unlike the premium confirmation, this one receives the action as its second argument. The
  // classification is left out, so from here on the id alone says which item is meant.
  if (action) return ["shopController.showItemConfirm", id, action];
  // shops/bait has no id and opens the category "bait", which is not a premium shop without the
  // prefix. A map piece with a number also ends here: for shops/map_piece/31 the number is 31, the
  // cartographer's branch is passed over, and showItem gets "31".
  return id ? ["shopController.showItem", id] : ["shopController.showCategory", classification];
}

/**
 * The endings that may follow premium in a classification. They are kept without the prefix, which
 * isPremiumShop puts in front, so an entry written as premiumbait would match only
 * premiumpremiumbait. The comparison is exact, including upper and lower case. The function shops
 * above can use this constant although it is defined later, because the table merely stores that
 * function and nothing here calls it while the module loads.
 */
const PREMIUM_SHOPS = ["bait", "skins", "bundles", "featured", "environmentspecific", "mobiletest"];

/**
 * Compares whole words, not beginnings: premiumskins is accepted, but skins alone and premium with
 * an unlisted ending are not, and shops then treats those as ordinary categories. A missing
 * classification equals none of the strings and gives false, so callers need no check of their
 * own.
 */
export const isPremiumShop = (classification: Parameter): boolean =>
  classification === "premium" || PREMIUM_SHOPS.some(shop => classification === `premium${shop}`);

/**
 * Reads the address from its longest form to its shortest, like the end of shops, but has no
 * special classifications. Each target ends in true, which shops never passes. As showItemConfirm,
 * showItem and showCategories serve both functions, this flag is what tells the two kinds of visit
 * apart, and a new branch here needs it too.
 */
function kingsCart(classification: Parameter, id: Parameter, action: Parameter): Target {
  // Must be the first test, because an address with an action also has an id and a classification.
  // The flag is the third argument here: kingscart/weapon/42/buy gives "42", "buy" and true.
  if (action) return ["shopController.showItemConfirm", id, action, true];
  // The flag moves up to second place, as this method takes no action before it. Its position
  // belongs to each method, so a change to a method's parameters has to be carried over to the
  // target here.
  if (id) return ["shopController.showItem", id, true];
  // A classification alone opens showShop, where the same form of address under shops opens
  // showCategory. The word is passed on unchecked, whatever it is.
  if (classification) return ["shopController.showShop", classification, true];
  // The false only fills the first parameter so that the flag lands in the second; shops calls the
  // same method with no arguments. The tutorial isn't consulted for this address.
  return ["shopController.showCategories", false, true];
}

/** The first pattern that matches wins, so a fixed word stands before a parameter in its place. */
export const routes: Route[] = [
  // Camp and journal
  ["navigateCamp", ["", "camp"], home],
  ["navigateLogin", ["login"], "loginController.showLogin", "guest"],
  ["navigateJournal", ["journal", "journal/:page"], "journalController.showJournalList"],
  [
    "navigateJournalThemes",
    ["journaltheme", "journaltheme/:category"],
    "journalController.showThemeSelector",
  ],

  // Trap setup, travel and mice
  ["navigateTrap", ["trap"], "trapController.showTrapControl"],
  ["navigateTrapEffectiveness", ["trap/effectiveness"], "trapController.showTrapEffectiveness"],
  [
    "navigateTrapFavouriteList",
    // The second is that of the list in which one chooses an item for a setup.
    ["trap/favourites", "inventory/select/:part"],
    "trapFavouriteController.showFavouriteList",
  ],
  ["navigateAura", ["aura"], "auraController.showAura"],
  ["navigateTitles", ["titles"], "titlesController.showTitles"],
  ["navigateMap", ["map"], "travelController.showMap"],
  ["navigateMapLocation", ["map/:id"], locationId => ["travelController.showMap", { locationId }]],
  ["navigateTravel", ["travel"], "travelController.showTravelList"],
  [
    "navigateMice",
    ["mice", "mice/:group", "mice/:group/:mouse"],
    (group, mouse) => {
      // The longest pattern fills both parameters, so the mouse has to be tested before the group.
      // The group is then dropped: mice/forest/20 opens showMouse with "20" alone.
      if (mouse) return ["miceController.showMouse", mouse];
      // With mice/forest the group is "forest" and its screen opens. The bare address mice leaves
      // both parameters undefined and leads to the list of groups.
      return group ? ["miceController.showGroup", group] : ["miceController.showGroupsList"];
    },
  ],

  // Tutorial, login and settings
  ["navigateIntroSequence", ["intro"], "introV2Controller.showIntroSequence", "guest"],
  ["navigateIntroLogin", ["intro/login"], "introV2Controller.showIntroLogin", "guest"],
  ["navigateIntroTrap", ["intro/trap"], "introV2Controller.showIntroTrap"],
  ["navigateResetPassword", ["reset-password"], "loginController.showResetPassword", "open"],
  ["navigateSettings", ["settings"], "settingsController.showSettingsPanel"],
  [
    "navigateSettingsExpanded",
    ["settings/expanded/:parentSetting"],
    "settingsController.showSettingsExpanded",
  ],
  ["navigateAccountSettings", ["settings/account/"], "settingsController.showAccountSetting"],
  [
    "navigatePersonalInformationSettings",
    ["settings/personalinfo"],
    "settingsController.showPersonalInformationSetting",
  ],
  ["navigateSoundSetting", ["settings/sounds"], "settingsController.showSoundSetting"],
  ["navigateGameSetting", ["settings/game"], "settingsController.showGameSetting"],
  [
    "navigateNotificationSetting",
    ["settings/notifications"],
    "settingsController.showNotificationSetting",
  ],
  [
    "navigatePendingTransactions",
    ["settings/pendingtransactions"],
    "settingsController.showPendingTransaction",
  ],
  ["navigateAccountStatus", ["settings/accountstatus"], "settingsController.showAccountStatus"],

  // Inventory, lists and crafting
  [
    "navigateInventoryCategory",
    ["inventory/categories/", "inventory/categories/:category"],
    "inventoryController.showCategories",
  ],
  ["navigateInventory", ["inventory/browse/:category"], "inventoryController.showInventory"],
  [
    "navigateInventoryByTag",
    ["inventory/browse/tag/:tag"],
    "inventoryController.showInventoryByTag",
  ],
  ["navigateItem", ["inventory/item/:item"], "inventoryController.showItem"],
  ["navigateInventoryConvertItem", ["inventory/convert/:id"], "inventoryController.showItem"],
  [
    "navigateInventorySearch",
    ["inventory/search/:classification"],
    "inventoryController.showSearchableInventory",
  ],
  [
    "navigateInventorySearchByTag",
    ["inventory/search/tag/:tag"],
    "inventoryController.showSearchableInventoryByTag",
  ],
  [
    "navigateInventorySuggestions",
    ["inventory/hint/:classifications"],
    classifications => ["inventoryController.showSuggestions", classifications?.split(",")],
  ],
  [
    "navigateKingsCalibrator",
    ["kingscalibrator/:type"],
    "inventoryController.showKingCalibratorSelect",
  ],
  ["navigateList", ["list/:category/:identifier"], "listController.showList"],
  ["navigateCrafting", ["crafting"], "craftingController.showCategories"],
  [
    "navigateHammerable",
    ["crafting/hammer", "crafting/hammer/:id"],
    id =>
      id ? ["craftingController.showHammerable", id] : ["craftingController.showAllHammerable"],
  ],
  ["navigateConfirmHammer", ["crafting/hammer/:id/smash"], "craftingController.showConfirmHammer"],
  ["navigateCraftingTable", ["crafting/table"], "craftingController.showCraftingTable"],
  [
    "navigateCraftingIngredients",
    ["crafting/ingredients", "crafting/ingredients/:category"],
    category =>
      category
        ? ["craftingController.showIngredients", category]
        : ["craftingController.showAllIngredientCategories"],
  ],
  [
    "navigateRecipes",
    ["crafting/recipes", "crafting/recipes/:category"],
    category =>
      category
        ? ["craftingController.showRecipeCategory", category]
        : ["craftingController.showAllRecipes"],
  ],
  ["navigateRecipe", ["crafting/recipe/:recipe"], "craftingController.showRecipe"],
  [
    "navigateConfirmUseRecipe",
    ["crafting/recipe/:recipe/use"],
    "craftingController.showConfirmUseRecipe",
  ],

  // Location screens
  ["navigateTasks", ["tasks"], "tasksController.showTasks"],
  [
    "navigateTasksPage",
    ["tasks/page/:page", "tasks/page/:page/:subtab"],
    "tasksController.showTasks",
  ],
  // Pages that a place opens from its own record: a reload or the way forward leads back to it.
  [
    "navigateTasksPlace",
    [
      "tasks/upgrades",
      "tasks/upgrade",
      "tasks/launch",
      "tasks/plant",
      "tasks/forewordfarm/plotsmanager",
    ],
    "tasksController.showPlace",
  ],
  ["navigateTasksHelp", ["tasks/help"], "tasksController.showTasksHelp"],
  ["navigateTasksZurerirori", ["tasks/zurerirori"], "tasksController.showZurerirori"],
  [
    "navigateTasksFloatingIslandsAdventureBoard",
    ["tasks/floatingislands/adventureboard"],
    "tasksController.showFloatingIslandsAdventureBoard",
  ],
  [
    "navigateTasksFloatingIslandsWorkshopCustomize",
    ["tasks/floatingislands/workshop/customize"],
    () => ["tasksController.showFloatingIslandsWorkshop", "customize"],
  ],
  [
    "navigateTasksFloatingIslandsWorkshop",
    ["tasks/floatingislands/workshop", "tasks/floatingislands/workshop/:isHighlightRocketBooster"],
    isHighlighted => ["tasksController.showFloatingIslandsWorkshop", "upgrades", isHighlighted],
  ],
  [
    "navigateTasksFloatingIslandsGateBoard",
    ["tasks/floatingislands/gateboard"],
    "tasksController.showFloatingIslandsGateBoard",
  ],
  [
    "navigateTasksBoilingCauldronBrew",
    ["tasks/boilingcauldron/brew/:slot/:category"],
    "tasksController.showBoilingCauldronBrew",
  ],
  [
    "navigateTasksBoilingCauldronRecipeDetailed",
    ["tasks/boilingcauldron/recipe/:category/:type"],
    "tasksController.showBoilingCauldronRecipeDetailed",
  ],

  // Shops and marketplace
  ["navigateGoldenShield", ["shield"], "shopController.showGoldenShield"],
  ["navigateKingsGiveawayShop", ["shops/kingsgiveaway"], "shopController.showKingsGiveAwayShop"],
  [
    "navigateLimitedPurchaseShop",
    ["shops/premium/limited"],
    "shopController.showLimitedPurchaseShop",
  ],
  [
    "navigatePremiumShopSearch",
    ["shops/premium/search/:searchTerm"],
    "shopController.showPremiumShopSearch",
    "open",
  ],
  [
    "navigateFeaturedTab",
    ["shops/premium/featured"],
    () => ["shopController.showPremiumShop", "featured"],
    "open",
  ],
  [
    "navigateEssentialsTab",
    ["shops/premium/essentials"],
    () => ["shopController.showPremiumShop", "essentials"],
    "open",
  ],
  [
    "navigateEnvironmentTab",
    ["shops/premium/environment", "shops/premium/environment/:environment"],
    environment => ["shopController.showPremiumShop", "environment", environment],
    "open",
  ],
  ["navigateShopsSubCategory", ["shops/category/:category"], "shopController.showSubCategory"],
  [
    "navigateShops",
    [
      "shops",
      "shops/:classification",
      "shops/:classification/:id",
      "shops/:classification/:id/:action",
    ],
    shops,
  ],
  [
    "navigateKingsCart",
    [
      "kingscart",
      "kingscart/:classification",
      "kingscart/:classification/:id",
      "kingscart/:classification/:id/:action",
    ],
    kingsCart,
  ],
  [
    "navigateMarketplace",
    ["marketplace", "marketplace/:tabName"],
    "marketplaceController.showMarketplace",
  ],
  [
    "navigateMarketplaceBuySell",
    ["marketplace/:tabname/:id"],
    "marketplaceController.showMarketplace",
  ],
  [
    "navigateMarketplaceHistory",
    ["marketplacehistory"],
    "marketplaceController.showMarketplaceHistory",
  ],
  [
    "navigateMarketplaceItemList",
    ["marketplaceitemlist", "marketplaceitemlist/:action"],
    "marketplaceController.showSearchableItemList",
  ],
  [
    "navigateMarketplaceSuggestedItems",
    ["marketplacesuggesteditems"],
    "marketplaceController.showSuggestedItems",
  ],

  // Friends, gifts and teams
  ["navigateFriendsCategory", ["friendscategory"], "friendsController.showFriendCategory"],
  ["navigateFriends", ["friends"], "friendsController.showFriendList"],
  ["navigateFindFriends", ["findfriends"], "friendsController.showFindFriends"],
  ["navigateFriendInvites", ["friendinvites"], "friendsController.showFriendInvites"],
  ["navigateFBFriends", ["fbfriends"], "friendsController.showFBFriends"],
  [
    "navigateFriendsSearch",
    ["search/friends"],
    "friendsController.prepareAndShowSearchableFriendsList",
  ],
  [
    "navigateFBFriendsSearch",
    ["search/fbfriends"],
    "friendsController.showSearchableFBFriendLists",
  ],
  ["navigateProfile", ["profile/:snUserId"], "friendsController.showProfile"],
  [
    "navigateProfileCorkBoard",
    ["profile/corkboard/:snUserId"],
    "friendsController.showProfileCorkBoard",
  ],
  ["navigateProfileAirship", ["profile/airship/:snUserId"], "friendsController.showProfileAirship"],
  [
    "navigateFriendSelectList",
    ["gifts/send", "gifts/send/:page"],
    // The first page holds the friends who were chosen last.
    (page = "0") => ["friendsController.showFriendsListForGifting", page],
  ],
  ["navigateGiftsListSend", ["gifts/list"], () => ["giftsController.showSendGiftsList", {}]],
  [
    "navigateGiftsListClaim",
    ["unclaimed_gifts/:order/:page"],
    (order, page) => ["giftsController.showClaimGiftsList", { order, page }],
  ],
  [
    "navigateScoreboard",
    [
      "scoreboard",
      "scoreboard/:scope",
      "scoreboard/:scope/:type",
      "scoreboard/:scope/:type/:timeframe",
      "scoreboard/:scope/:type/:timeframe/:page",
    ],
    (scope, type, time_frame, page) => [
      "scoreboardController.showScoreboard",
      given({ scope, type, time_frame, page }),
    ],
  ],
  [
    "navigateTeamAndTournament",
    ["teamandtournament"],
    "teamAndTournamentController.showTeamAndTournament",
  ],
  ["navigateTeam", ["team"], "teamAndTournamentController.showTeam"],
  ["navigateTeamId", ["team/:teamId"], "teamAndTournamentController.showTeamId"],
  [
    "navigateTeamEdit",
    ["teamedit", "teamedit/:create"],
    "teamAndTournamentController.showTeamEdit",
  ],
  ["navigateTeamInvite", ["teaminvite"], "teamAndTournamentController.showTeamInvite"],
  ["navigateTournament", ["tournament"], "teamAndTournamentController.showTournament"],
  [
    "navigateTournamentDetail",
    ["tournament/detail/:tournamentId"],
    "teamAndTournamentController.showTournamentDetailWithId",
  ],
  [
    "navigateTournamentDetailLeaders",
    ["tournament/detail/:tournamentId/leaders"],
    id => ["teamAndTournamentController.showTournamentDetailWithId", id, "leaders"],
  ],
  [
    "navigateTournamentDetailMice",
    ["tournament/detail/:tournamentId/mice"],
    id => ["teamAndTournamentController.showTournamentDetailWithId", id, "mice"],
  ],
  [
    "navigateTournamentInvite",
    ["tournamentinvite"],
    "teamAndTournamentController.showTournamentInvite",
  ],
  ["navigateTrain", ["train/:id"], "trainController.showTrain"],
  [
    "navigateSupply",
    ["supply", "search/items", "supply/:itemId/:snuid/:name/:caller/:backUrl/:backUrlParam"],
    "supplyController.showSupply",
  ],

  // Treasure maps, news and adventure book
  [
    "navigateAdventureBook",
    ["adventurebook", "adventurebook/adventure/:type"],
    type => ["adventureBookController.showAdventureBook", "adventure", type],
  ],
  [
    "navigateAdventureBrowser",
    ["adventurebook/browser", "adventurebook/browser/:title"],
    title => ["adventureBookController.showAdventureBook", "browser", title],
  ],
  ["navigateNewsPostList", ["news"], "newsController.showNewsPostList"],
  ["navigateNewsPostArchiveList", ["newsarchives"], "newsController.showNewsPostArchivesList"],
  ["navigateNewsPost", ["newspost/:id"], "newsController.showNewsPost"],
  [
    "navigateTreasureMapInvites",
    ["treasuremap/invites"],
    "treasureMapController.showTreasureMapInvites",
  ],
  [
    "navigateTreasureMapSeasonReward",
    ["treasuremap/seasonreward"],
    "treasureMapController.showTreasureMapSeasonReward",
  ],
  [
    "navigateTreasureMapCommunityMaps",
    ["treasuremap/communitymaps"],
    "treasureMapController.showTreasureMapCommunityMaps",
  ],
  ["navigateTreasureMapReward", ["treasuremap/reward"], "treasureMapController.showChestReward"],
  [
    "navigateTreasureMapHunterInvite",
    ["search/hunterinvite"],
    "treasureMapController.showHunterInviteList",
  ],
  [
    "navigateTreasureMapHunterRequests",
    ["search/hunterrequests"],
    "treasureMapController.showHunterRequests",
  ],
  [
    "navigateTreasureMapMain",
    ["treasuremap", "treasuremap/:page"],
    "treasureMapController.showTreasureMaps",
  ],
  [
    "navigateTreasureMapActive",
    ["treasuremap/id/:treasureMapId"],
    id => ["treasureMapController.showTreasureMaps", "activeMap", id],
  ],
  [
    "navigatePurchaseTreasureMaps",
    ["purchasetreasuremaps"],
    "purchaseTreasureMapController.showPurchaseTreasureMap",
  ],
  ["navigateRelicHunter", ["relichunter"], "relicHunterController.showRelicHunter"],

  // Events and support
  [
    "navigateSuperBrieFactoryVendingMachine",
    ["superbriefactoryvendingmachine"],
    "superBrieFactoryVendingMachineController.showListing",
  ],
  ["navigateSuperSeptember", ["superseptember"], "superSeptemberController.showSuperSeptember"],
  ["navigateLunarNewYear", ["lunarnewyear"], "lunarNewYearController.showLantern"],
  ["showHelp", ["help"], "helpController.showHelp", "open"],
];
