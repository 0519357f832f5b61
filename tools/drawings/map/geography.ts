/*
 * Plain data for a map sheet, in one coordinate system with its origin at the top left and y
 * growing downward. Coasts, rivers, ranges, wilds, roads and sights go through nature.ts, which
 * roughens the first two, sets peaks along the ranges and keeps growth clear of water, roads and
 * sights. Lakes, passages, sights and lettering are read by map.ts and drawn where they are given.
 * Roads hold place keys instead of points, so they follow the catalogue of places. Moving a coast,
 * river or lake therefore changes both the picture and what may grow around it.
 */
import type { LandName } from "#vars/lands";
import type { Line } from "./shapes.ts";

/**
 * Points for trees and pen strokes are drawn as fractions of this width, so another value spreads
 * them differently although the dice stay the same. The coordinates below aren't scaled with it:
 * on a wider sheet they keep their place, and on a narrower one some fall outside.
 */
export const WIDTH = 1851;
/**
 * A larger y is nearer to the viewer, and standing things are painted in that order. The title
 * banner and the compass rose have fixed coordinates near the lower edge in map.ts, so they don't
 * follow a change here.
 */
export const HEIGHT = 1494;

/**
 * Each outline is an open ring: its first corner isn't repeated at the end, because nature.ts
 * closes it before and after roughening. Roughening moves a point by at most about 60 units along
 * each axis (0.97 of noise times a BEND of 62), so the painted shore can lie well away from these
 * corners, while places and lakes stay where they are. Check the drawn map after moving a corner
 * near one of them. Each outline is tested by itself, so a point is on land as soon as it is
 * inside one.
 */
export const COASTS: readonly Line[] = [
  // The mainland, from the frontier round by the north.
  [
    [85, 310],
    [95, 220],
    [200, 170],
    [290, 235],
    [345, 345],
    [410, 395],
    [455, 330],
    [430, 205],
    [500, 120],
    [615, 135],
    [700, 190],
    [760, 240],
    [830, 218],
    [925, 262],
    [1000, 240],
    [1020, 140],
    [1100, 62],
    [1235, 50],
    [1285, 130],
    [1335, 230],
    [1415, 285],
    [1470, 350],
    [1445, 440],
    [1425, 540],
    [1480, 610],
    [1570, 585],
    [1630, 500],
    [1750, 480],
    [1805, 590],
    [1790, 730],
    [1800, 840],
    [1715, 910],
    [1680, 985],
    [1745, 1085],
    [1715, 1180],
    [1610, 1255],
    [1500, 1270],
    [1465, 1360],
    [1400, 1425],
    [1290, 1410],
    [1180, 1345],
    [1130, 1320],
    [1020, 1300],
    [985, 1410],
    [880, 1440],
    [780, 1380],
    [680, 1330],
    [580, 1270],
    [560, 1170],
    [550, 1070],
    [585, 985],
    [660, 935],
    [700, 880],
    [650, 800],
    [540, 815],
    [495, 735],
    [400, 700],
    [385, 610],
    [300, 590],
    [235, 505],
    [150, 420],
  ],
  // The islands of the tribes.
  [
    [250, 900],
    [320, 862],
    [395, 930],
    [485, 985],
    [470, 1050],
    [380, 1048],
    [330, 980],
    [265, 965],
  ],
  [
    [240, 1045],
    [320, 1020],
    [385, 1085],
    [490, 1105],
    [495, 1165],
    [410, 1175],
    [365, 1225],
    [290, 1255],
    [235, 1195],
    [270, 1120],
  ],
  [
    [362, 1275],
    [420, 1240],
    [480, 1285],
    [455, 1345],
    [380, 1340],
  ],
  [
    [100, 1115],
    [160, 1088],
    [212, 1135],
    [190, 1195],
    [115, 1192],
  ],
  // Ice: a berg, and the land where winter lives.
  [
    [825, 110],
    [880, 85],
    [945, 118],
    [935, 170],
    [870, 180],
    [825, 155],
  ],
  [
    [1385, 125],
    [1480, 88],
    [1600, 128],
    [1740, 165],
    [1765, 235],
    [1690, 272],
    [1580, 238],
    [1460, 218],
    [1390, 190],
  ],
];

