import { openScreen, openWholePage } from "#controllers/openScreen";
import { getHunter } from "#core/player/getHunter";
import type { EnvironmentStats } from "#models/EnvironmentStats";

export const TravelController = {
  showMap({ locationId }: { locationId?: string } = {}): Promise<void> {
    return openWholePage<EnvironmentStats>({
      message: "Unfurling map...",
      request: { path: "get/environmentstats/all" },
      view: async stats =>
        new (await import("#views/map/MapView")).MapView({ user: getHunter(), stats, locationId }),
    });
  },

  showTravelList(): Promise<void> {
    return openScreen({
      title: "Travel",
      navButton: "travel",
      view: async () =>
        new (await import("#views/TravelListView")).TravelListView({ model: getHunter() }),
    });
  },
};
