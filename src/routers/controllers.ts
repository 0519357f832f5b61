/*
 * Maps the name of each feature to a function that resolves to its controller, and derives from
 * that map the type of every valid screen string. The camp and help modules are imported at the
 * top and so load together with this one, while the other entries reach their module through a
 * dynamic import when they are called. The satisfies clause checks the shape of the entries but
 * keeps their exact types. The types at the end read those to build strings such as
 * campController.showCamp, so a route that names a method its controller lacks fails the type
 * check.
 */
import { CampController } from "#controllers/CampController";
import { HelpController } from "#controllers/HelpController";

/** The screens of a feature, which addresses can open. */
// biome-ignore lint/suspicious/noExplicitAny: each show method has its own arguments
export type Controller = Record<string, (...args: any[]) => unknown>;

/**
 * The features that have screens, each with its module. Nearly every start ends in the camp; the others load
 * when they are first used.
 */
export const controllers = {
  // The key is the part of a screen's name before the dot, so renaming it changes Screen and the
  // routes that use it must follow. Calling the entry again is cheap, because the module system
  // evaluates a module once and then hands back the same one.
  adventureBookController: async () =>
    (await import("#controllers/AdventureBookController")).AdventureBookController,
  auraController: async () => (await import("#controllers/AuraController")).AuraController,
  // Nothing is loaded here; the function is async only so that callers can await every entry in
  // the same way.
  campController: async () => CampController,
  craftingController: async () =>
    (await import("#controllers/CraftingController")).CraftingController,
  friendsController: async () => (await import("#controllers/FriendsController")).FriendsController,
  giftsController: async () => (await import("#controllers/GiftsController")).GiftsController,
  helpController: async () => HelpController,
  inventoryController: async () =>
    (await import("#controllers/InventoryController")).InventoryController,
  introV2Controller: async () => (await import("#controllers/IntroV2Controller")).IntroV2Controller,
  journalController: async () => (await import("#controllers/JournalController")).JournalController,
  listController: async () => (await import("#controllers/ListController")).ListController,
  loginController: async () => (await import("#controllers/LoginController")).LoginController,
  lunarNewYearController: async () =>
    (await import("#controllers/LunarNewYearController")).LunarNewYearController,
  marketplaceController: async () =>
    (await import("#controllers/MarketplaceController")).MarketplaceController,
  miceController: async () => (await import("#controllers/MiceController")).MiceController,
  newsController: async () => (await import("#controllers/NewsController")).NewsController,
  scoreboardController: async () =>
    (await import("#controllers/ScoreboardController")).ScoreboardController,
  settingsController: async () =>
    (await import("#controllers/SettingsController")).SettingsController,
  teamAndTournamentController: async () =>
    (await import("#controllers/TeamAndTournamentController")).TeamAndTournamentController,
  titlesController: async () => (await import("#controllers/TitlesController")).TitlesController,
  travelController: async () => (await import("#controllers/TravelController")).TravelController,
  shopController: async () => (await import("#controllers/ShopController")).ShopController,
  superSeptemberController: async () =>
    (await import("#controllers/SuperSeptemberController")).SuperSeptemberController,
  superBrieFactoryVendingMachineController: async () =>
    (await import("#controllers/SuperBrieFactoryVendingMachineController"))
      .SuperBrieFactoryVendingMachineController,
  supplyController: async () => (await import("#controllers/SupplyController")).SupplyController,
  tasksController: async () => (await import("#controllers/TasksController")).TasksController,
  trainController: async () => (await import("#controllers/TrainController")).TrainController,
  trapController: async () => (await import("#controllers/TrapController")).TrapController,
  trapFavouriteController: async () =>
    (await import("#controllers/TrapFavouriteController")).TrapFavouriteController,
  purchaseTreasureMapController: async () =>
    (await import("#controllers/PurchaseTreasureMapController")).PurchaseTreasureMapController,
  relicHunterController: async () =>
    (await import("#controllers/RelicHunterController")).RelicHunterController,
  treasureMapController: async () =>
    (await import("#controllers/TreasureMapController")).TreasureMapController,
} satisfies Record<string, () => Promise<Controller>>;

export type ControllerName = keyof typeof controllers;
/**
 * The controller type behind an entry: ReturnType gives the promise and Awaited unwraps it. This
 * exists for the type checker alone and loads no module.
 */
type Loaded<Name extends ControllerName> = Awaited<ReturnType<(typeof controllers)[Name]>>;
/** The names of a controller and of its show method. */
export type Screen = {
  /**
   * Makes the strings per controller, so a name is joined only with its own methods, and the index
   * after the braces flattens the result into one union. The intersection with string drops symbol
   * keys, which a template type cannot hold.
   */
  [Name in ControllerName]: `${Name}.${keyof Loaded<Name> & string}`;
}[ControllerName];