/** From the spring to the sea, each with its width there. In the canyon it isn't water that runs. */
export const RIVERS: readonly [width: number, course: Line, colour?: string][] = [
  [
    16,
    [
      [1060, 590],
      [1045, 680],
      [1035, 770],
      [925, 812],
      [820, 818],
      [745, 780],
      [680, 835],
      [610, 862],
    ],
  ],
  [
    17,
    [
      [1330, 690],
      [1400, 770],
      [1470, 815],
      [1530, 790],
      [1650, 765],
      [1750, 700],
      [1850, 690],
    ],
    "#f4c64e",
  ],
  [
    13,
    [
      [705, 430],
      [620, 480],
      [520, 540],
      [420, 570],
      [320, 640],
    ],
  ],
  [
    14,
    [
      [1215, 975],
      [1190, 1110],
      [1140, 1180],
      [1150, 1280],
      [1080, 1350],
    ],
  ],
  [
    13,
    [
      [850, 1030],
      [840, 1160],
      [710, 1175],
      [700, 1270],
      [630, 1345],
    ],
  ],
];

/**
 * Width and height are half-axes of an ellipse, not full extents: the first lake is 68 across and
 * 30 high. Growth keeps out of a larger ellipse, with 14 added to the width and 16 to the height,
 * so there it is 48 by 31. Lakes aren't roughened, so unlike rivers they lie exactly here.
 */
export const LAKES: readonly [x: number, y: number, width: number, height: number][] = [
  [592, 768, 34, 15],
  [645, 1222, 40, 15],
  [1560, 1000, 26, 10],
  [1230, 985, 24, 13],
];

/** Mountains stand along them: what they are made of, how high they are. */
export const RANGES: readonly [
  material: "iron" | "ember" | "bone" | "ice",
  size: number,
  ridge: Line,
][] = [
  [
    "iron",
    92,
    [
      [890, 480],
      [950, 430],
      [1040, 460],
      [1085, 560],
    ],
  ],
  [
    "iron",
    76,
    [
      [1150, 330],
      [1195, 240],
      [1250, 150],
      [1340, 300],
      [1430, 400],
    ],
  ],
  [
    "iron",
    62,
    [
      [590, 500],
      [660, 470],
      [720, 460],
    ],
  ],
  [
    "iron",
    66,
    [
      [1180, 590],
      [1260, 640],
      [1300, 740],
    ],
  ],
  [
    "ember",
    74,
    [
      [1380, 700],
      [1440, 650],
      [1510, 670],
      [1570, 600],
    ],
  ],
  [
    "ember",
    66,
    [
      [1650, 700],
      [1755, 640],
      [1765, 850],
      [1690, 890],
    ],
  ],
  [
    "ember",
    60,
    [
      [150, 350],
      [200, 440],
      [290, 560],
    ],
  ],
  [
    "bone",
    58,
    [
      [1400, 1180],
      [1440, 1250],
      [1590, 1230],
    ],
  ],
  [
    "iron",
    62,
    [
      [1320, 1220],
      [1430, 1290],
      [1300, 1370],
      [1180, 1310],
    ],
  ],
  [
    "ember",
    70,
    [
      [395, 1280],
      [450, 1280],
    ],
  ],
];

/** What lies between the places. */
export const WILDS: readonly [land: LandName, x: number, y: number, radius: number][] = [
  ["forest", 520, 700, 80],
  ["forest", 660, 650, 90],
  ["forest", 590, 330, 90],
  ["forest", 720, 290, 60],
  ["rock", 960, 470, 90],
  ["rock", 1220, 220, 90],
  ["canyon", 1500, 690, 90],
  ["canyon", 1700, 700, 110],
  ["canyon", 200, 430, 70],
  ["desert", 1400, 1130, 110],
  ["desert", 1600, 1180, 90],
  ["desert", 1360, 870, 80],
  ["autumn", 840, 1180, 80],
  ["forest", 940, 1230, 70],
  ["night", 930, 1030, 70],
];

/** From place to place. */
export const ROADS: readonly string[] = [
  "fort_rox claw_shot_city train_station rift_whisker_woods great_gnarled_tree calm_clearing meadow town_of_duvidaz kings_arms kings_gauntlet rift_valour rift_furoma meditation_room",
  "acolyte_realm forbidden_grove catacombs rift_duvidaz tournament_hall town_of_duvidaz windmill bazaar desert_warpath desert_city desert_oasis lost_city sand_dunes desert_city",
  "rift_bristle_woods forbidden_grove slushy_shoreline seasonal_garden training_grounds mountain town_of_duvidaz",
  "seasonal_garden zugzwang_tower zugzwang_library",
  "training_grounds dojo meditation_room",
  "dojo pinnacle_chamber",
  "lagoon calm_clearing harbour meadow ronzas_traveling_shoppe laboratory mousoleum town_of_digby bazaar queso_river queso_plains moussu_picchu",
  "queso_river queso_quarry queso_geyser queso_plains",
  "harbour special_event_location super_brie_factory foreword_farm prologue_pond table_of_contents bountiful_beanstalk",
  "mousoleum rift_burroughs pollution_outbreak town_of_digby windmill",
  "rift_burroughs halloween_event_location",
  "pollution_outbreak fungal_cavern labyrinth ancient_city",
  "elub_shore cape_clawed",
  "derr_dunes nerg_plains jungle_of_dread",
  "winter_hunt_grove winter_hunt_workshop winter_hunt_fortress",
];

