/*
 * Opens the vending machine, fetching its packs on the first visit and keeping them in module
 * state for later ones.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { readSnackPacks, type SnackPack } from "#models/locationStats/super_brie_factory";

/** The packs of the vending machine. They stay the same for as long as the game runs. */
let snackPacks: SnackPack[] = [];

export const SuperBrieFactoryVendingMachineController = {
  showListing(): Promise<void> {
    return openScreen<SnackPack[]>({
      title: "Vending Machine",
      back: true,
      request:
        snackPacks.length === 0
          ? {
              path: "get/superbriefactoryvendingmachine",
              read: readSnackPacks,
              is_recoverable: true,
            }
          : undefined,
      // Without a request there is no reply, and the default supplies the kept packs. An empty
      // reply leaves the list empty, so the next visit asks again.
      view: async (reply = snackPacks) => {
        snackPacks = reply;
        const { SuperBrieFactoryVendingMachineView } = await import(
          "#views/environment_stat/SuperBrieFactoryVendingMachineView"
        );
        return new SuperBrieFactoryVendingMachineView(getPlayer(), snackPacks);
      },
      showHeader: false,
    });
  },
};
