/*
 * Finds and creates the view for the player's current location. The location type is looked up in
 * a table of file paths, the file is loaded on demand, and the class named like the file is
 * constructed. If any of these steps finds nothing, or the view can't render, the tips view takes
 * its place.
 */
import type { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import type { HeadsUpDisplayView, PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

/**
 * The constructor that a view file must export under its own file name for makePlace to find it.
 */
type PlaceView = new (options: PlaceOptions) => HeadsUpDisplayView<object>;

/**
 * Location type → its view: what there is to do, in the file of that name. Some places share one. Where the
 * file is missing, and in all other places, the instructor has tips.
 */
const places: Record<string, string> = {
  ancient_city: "AncientCityView",
  balacks_cove: "BalacksCoveView",
  bountiful_beanstalk: "bountiful_beanstalk/BountifulBeanstalkView",
  claw_shot_city: "ClawShotCityView",
  desert_city: "MuridaeMarketView",
  desert_oasis: "LivingGardenView",
  desert_warpath: "DesertWarpathView",
  floating_islands: "FloatingIslandsView",
  forbidden_grove: "ForbiddenGroveView",
  foreword_farm: "ForewordFarmView",
  fort_rox: "FortRoxView",
  fungal_cavern: "FungalCavernView",
  halloween_event_location: "HalloweenBoilingCauldronView",
  harbour: "HarbourView",
  iceberg: "IcebergView",
  laboratory: "LaboratoryView",
  labyrinth: "LabyrinthView",
  lost_city: "LostCityView",
  mountain: "MountainView",
  mousoleum: "MousoleumView",
  moussu_picchu: "MoussuPicchuView",
  pollution_outbreak: "PollutionOutbreakView",
  prologue_pond: "ProloguePondView",
  queso_geyser: "QuesoGeyserView",
  queso_plains: "QuesoCanyonView",
  queso_quarry: "QuesoCanyonView",
  queso_river: "QuesoCanyonView",
  rift_bristle_woods: "RiftBristleWoodsView",
  rift_burroughs: "RiftBurroughsView",
  rift_duvidaz: "RiftDuvidazView",
  rift_furoma: "FuromaRiftView",
  rift_valour: "RiftValourView",
  rift_whisker_woods: "RiftWhiskerWoodsView",
  sand_dunes: "SandDunesView",
  seasonal_garden: "SeasonalGardenView",
  sunken_city: "SunkenCityView",
  super_brie_factory: "BirthdayView",
  table_of_contents: "TableOfContentsView",
  town_of_duvidaz: "TownOfDuvidazBountyQuestView",
  train_station: "VurazeduExpressView",
  windmill: "WindmillView",
  winter_hunt_fortress: "winter_hunt/WinterHuntView",
  winter_hunt_grove: "winter_hunt/WinterHuntView",
  winter_hunt_workshop: "winter_hunt/WinterHuntView",
  zugzwang_library: "CrystalLibraryView",
  zugzwang_tower: "ZugzwangsTowerView",
};

/**
 * Maps each matching path to a function that imports the file, so a view is loaded only when its
 * place is opened. Views in subfolders are listed one by one: a new one needs a line here as well
 * as in the table. The last pattern leaves out helper views whose names contain Message, Popup or
 * Progress.
 */
const files = import.meta.glob<Record<string, PlaceView>>([
  "./*View.ts",
  "./bountiful_beanstalk/BountifulBeanstalkView.ts",
  "./winter_hunt/WinterHuntView.ts",
  "!./*{Message,Popup,Progress}*",
]);

/** The view of the place where the player is now. */
export async function openPlace(model: UserModel): Promise<View> {
  const environment_type = model.getPlaceType();
  const view = await makePlace({ model, environment_type });
  if (view?.canRender()) return view;
  // A view that was made but can't render is closed before the tips replace it. If none was made,
  // this does nothing.
  view?.close();
  const { VezazaTipsHelpView } = await import("#views/environment_help/VezazaTipsHelpView");
  return new VezazaTipsHelpView({ environment_id: environment_type });
}

async function makePlace(options: PlaceOptions) {
  // A location missing from the table gives undefined, whose path matches no file, so the result
  // is undefined and openPlace falls back to the tips.
  const path = places[options.environment_type];
  const file = await files[`./${path}.ts`]?.();
  // The export is named after the last part of the path: "winter_hunt/WinterHuntView" gives
  // "WinterHuntView", and the class name below becomes "winterHuntView". Renaming a file therefore
  // means renaming its class and its entry in the table.
  const name = path?.split("/").pop() ?? "";
  const PlaceView = file?.[name];
  // "quesoCanyonView".
  const className = name.charAt(0).toLowerCase() + name.slice(1);
  return PlaceView && new PlaceView({ ...options, className });
}
