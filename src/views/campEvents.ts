import type { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { CampEventBannersView } from "#views/CampEventBannersView";
import { CampHolidayBannersView } from "#views/CampHolidayBannersView";
import { CampTournamentView } from "#views/CampTournamentView";
import { CampTreasureMapView } from "#views/CampTreasureMapView";

/** What goes on for a while, from the camp's middle to its end. */
export const makeEvents = (options: { model: UserModel }): View[] =>
  [CampHolidayBannersView, CampTournamentView, CampTreasureMapView, CampEventBannersView].map(
    Section => new Section(options),
  );
