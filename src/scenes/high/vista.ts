import type { Scene } from "#drawings/scene";
import { picture } from "#drawings/thing";
import { LANDS, type LandName } from "#vars/lands";
import { landOf } from "#vars/places";
import { beside } from "./beside";
import { mix } from "./colours";
import { front } from "./front";
import { crowned, roofed } from "./halls";
import { heavens } from "./heavens";

/** A vista is as wide as a scene, which stands in its lower half. */
const WIDTH = 350;
const TOP = -420;
const FOOT = 380;

/**
 * What one has to see of a place when there is no room for its whole width: the middle of that part, and how
 * wide it is.
 */
const PARTS: Record<string, readonly [middle: number, width?: number]> = {
  fort_rox: [180, 280],
  harbour: [125],
  balacks_cove: [205],
  claw_shot_city: [175, 330],
  desert_warpath: [190, 330],
  dracano: [205, 290],
  elub_shore: [195, 310],
  floating_islands: [175, 345],
  train_station: [175, 345],
};
const partOf = (place: string): readonly [middle: number, width: number] => {
  const [middle = 175, width = 250] = PARTS[place] ?? [];
  return [middle, width];
};

/** Places whose surroundings aren't those of their land. */
const LAND: Record<string, LandName | undefined> = { fort_rox: "canyon" };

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
  const [middle, width] = partOf(place);
  const content = scene.draw(state);
  const [cool = "#000000", strength = 0] = marked(content, "light");
  const dusk = Number(strength);
  const marks = marked(content, "ground");
  const soil = marks.length ? marks : soilOf(land);
  const foreground = front(land, mix(soil.at(-1) ?? cool, cool, dusk), dusk, middle, FOOT);
  const air = marked(content, "sky");
  if (!air.length) {
    const hall = roofed(place, TOP, seed);
    const outside = { sky: hall.sky, soil: soilOf(hall.land), cool, dusk: 0 };
    return {
      middle,
      width,
      picture: paint(content, hall.above, foreground),
      wayside: paint(
        beside(hall.land, outside, TOP, seed + 1),
        front(hall.land, LANDS[hall.land].ground, 0, 175, FOOT),
      ),
    };
  }
  return {
    middle,
    width,
    picture: paint(
      content.replace(/<g data-sky[^>]*>/, heavens(air, land, TOP, seed)),
      crowned(place),
      foreground,
    ),
    wayside: paint(beside(land, { sky: air, soil, cool, dusk }, TOP, seed + 1), foreground),
  };
}
