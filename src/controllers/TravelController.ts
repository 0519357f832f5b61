import { openPage, openScreen } from "#controllers/openScreen";
import { Session } from "#core/Session";
import type { EnvironmentStats } from "#models/EnvironmentStats";
import { UserModel } from "#models/UserModel";

const getUser = (): UserModel => Session.getUser() ?? new UserModel();

export const TravelController = {
  showMap({ locationId }: { locationId?: string } = {}): Promise<void> {
    return openPage<EnvironmentStats>({
      message: "Unfurling map...",
      request: { path: "get/environmentstats/all" },
      view: async stats =>
        new (await import("#views/map/MapView")).MapView({ user: getUser(), stats, locationId }),
    });
  },

  showTravelList(): Promise<void> {
    return openScreen({
      title: "Travel",
      navButton: "travel",
      view: async () =>
        new (await import("#views/TravelListView")).TravelListView({ model: getUser() }),
    });
  },
};
