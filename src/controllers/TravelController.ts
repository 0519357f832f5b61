/*
 * Opens the two ways to travel: a map that fills the whole page and needs the environment
 * statistics first, and a plain list built from the player alone.
 */
import { openScreen, openWholePage } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { readEnvironmentStats } from "#models/EnvironmentStats";

export const TravelController = {
  // The default `{}` lets the map open without arguments; locationId is then undefined.
  showMap({ locationId }: { locationId?: string } = {}): Promise<void> {
    return openWholePage({
      message: "Unfurling map...",
      request: { path: "get/environmentstats/all", read: readEnvironmentStats },
      view: async stats =>
        new (await import("#views/map/MapView")).MapView({ user: getPlayer(), stats, locationId }),
    });
  },

  showTravelList(): Promise<void> {
    return openScreen({
      title: "Travel",
      navButton: "travel",
      view: async () =>
        new (await import("#views/TravelListView")).TravelListView({ model: getPlayer() }),
    });
  },
};
