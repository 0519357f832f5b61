import { findDrawing } from "./drawings";
import { place, svg } from "./tile";

interface Scene {
  sky: [top: string, horizon: string];
  /** From the far hills to the ground in front. */
  land: [far: string, near: string, ground: string];
  /** What grows or lies about. */
  props: string;
  /** The colour of the place's own drawing. */
  ink: string;
  /** Below the ground and the sea there is none. */
  hasSun?: boolean;
}

const SCENES = {
  meadow: {
    sky: ["#7fb2cf", "#e3ecc6"],
    land: ["#a5bd74", "#7d9c4a", "#5d7c33"],
    props: "pine-tree",
    ink: "#5a4128",
  },
  forest: {
    sky: ["#86a9a0", "#dfe4b6"],
    land: ["#7f9a5c", "#567239", "#3a5327"],
    props: "pine-tree",
    ink: "#3a2a18",
  },
  sea: {
    sky: ["#79b3d3", "#e9efd9"],
    land: ["#6aa5bd", "#3f7f9c", "#2a5f7b"],
    props: "big-wave",
    ink: "#26384a",
  },
  deep: {
    sky: ["#2f7f98", "#15506e"],
    land: ["#1e5f78", "#174a62", "#0f344a"],
    props: "algae",
    ink: "#9fd3cf",
    hasSun: false,
  },
  rock: {
    sky: ["#8fb3cc", "#eadfc4"],
    land: ["#a9a596", "#837a68", "#5f5646"],
    props: "peaks",
    ink: "#43372a",
  },
  snow: {
    sky: ["#8db4cf", "#eef4f5"],
    land: ["#dbe8ef", "#a9c3d3", "#6d8fa6"],
    props: "pine-tree",
    ink: "#3c566b",
  },
  desert: {
    sky: ["#e0a765", "#f8e3b0"],
    land: ["#e3ba72", "#cf9a4f", "#ab7636"],
    props: "cactus",
    ink: "#6b4219",
  },
  oasis: {
    sky: ["#7cbac2", "#f6e6b4"],
    land: ["#e0c07a", "#a9a455", "#6f7f38"],
    props: "palm-tree",
    ink: "#5c4420",
  },
  canyon: {
    sky: ["#e9a06a", "#fbe2ad"],
    land: ["#d0844d", "#a95a32", "#7c3c22"],
    props: "cactus",
    ink: "#4d2415",
  },
  autumn: {
    sky: ["#d8a46a", "#f6e2b4"],
    land: ["#cf9a4c", "#a86a2e", "#7c4820"],
    props: "oak",
    ink: "#4b2a14",
  },
  spring: {
    sky: ["#9cc9e0", "#fbe9e6"],
    land: ["#b9d28a", "#8fb85e", "#6a9442"],
    props: "flowers",
    ink: "#6d4152",
  },
  night: {
    sky: ["#2c2a4a", "#7a6a86"],
    land: ["#4a4560", "#35304a", "#221e33"],
    props: "dead-wood",
    ink: "#d9d2ee",
  },
  cave: {
    sky: ["#3a2f3a", "#6d5560"],
    land: ["#5a4650", "#43333d", "#2c2029"],
    props: "crystal-growth",
    ink: "#e6b964",
    hasSun: false,
  },
  rift: {
    sky: ["#4b2f73", "#d08bb4"],
    land: ["#7a4f94", "#563672", "#38214f"],
    props: "crystal-growth",
    ink: "#f3d9ea",
  },
  clouds: {
    sky: ["#5f9fd0", "#f3e9dc"],
    land: ["#f2f7fa", "#b4cbdc", "#6f93ad"],
    props: "fluffy-cloud",
    ink: "#3f5f7c",
  },
  blight: {
    sky: ["#4f3a4a", "#c98a5a"],
    land: ["#7b5a4a", "#5a3d3a", "#3a2529"],
    props: "thorny-vine",
    ink: "#f4bd85",
  },
} satisfies Record<string, Scene>;

