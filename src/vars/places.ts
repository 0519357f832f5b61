import type { LandName } from "#vars/lands";

/** What the game has to be told of a place. All else it finds by the place's type, in files of that name. */
interface Place {
  land: LandName;
  /** Whose colours the camp has until the place is drawn, where those of its own land are far from its picture. */
  colours?: LandName;
  /** The place from afar: a thing by its material and name, as in "~icons/bone/windmill". */
  landmark: string;
  /** What stands on the horizon of a hunt instead, where the landmark is only a sign, or far too small. */
  horizon?: string;
  /** The name of the view, where it isn't that of the type: "harbour" has the `HarbourView`. */
  view?: string;
  /** The ending of its picture in news posts. A picture that was drawn anew has another one than ".jpg". */
  pictureEnding?: string;
  /** Not a place, but what another one turns into, */
  of?: string;
  /** when this field of its record, and so this state of its scene, has this value. */
  when?: Record<string, string | boolean>;
  /** The name of the place while it looks so, if it has another one then. */
  name?: string;
}

const GARDEN = { of: "seasonal_garden", landmark: "ice/greenhouse" };

export const PLACES: Record<string, Place | undefined> = {
  meadow: { land: "meadow", landmark: "leaf/high-grass", horizon: "leaf/fruit-tree" },
  town_of_duvidaz: {
    land: "town",
    landmark: "bone/medieval-village-01",
    view: "TownOfDuvidazBountyQuestView",
    pictureEnding: "_v2.jpg",
  },
  windmill: { land: "meadow", landmark: "bone/windmill" },
  harbour: { land: "sea", landmark: "cloth/lighthouse" },
  mountain: { land: "rock", landmark: "iron/summits", horizon: "iron/mountain-road" },
  kings_arms: {
    land: "town",
    colours: "cave",
    landmark: "wood/tavern-sign",
    horizon: "wood/family-house",
  },
  tournament_hall: { land: "town", landmark: "bone/medieval-pavilion" },
  kings_gauntlet: { land: "rock", landmark: "iron/stone-tower" },
  calm_clearing: { land: "forest", landmark: "bone/camping-tent" },
  great_gnarled_tree: { land: "forest", landmark: "wood/treehouse" },
  lagoon: { land: "forest", landmark: "ice/waterfall" },
  laboratory: { land: "night", landmark: "ice/bubbling-flask", horizon: "iron/observatory" },
  mousoleum: { land: "night", landmark: "iron/graveyard" },
  town_of_digby: {
    land: "rock",
    landmark: "iron/mine-wagon",
    horizon: "wood/village",
    pictureEnding: "_v2.jpg",
  },
  bazaar: { land: "desert", landmark: "bone/desert-camp", horizon: "bone/medieval-pavilion" },
  pollution_outbreak: {
    land: "blight",
    colours: "forest",
    landmark: "leaf/barrel-leak",
    horizon: "iron/factory",
  },
  training_grounds: { land: "spring", landmark: "cloth/shinto-shrine" },
  dojo: { land: "spring", colours: "autumn", landmark: "cloth/pagoda" },
  meditation_room: {
    land: "spring",
    colours: "cave",
    landmark: "leaf/bonsai-tree",
    horizon: "cloth/pagoda",
  },
  pinnacle_chamber: { land: "rock", colours: "canyon", landmark: "cloth/temple-gate" },
  catacombs: { land: "cave", landmark: "iron/crypt-entrance" },
  forbidden_grove: { land: "forest", landmark: "iron/dungeon-gate" },
  acolyte_realm: { land: "night", landmark: "night/evil-tower" },
  cape_clawed: { land: "oasis", landmark: "wood/huts-village", horizon: "wood/hut" },
  elub_shore: { land: "sea", landmark: "leaf/island" },
  nerg_plains: { land: "desert", landmark: "wood/hut" },
  derr_dunes: {
    land: "desert",
    colours: "blight",
    landmark: "bone/tribal-mask",
    horizon: "wood/totem",
  },
  jungle_of_dread: { land: "forest", landmark: "gold/mayan-pyramid", pictureEnding: "_v2.jpg" },
  dracano: { land: "blight", landmark: "ember/smoking-volcano" },
  balacks_cove: { land: "sea", landmark: "wood/ship-wreck" },
  claw_shot_city: { land: "canyon", landmark: "wood/saloon" },
  train_station: { land: "canyon", landmark: "iron/steam-locomotive", view: "VurazeduExpressView" },
  fort_rox: { land: "night", colours: "canyon", landmark: "iron/military-fort" },
  queso_river: { land: "canyon", landmark: "ice/water-mill", view: "QuesoCanyonView" },
  queso_plains: {
    land: "canyon",
    landmark: "cloth/chili-pepper",
    horizon: "wood/ranch-gate",
    view: "QuesoCanyonView",
  },
  queso_quarry: {
    land: "canyon",
    landmark: "wood/mining",
    horizon: "wood/watchtower",
    view: "QuesoCanyonView",
  },
  queso_geyser: {
    land: "canyon",
    landmark: "wood/champagne-cork",
    horizon: "gold/smoking-volcano",
  },
  ss_huntington_ii: { land: "sea", landmark: "wood/galleon" },
  seasonal_garden: { land: "spring", landmark: "ice/greenhouse" },
  seasonal_garden_spring: { ...GARDEN, land: "spring", when: { season: "sg" } },
  seasonal_garden_summer: { ...GARDEN, land: "meadow", when: { season: "sr" } },
  seasonal_garden_fall: { ...GARDEN, land: "autumn", when: { season: "fl" } },
  seasonal_garden_winter: { ...GARDEN, land: "snow", when: { season: "wr" } },
  zugzwang_tower: { land: "rock", landmark: "iron/chess-rook", view: "ZugzwangsTowerView" },
  zugzwang_library: {
    land: "cave",
    landmark: "bone/bookshelf",
    horizon: "bone/greek-temple",
    view: "CrystalLibraryView",
  },
  slushy_shoreline: { land: "snow", landmark: "wood/drakkar" },
  iceberg: { land: "snow", landmark: "ice/ice-cube", horizon: "ice/peaks" },
  sunken_city: { land: "deep", landmark: "bone/greek-temple" },
  desert_warpath: { land: "canyon", landmark: "bone/barracks-tent" },
  desert_city: { land: "desert", landmark: "bone/indian-palace", view: "MuridaeMarketView" },
  desert_oasis: { land: "oasis", landmark: "leaf/oasis", view: "LivingGardenView" },
  desert_oasis_corrupted: {
    of: "desert_oasis",
    land: "blight",
    landmark: "leaf/oasis",
    when: { is_corrupted: true },
    name: "Twisted Garden",
  },
  lost_city: { land: "oasis", landmark: "bone/egyptian-temple" },
  lost_city_corrupted: {
    of: "lost_city",
    land: "blight",
    landmark: "bone/egyptian-temple",
    when: { is_corrupted: true },
    name: "Cursed City",
  },
  sand_dunes: { land: "desert", landmark: "gold/great-pyramid" },
  sand_dunes_corrupted: {
    of: "sand_dunes",
    land: "blight",
    landmark: "gold/great-pyramid",
    when: { is_corrupted: true },
    name: "Sand Crypts",
  },
  fungal_cavern: { land: "cave", landmark: "wood/mushroom-house" },
  labyrinth: { land: "cave", landmark: "night/maze", horizon: "iron/triple-gate" },
  ancient_city: { land: "cave", landmark: "iron/ancient-ruins" },
  moussu_picchu: { land: "rock", landmark: "iron/byzantin-temple" },
  floating_islands: { land: "clouds", landmark: "iron/floating-platforms" },
  floating_islands_sky_palace: {
    of: "floating_islands",
    land: "clouds",
    landmark: "bone/heaven-gate",
    when: { is_at_sky_palace: true },
  },
  foreword_farm: {
    land: "autumn",
    landmark: "wood/barn",
    horizon: "wood/family-house",
    pictureEnding: ".jpg?cv=1",
  },
  prologue_pond: { land: "forest", landmark: "leaf/swamp", pictureEnding: ".jpg?cv=1" },
  table_of_contents: { land: "autumn", landmark: "bone/open-book", pictureEnding: ".jpg?cv=1" },
  bountiful_beanstalk: {
    land: "clouds",
    landmark: "leaf/beanstalk",
    view: "bountiful_beanstalk/BountifulBeanstalkView",
    pictureEnding: ".jpg?cv=1",
  },
  rift_duvidaz: { land: "rift", landmark: "wood/village" },
  rift_burroughs: { land: "rift", landmark: "iron/cave-entrance" },
  rift_whisker_woods: { land: "rift", landmark: "leaf/forest" },
  rift_furoma: { land: "rift", landmark: "cloth/shinto-shrine", view: "FuromaRiftView" },
  rift_furoma_pagoda: {
    of: "rift_furoma",
    land: "rift",
    landmark: "cloth/pagoda",
    when: { in_pagoda: true },
  },
  rift_bristle_woods: { land: "rift", landmark: "wood/tree-door" },
  rift_valour: { land: "rift", landmark: "bone/white-tower" },
  special_event_location: { land: "meadow", colours: "night", landmark: "bone/carousel" },
  super_brie_factory: { land: "town", landmark: "wood/factory", view: "BirthdayView" },
  halloween_event_location: {
    land: "night",
    landmark: "night/spooky-house",
    view: "HalloweenBoilingCauldronView",
  },
  ronzas_traveling_shoppe: { land: "autumn", landmark: "wood/old-wagon" },
  winter_hunt_grove: {
    land: "snow",
    landmark: "wood/wood-cabin",
    view: "winter_hunt/WinterHuntView",
  },
  winter_hunt_workshop: { land: "snow", landmark: "ice/igloo", view: "winter_hunt/WinterHuntView" },
  winter_hunt_fortress: {
    land: "snow",
    landmark: "iron/qaitbay-citadel",
    view: "winter_hunt/WinterHuntView",
  },
};

/** The view of a place is in the file of its name. */
export const viewOf = (type: string): string =>
  PLACES[type]?.view ?? `${type.replace(/(?:^|_)(\w)/g, (_, letter) => letter.toUpperCase())}View`;

/** The land of a place. One that the game doesn't know lies in the meadow. */
export const landOf = (place: string): LandName => PLACES[place]?.land ?? "meadow";
