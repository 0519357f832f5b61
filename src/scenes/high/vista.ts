import type { Scene } from "#drawings/scene";
import { picture } from "#drawings/thing";
import { LANDS, type LandName } from "#vars/lands";
import { landOf } from "#vars/places";
import { beside } from "./beside";
import { mix } from "./colours";
import { FOOT, TOP, WIDTH } from "./frame";
import { front } from "./front";
import { crowned, roofed } from "./halls";
import { flyers, heavens } from "./heavens";

/**
 * What one has to see of a place when there is no room for its whole width: the middle of that part, and how
 * wide it is.
 */
const PARTS: Record<string, readonly [middle: number, width?: number]> = {
  balacks_cove: [200, 280],
  bazaar: [175, 290],
  bountiful_beanstalk: [192, 290],
  catacombs: [182, 300],
  claw_shot_city: [175, 330],
  desert_city: [175, 310],
  desert_oasis: [195, 300],
  desert_warpath: [190, 330],
  dracano: [200, 300],
  elub_shore: [195, 310],
  floating_islands: [175, 345],
  foreword_farm: [165, 300],
  fort_rox: [180, 290],
  halloween_event_location: [175, 310],
  harbour: [130],
  iceberg: [175, 320],
  kings_arms: [175, 310],
  laboratory: [165, 310],
  labyrinth: [190, 310],
  lost_city: [190, 320],
  meadow: [180, 330],
  mountain: [175, 300],
  mousoleum: [170, 290],
  pollution_outbreak: [180, 320],
  queso_plains: [190, 310],
  queso_river: [190, 310],
  rift_burroughs: [175, 320],
  rift_duvidaz: [165, 310],
  rift_furoma: [180, 300],
  ronzas_traveling_shoppe: [178, 300],
  special_event_location: [185, 320],
  sunken_city: [190, 310],
  super_brie_factory: [180, 320],
  tournament_hall: [175, 300],
  town_of_digby: [180, 310],
  train_station: [175, 345],
  winter_hunt_fortress: [190, 320],
  winter_hunt_grove: [190, 300],
  winter_hunt_workshop: [190, 320],
  zugzwang_library: [175, 300],
};
const partOf = (place: string, state?: State): readonly [middle: number, width: number] => {
  // Without its ship the island stands alone.
  if (state?.ship === false) return [256, 230];
  const [middle = 175, width = 270] = PARTS[place] ?? [];
  return [middle, width];
};

/** Places whose surroundings aren't those of their land. */
const LAND: Record<string, LandName | undefined> = { fort_rox: "canyon" };

/** Before a ship there is the sea. */
const AFLOAT = "ss_huntington_ii";

const soilOf = (land: LandName): string[] => [LANDS[land].near, LANDS[land].ground];

/** The colours of the last plane of a kind. */
const marked = (content: string, plane: string): string[] =>
  [...content.matchAll(new RegExp(`data-${plane}="([^"]*)"`, "g"))].at(-1)?.[1]?.split(" ") ?? [];

const seedOf = (place: string): number =>
  [...place].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);

const paint = (...planes: string[]): string => {
  const svg = picture(planes.join(""), `0 ${TOP} ${WIDTH} ${FOOT - TOP}`);
  return `data:image/svg+xml,${svg.split("#").join("%23")}`;
};

export interface Vista {
  /** The place: its scene, what is above it, and the ground before it. */
  picture: string;
  /** The land round the place, without anybody in it. */
  wayside: string;
  middle: number;
  width: number;
}

type State = Record<string, string | number | boolean>;

/** A place in a high frame. */
export function vista(place: string, scene: Scene, state?: State): Vista {
  const land = LAND[place] ?? landOf(place);
  const seed = seedOf(place);
  const [middle, width] = partOf(place, state);
  const content = scene.draw(state);
  const [cool = "#000000", strength = 0] = marked(content, "light");
  const dusk = Number(strength);
  const marks = marked(content, "ground");
  const soil = marks.length ? marks : soilOf(land);
  const foreground =
    place === AFLOAT
      ? front("deep", LANDS.deep.ground, 0, middle)
      : front(land, mix(soil.at(-1) ?? cool, cool, dusk), dusk, middle);
  const air = marked(content, "sky");
  if (!air.length) {
    const hall = roofed(place, seed);
    const outside = { sky: hall.sky, soil: soilOf(hall.land), cool, dusk: 0 };
    return {
      middle,
      width,
      picture: paint(content, hall.above, foreground),
      wayside: paint(
        beside(hall.land, outside, seed + 1),
        front(hall.land, LANDS[hall.land].ground, 0, 175),
      ),
    };
  }
  return {
    middle,
    width,
    picture: paint(
      content.replace(/<g data-sky[^>]*>/, heavens(air, land, seed) + flyers(air, land, seed)),
      crowned(place),
      foreground,
    ),
    wayside: paint(beside(land, { sky: air, soil, cool, dusk }, seed + 1), foreground),
  };
}
