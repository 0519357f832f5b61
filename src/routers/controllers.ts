import { CampController } from "#controllers/CampController";
import { Client } from "#core/Client";
import { HelpShiftManager } from "#core/HelpShiftManager";

/** A feature's screens: what an address can open. */
// biome-ignore lint/suspicious/noExplicitAny: each show method has its own arguments
export type Controller = Record<string, (...args: any[]) => unknown>;

/**
 * The features that have screens, each with its module. Nearly every start ends in the camp; the
 * others load when they are first used.
 */
export const controllers = {
  campController: async () => CampController,
  introV2Controller: async () => (await import("#controllers/IntroV2Controller")).IntroV2Controller,
  inventoryController: closed,
  journalController: async () => (await import("#controllers/JournalController")).JournalController,
  loginController: async () => (await import("#controllers/LoginController")).LoginController,
  miceController: closed,
  newsController: closed,
  scoreboardController: closed,
  settingsController: closed,
  shopController: closed,
  tasksController: closed,
  trapController: closed,
  trapFavouriteController: closed,
  travelController: closed,
  marketplaceController: closed,
  friendsController: closed,
  giftsController: closed,
  craftingController: closed,
  listController: closed,
  adventureBookController: closed,
  superBrieFactoryVendingMachineController: closed,
  auraController: closed,
  purchaseTreasureMapController: closed,
  relicHunterController: closed,
  teamAndTournamentController: closed,
  titlesController: closed,
  trainController: closed,
  treasureMapController: closed,
  superSeptemberController: closed,
  supplyController: closed,
  // The support desk belongs to the phone app.
  helpController: async (): Promise<Controller> =>
    Client.isNative() ? { showHelp: () => HelpShiftManager.showFAQs() } : {},
} satisfies Record<string, () => Promise<Controller>>;

export type ControllerName = keyof typeof controllers;

/** A part of the game that has no screens yet. */
async function closed(): Promise<Controller> {
  return {};
}
