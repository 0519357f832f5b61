import type { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import type { HeadsUpDisplayView, PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

type PlaceView = new (options: PlaceOptions) => HeadsUpDisplayView<object>;

/** Location type → what there is to do. The others have the instructor's tips. */
const places: Record<string, () => Promise<PlaceView>> = {
  balacks_cove: async () =>
    (await import("#views/environment_stat/BalacksCoveView")).BalacksCoveView,
  forbidden_grove: async () =>
    (await import("#views/environment_stat/ForbiddenGroveView")).ForbiddenGroveView,
  harbour: async () => (await import("#views/environment_stat/HarbourView")).HarbourView,
  iceberg: async () => (await import("#views/environment_stat/IcebergView")).IcebergView,
  laboratory: async () => (await import("#views/environment_stat/LaboratoryView")).LaboratoryView,
  mountain: async () => (await import("#views/environment_stat/MountainView")).MountainView,
  mousoleum: async () => (await import("#views/environment_stat/MousoleumView")).MousoleumView,
  pollution_outbreak: async () =>
    (await import("#views/environment_stat/PollutionOutbreakView")).PollutionOutbreakView,
  seasonal_garden: async () =>
    (await import("#views/environment_stat/SeasonalGardenView")).SeasonalGardenView,
  sunken_city: async () => (await import("#views/environment_stat/SunkenCityView")).SunkenCityView,
  town_of_duvidaz: async () =>
    (await import("#views/environment_stat/TownOfDuvidazBountyQuestView"))
      .TownOfDuvidazBountyQuestView,
  windmill: async () => (await import("#views/environment_stat/WindmillView")).WindmillView,
  zugzwang_library: async () =>
    (await import("#views/environment_stat/CrystalLibraryView")).CrystalLibraryView,
  zugzwang_tower: async () =>
    (await import("#views/environment_stat/ZugzwangsTowerView")).ZugzwangsTowerView,
};

/** The view of the place where the player is now. */
export async function openPlace(model: UserModel): Promise<View> {
  const environment_type = model.getEnvironment()?.get("type") ?? "";
  const PlaceView = await places[environment_type]?.();
  const view = PlaceView && new PlaceView({ model, environment_type });
  if (view?.canRender()) return view;
  view?.close();
  const { VezazaTipsHelpView } = await import("#views/environment_help/VezazaTipsHelpView");
  return new VezazaTipsHelpView({ environment_id: environment_type });
}