/** Ways over the sea. */
export const PASSAGES: readonly Line[] = [
  [
    [690, 868],
    [600, 880],
    [520, 940],
    [425, 1010],
  ],
  [
    [690, 868],
    [600, 860],
    [440, 760],
    [255, 725],
  ],
  [
    [835, 270],
    [800, 200],
    [880, 150],
  ],
  [
    [445, 1135],
    [470, 1210],
    [415, 1290],
  ],
  [
    [310, 1070],
    [235, 1090],
    [160, 1145],
  ],
];

/** What sails, swims or lies in the sea, and what stands beside a place. */
export const SIGHTS: readonly [thing: string, x: number, y: number, size: number][] = [
  ["wood/galleon", 175, 775, 74],
  ["wood/sailboat", 560, 905, 36],
  ["leaf/sea-serpent", 110, 930, 84],
  ["ice/sperm-whale", 1560, 440, 66],
  ["petal/kraken-tentacle", 1560, 1360, 84],
  ["bone/greek-temple", 490, 862, 46],
  ["ice/whale-tail", 330, 120, 62],
  ["wood/shooner-sailboat", 1085, 1385, 50],
  ["iron/floating-platforms", 1760, 400, 62],
  ["wood/village", 900, 700, 46],
  ["wood/village", 1185, 920, 40],
  ["gold/wheat", 1165, 790, 34],
  ["gold/wheat", 1030, 800, 30],
  ["ember/pumpkin", 820, 1110, 28],
  ["bone/dinosaur-bones", 1695, 1165, 44],
  ["iron/graveyard", 945, 960, 36],
];

/** Lettered along a bow: `turn` is its rise in the middle. */
export interface Name {
  /**
   * Goes into the SVG markup as it stands, so a character such as an ampersand would have to be
   * written as an entity.
   */
  text: string;
  /**
   * The left end of the baseline. The text runs from here to the other end, so swapping the two
   * would turn the letters upside down.
   */
  from: readonly [x: number, y: number];
  /**
   * Text is centred between both ends, and SVG leaves out letters that fall beyond the end of
   * their path, so the distance must leave room for the whole name with its letter spacing.
   */
  to: readonly [x: number, y: number];
  /**
   * Positive bends the line upward, negative downward. "The Great Whey" has its straight middle at
   * 142 628, and with a turn of -10 the bow passes through 142 638.
   */
  turn: number;
  size: number;
}

/**
 * These are lettered after all standing things, so they lie over trees and peaks and stay readable
 * there. The index in this list becomes part of the id of the path that carries the text.
 */
export const REGIONS: readonly Name[] = [
  { text: "The Lawless West", from: [150, 470], to: [370, 640], turn: 20, size: 24 },
  { text: "Bristle Woods", from: [588, 405], to: [750, 365], turn: 8, size: 20 },
  { text: "Whisker Woods", from: [632, 645], to: [840, 618], turn: 8, size: 22 },
  { text: "Furoma", from: [1180, 442], to: [1335, 428], turn: 10, size: 26 },
  { text: "Queso Canyon", from: [1440, 890], to: [1780, 874], turn: -10, size: 28 },
  { text: "Folklore Forest", from: [800, 1165], to: [1005, 1190], turn: 10, size: 22 },
  { text: "Thirsty Sands", from: [1440, 1094], to: [1652, 1078], turn: 4, size: 18 },
  { text: "Winter's Rest", from: [1560, 136], to: [1772, 172], turn: 2, size: 17 },
];

/**
 * These are lettered before the standing things, so a ship or a tree can cover a letter. They
 * share indices with the regions, but the style name in front keeps the ids apart, as in "sea-0"
 * and "region-0".
 */
export const SEAS: readonly Name[] = [
  { text: "The Great Whey", from: [22, 592], to: [262, 664], turn: -10, size: 30 },
  { text: "Frostrind Sea", from: [560, 70], to: [800, 90], turn: 14, size: 28 },
  { text: "Bay of Crumbs", from: [520, 880], to: [668, 885], turn: -8, size: 17 },
  { text: "Sea of Brine", from: [1480, 345], to: [1660, 310], turn: 8, size: 25 },
  { text: "Gulf of Plenty", from: [1000, 1418], to: [1190, 1424], turn: -10, size: 20 },
  { text: "Drum Isles", from: [50, 1040], to: [225, 1020], turn: 8, size: 22 },
];
