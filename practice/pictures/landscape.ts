import { LANDS, type LandName, landOf } from "#vars/lands";
import { fit } from "../../tools/drawings/mouse.ts";
import { drawThing, type MaterialName } from "../../tools/drawings/thing.ts";
import { findDrawing } from "./drawings";
import { svg, thing } from "./tile";

/** What grows or lies about. */
const GROWTH: Record<LandName, [drawing: string, MaterialName]> = {
  meadow: ["pine-tree", "leaf"],
  forest: ["pine-tree", "leaf"],
  town: ["oak", "leaf"],
  sea: ["wave-crest", "ice"],
  deep: ["algae", "leaf"],
  rock: ["peaks", "iron"],
  snow: ["pine-tree", "ice"],
  desert: ["cactus", "leaf"],
  oasis: ["palm-tree", "leaf"],
  canyon: ["cactus", "leaf"],
  autumn: ["oak", "ember"],
  spring: ["oak", "petal"],
  night: ["dead-wood", "night"],
  cave: ["crystal-growth", "ice"],
  rift: ["crystal-growth", "petal"],
  clouds: ["fluffy-cloud", "bone"],
  blight: ["dead-wood", "ember"],
};
/** Below the ground and the sea there is no sun. */
const SUNLESS: LandName[] = ["deep", "cave"];

/** What one sees of a place from afar. */
const LANDMARKS: Record<string, string> = {
  meadow: "high-grass",
  town_of_duvidaz: "medieval-village-01",
  windmill: "windmill",
  harbour: "lighthouse",
  mountain: "summits",
  kings_arms: "tavern-sign",
  tournament_hall: "medieval-pavilion",
  kings_gauntlet: "stone-tower",
  calm_clearing: "camping-tent",
  great_gnarled_tree: "treehouse",
  lagoon: "waterfall",
  laboratory: "bubbling-flask",
  mousoleum: "graveyard",
  town_of_digby: "mine-wagon",
  bazaar: "desert-camp",
  pollution_outbreak: "barrel-leak",
  training_grounds: "shinto-shrine",
  dojo: "pagoda",
  meditation_room: "bonsai-tree",
  pinnacle_chamber: "temple-gate",
  catacombs: "crypt-entrance",
  forbidden_grove: "dungeon-gate",
  acolyte_realm: "evil-tower",
  cape_clawed: "huts-village",
  elub_shore: "island",
  nerg_plains: "hut",
  derr_dunes: "tribal-mask",
  jungle_of_dread: "mayan-pyramid",
  dracano: "smoking-volcano",
  balacks_cove: "ship-wreck",
  claw_shot_city: "saloon",
  train_station: "steam-locomotive",
  fort_rox: "military-fort",
  queso_river: "water-mill",
  queso_plains: "chili-pepper",
  queso_quarry: "mining",
  queso_geyser: "champagne-cork",
  ss_huntington_ii: "galleon",
  seasonal_garden: "greenhouse",
  seasonal_garden_spring: "greenhouse",
  seasonal_garden_summer: "greenhouse",
  seasonal_garden_fall: "greenhouse",
  seasonal_garden_winter: "greenhouse",
  zugzwang_tower: "chess-rook",
  zugzwang_library: "bookshelf",
  slushy_shoreline: "drakkar",
  iceberg: "ice-cube",
  sunken_city: "greek-temple",
  desert_warpath: "barracks-tent",
  desert_city: "indian-palace",
  desert_oasis: "oasis",
  desert_oasis_corrupted: "oasis",
  lost_city: "egyptian-temple",
  lost_city_corrupted: "egyptian-temple",
  sand_dunes: "great-pyramid",
  sand_dunes_corrupted: "great-pyramid",
  fungal_cavern: "mushroom-house",
  labyrinth: "maze",
  ancient_city: "ancient-ruins",
  moussu_picchu: "byzantin-temple",
  floating_islands: "floating-platforms",
  floating_islands_sky_palace: "heaven-gate",
  foreword_farm: "barn",
  prologue_pond: "swamp",
  table_of_contents: "open-book",
  bountiful_beanstalk: "beanstalk",
  rift_duvidaz: "village",
  rift_burroughs: "cave-entrance",
  rift_whisker_woods: "forest",
  rift_furoma: "shinto-shrine",
  rift_furoma_pagoda: "pagoda",
  rift_bristle_woods: "tree-door",
  rift_valour: "white-tower",
  special_event_location: "carousel",
  super_brie_factory: "factory",
  halloween_event_location: "spooky-house",
  ronzas_traveling_shoppe: "old-wagon",
  winter_hunt_grove: "wood-cabin",
  winter_hunt_workshop: "igloo",
  winter_hunt_fortress: "qaitbay-citadel",
};

const WIDTH = 640;
const HEIGHT = 152;
/** Between the name at the left and the horn at the right. */
const MIDDLE = 318;

/** From the far ones to the near ones. */
const PLANTS = [
  [196, 92, 34],
  [414, 94, 36],
  [142, 104, 50],
  [462, 106, 54],
  [78, 118, 66],
  [556, 118, 68],
] as const;

const gradient = (id: string, top: string, foot: string): string =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${foot}"/></linearGradient>`;

function scenery(type: string): string {
  const name = landOf(type);
  const { skyHigh, skyLow, far, near, ground } = LANDS[name];
  const plant = `<symbol id="plant" viewBox="-16-14 544 544">${drawThing(...GROWTH[name])}</symbol>`;
  const plants = PLANTS.map(
    ([x, foot, size], index) =>
      `<use href="#plant" x="${x - size / 2}" y="${foot - size}" width="${size}" height="${size}" opacity="${0.55 + index * 0.08}"/>`,
  );
  return [
    gradient("sky", skyHigh, skyLow),
    gradient("meadow", near, ground),
    plant,
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>`,
    SUNLESS.includes(name)
      ? ""
      : `<circle cx="446" cy="36" r="30" fill="#fff6d8" opacity=".3"/><circle cx="446" cy="36" r="17" fill="#fff6d8"/>`,
    `<path fill="${far}" d="M0 80c40-22 86-30 132-16s80 16 118 2 96-22 150-4 74 4 112-6 84-8 128 12v84H0z"/>`,
    ...plants.slice(0, 2),
    `<path fill="${near}" d="M0 106c60-22 130-18 200-6s150-2 220-10 150-2 220 12v50H0z"/>`,
    ...plants.slice(2),
    `<path fill="url(#meadow)" d="M0 122c90-18 190-12 320-4s230-10 320 2v32H0z"/>`,
    fit(
      thing(LANDMARKS[type] ?? findDrawing(type) ?? "village"),
      {
        left: MIDDLE - 62,
        top: 12,
        right: MIDDLE + 62,
        bottom: 132,
      },
      26,
    ),
  ].join("");
}

export const banner = (type: string): string => svg(scenery(type), WIDTH, HEIGHT);

/** The middle of the banner. */
export const view = (type: string): string =>
  svg(scenery(type), 304, 304, `${MIDDLE - 70} 4 140 140`);
