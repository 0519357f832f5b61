import type { Scene } from "#drawings/scene";
import type { Look } from "#models/places/lookBy";
import { LANDS, type LandName } from "#vars/lands";
import { landOf } from "#vars/places";
import { afar } from "./afar";
import { beside } from "./beside";
import { mix } from "./colours";
import { crowned } from "./crowns";
import {
  AFLOAT,
  FOOT,
  marked,
  paint as paintFrame,
  partOf,
  raised,
  seedOf,
  TOP,
  WIDTH,
} from "./frame";
import { front } from "./front";
import { roofed } from "./halls";
import { flyers, heavens } from "./heavens";

/** Places whose surroundings aren't those of their land. */
const LAND: Record<string, LandName | undefined> = { fort_rox: "desert" };

const soilOf = (land: LandName): string[] => [LANDS[land].near, LANDS[land].ground];

const paint = (...planes: string[]): string => paintFrame([0, TOP, WIDTH, FOOT - TOP], planes);

interface Vista {
  /** The place: its scene, what is above it, and the ground before it. */
  picture: string;
  /** The land round the place, without anybody in it. */
  wayside: string;
  /** The same land in a wide frame. */
  below: string;
  middle: number;
  width: number;
  /** How high the place stands out above its scene. */
  above: number;
}

/** How high roofs and crowns are. */
const HIGH = 120;

/** A place in a high frame. */
export function vista(place: string, scene: Scene, state?: Look): Vista {
  const land = LAND[place] ?? landOf(place);
  const seed = seedOf(place);
  const content = scene.draw(state);
  const air = marked(content, "sky");
  const [middle, width] = partOf(place, state, !air.length);
  const [cool = "#000000", strength = 0] = marked(content, "light");
  const dusk = Number(strength);
  const marks = marked(content, "ground");
  const soil = marks.length ? marks : soilOf(land);
  const foreground =
    place === AFLOAT
      ? front("deep", LANDS.deep.ground, 0, middle)
      : front(land, mix(soil.at(-1) ?? cool, cool, dusk), dusk, middle);
  if (!air.length) {
    const hall = roofed(place, seed);
    const [night] = hall.sky;
    const weather = { sky: hall.sky, soil: soilOf(hall.land), cool: night, dusk: hall.dusk };
    const soilBefore = mix(LANDS[hall.land].ground, night, hall.dusk);
    const outside = front(hall.land, soilBefore, hall.dusk, 175);
    return {
      middle,
      width,
      above: HIGH,
      picture: paint(content, hall.above, foreground),
      wayside: paint(beside(hall.land, weather, seed + 1), outside),
      below: paint(beside(hall.land, weather, seed, "below")),
    };
  }
  const weather = { sky: air, soil, cool, dusk };
  const crown = crowned(place);
  const landmark = afar(place, air, state);
  return {
    middle,
    width,
    above: crown || landmark ? HIGH : 0,
    picture: paint(raised(content, heavens(air, land, seed), landmark), crown, foreground),
    // Over the place itself the horn would hide who flies there.
    wayside: paint(
      beside(land, weather, seed + 1),
      dusk ? "" : flyers(air, land, seed),
      foreground,
    ),
    below: paint(beside(land, weather, seed, "below")),
  };
}