/** The place's drawing and what is around it. */
const PLACES: Record<string, [drawing: string, scene: keyof typeof SCENES]> = {
  meadow: ["high-grass", "meadow"],
  town_of_duvidaz: ["medieval-village-01", "meadow"],
  windmill: ["windmill", "meadow"],
  harbour: ["lighthouse", "sea"],
  mountain: ["summits", "rock"],
  kings_arms: ["tavern-sign", "meadow"],
  tournament_hall: ["medieval-pavilion", "meadow"],
  kings_gauntlet: ["stone-tower", "rock"],
  calm_clearing: ["camping-tent", "forest"],
  great_gnarled_tree: ["treehouse", "forest"],
  lagoon: ["waterfall", "forest"],
  laboratory: ["bubbling-flask", "night"],
  mousoleum: ["graveyard", "night"],
  town_of_digby: ["mine-wagon", "rock"],
  bazaar: ["desert-camp", "desert"],
  pollution_outbreak: ["barrel-leak", "blight"],
  training_grounds: ["shinto-shrine", "spring"],
  dojo: ["pagoda", "spring"],
  meditation_room: ["bonsai-tree", "spring"],
  pinnacle_chamber: ["temple-gate", "rock"],
  catacombs: ["crypt-entrance", "cave"],
  forbidden_grove: ["dungeon-gate", "forest"],
  acolyte_realm: ["evil-tower", "night"],
  cape_clawed: ["huts-village", "oasis"],
  elub_shore: ["island", "sea"],
  nerg_plains: ["hut", "desert"],
  derr_dunes: ["tribal-mask", "desert"],
  jungle_of_dread: ["mayan-pyramid", "forest"],
  dracano: ["smoking-volcano", "blight"],
  balacks_cove: ["ship-wreck", "sea"],
  claw_shot_city: ["saloon", "canyon"],
  train_station: ["steam-locomotive", "canyon"],
  fort_rox: ["military-fort", "night"],
  queso_river: ["water-mill", "canyon"],
  queso_plains: ["chili-pepper", "canyon"],
  queso_quarry: ["mining", "canyon"],
  queso_geyser: ["champagne-cork", "canyon"],
  ss_huntington_ii: ["galleon", "sea"],
  seasonal_garden: ["greenhouse", "spring"],
  seasonal_garden_spring: ["greenhouse", "spring"],
  seasonal_garden_summer: ["greenhouse", "meadow"],
  seasonal_garden_fall: ["greenhouse", "autumn"],
  seasonal_garden_winter: ["greenhouse", "snow"],
  zugzwang_tower: ["chess-rook", "rock"],
  zugzwang_library: ["bookshelf", "cave"],
  slushy_shoreline: ["drakkar", "snow"],
  iceberg: ["ice-cube", "snow"],
  sunken_city: ["greek-temple", "deep"],
  desert_warpath: ["barracks-tent", "canyon"],
  desert_city: ["indian-palace", "desert"],
  desert_oasis: ["oasis", "oasis"],
  desert_oasis_corrupted: ["oasis", "blight"],
  lost_city: ["egyptian-temple", "oasis"],
  lost_city_corrupted: ["egyptian-temple", "blight"],
  sand_dunes: ["great-pyramid", "desert"],
  sand_dunes_corrupted: ["great-pyramid", "blight"],
  fungal_cavern: ["mushroom-house", "cave"],
  labyrinth: ["maze", "cave"],
  ancient_city: ["ancient-ruins", "cave"],
  moussu_picchu: ["byzantin-temple", "rock"],
  floating_islands: ["floating-platforms", "clouds"],
  floating_islands_sky_palace: ["heaven-gate", "clouds"],
  foreword_farm: ["barn", "autumn"],
  prologue_pond: ["swamp", "forest"],
  table_of_contents: ["open-book", "autumn"],
  bountiful_beanstalk: ["beanstalk", "clouds"],
  rift_duvidaz: ["village", "rift"],
  rift_burroughs: ["cave-entrance", "rift"],
  rift_whisker_woods: ["forest", "rift"],
  rift_furoma: ["shinto-shrine", "rift"],
  rift_furoma_pagoda: ["pagoda", "rift"],
  rift_bristle_woods: ["tree-door", "rift"],
  rift_valour: ["white-tower", "rift"],
  special_event_location: ["carousel", "meadow"],
  super_brie_factory: ["factory", "meadow"],
  halloween_event_location: ["spooky-house", "night"],
  ronzas_traveling_shoppe: ["old-wagon", "autumn"],
  winter_hunt_grove: ["wood-cabin", "snow"],
  winter_hunt_workshop: ["igloo", "snow"],
  winter_hunt_fortress: ["qaitbay-citadel", "snow"],
};

const WIDTH = 640;
const HEIGHT = 152;
/** Between the name at the left and the horn at the right. */
const MIDDLE = 318;

const PROPS = [
  [78, 62, 0.15],
  [142, 74, 0.12],
  [196, 82, 0.09],
  [414, 84, 0.09],
  [462, 72, 0.13],
  [548, 62, 0.16],
] as const;

function scenery(type: string): string {
  const [drawing, name] = PLACES[type] ?? [findDrawing(type) ?? "village", "meadow" as const];
  const { sky, land, props, ink, hasSun = true }: Scene = SCENES[name];
  const [far, near, ground] = land;
  const growth = PROPS.map(([x, y, scale]) => place(props, x, y, scale, ground, 'opacity=".75"'));
  return [
    `<linearGradient id="s" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".75" stop-color="${sky[1]}"/></linearGradient>`,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${near}"/><stop offset="1" stop-color="${ground}"/></linearGradient>`,
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#s)"/>`,
    hasSun ? `<circle cx="446" cy="34" r="15" fill="#fff6d8" opacity=".75"/>` : "",
    `<path fill="${far}" d="M0 84C70 52 130 58 200 82S330 62 400 74s120-34 240 4v80H0z"/>`,
    ...growth,
    `<path fill="url(#g)" d="M0 118c90-26 190-20 320-8s230-14 320-4v50H0z"/>`,
    place(drawing, MIDDLE - 54, 22, 0.21, ink),
  ].join("");
}

export const banner = (type: string): string => svg(scenery(type), WIDTH, HEIGHT);

/** The middle of the banner. */
export const view = (type: string): string =>
  svg(scenery(type), 304, 304, `${MIDDLE - 70} 4 140 140`);
