import { globals } from "#globals";

/** The places that a news post can show, by their types. */
const PLACES =
  "meadow town_of_duvidaz special_event_location super_brie_factory ronzas_traveling_shoppe windmill harbour mountain kings_arms tournament_hall kings_gauntlet calm_clearing great_gnarled_tree lagoon laboratory mousoleum town_of_digby bazaar pollution_outbreak halloween_event_location training_grounds dojo meditation_room pinnacle_chamber catacombs forbidden_grove acolyte_realm cape_clawed elub_shore nerg_plains derr_dunes jungle_of_dread dracano balacks_cove claw_shot_city train_station fort_rox queso_river queso_plains queso_quarry queso_geyser ss_huntington_ii seasonal_garden zugzwang_tower zugzwang_library slushy_shoreline iceberg sunken_city desert_warpath desert_city desert_oasis lost_city sand_dunes fungal_cavern labyrinth ancient_city moussu_picchu floating_islands foreword_farm prologue_pond table_of_contents bountiful_beanstalk rift_duvidaz rift_burroughs rift_whisker_woods rift_furoma rift_bristle_woods rift_valour".split(
    " ",
  );

/** Endings of pictures that were drawn anew: another address, so that nobody keeps the old picture. */
const ENDINGS: Record<string, string> = {
  town_of_duvidaz: "_v2.jpg",
  town_of_digby: "_v2.jpg",
  jungle_of_dread: "_v2.jpg",
  foreword_farm: ".jpg?cv=1",
  prologue_pond: ".jpg?cv=1",
  table_of_contents: ".jpg?cv=1",
  bountiful_beanstalk: ".jpg?cv=1",
};

/** The picture of the place among these css classes, if there is one. */
export function findEnvironmentImage(classes: Iterable<string>): string | undefined {
  const type = [...classes].find(name => PLACES.includes(name));
  if (type === undefined) return undefined;
  const file = globals.environmentImages[type] ?? type + (ENDINGS[type] ?? ".jpg");
  return `${globals.callbackurl}images/environments/${file}`;
}
