import { picture } from "#drawings/thing";
import type { Look } from "#models/places/lookBy";

/** A vista is as wide as a scene, whose own picture lies between 0 and 220. */
export const WIDTH = 350;
export const TOP = -900;
export const FOOT = 420;

/** The ship. Before it there is the sea, and on it the deck. */
export const AFLOAT = "ss_huntington_ii";

type Frame = readonly [left: number, top: number, width: number, height: number];

/** The address of a picture that shows this part of its planes. */
export function paint(frame: Frame, planes: readonly string[]): string {
  const svg = picture(planes.join(""), frame.join(" "));
  return `data:image/svg+xml,${svg.split("#").join("%23")}`;
}

/** The colours of the last plane of a kind. */
export const marked = (content: string, plane: string): string[] =>
  [...content.matchAll(new RegExp(`data-${plane}="([^"]*)"`, "g"))].at(-1)?.[1]?.split(" ") ?? [];

/** A scene with a higher sky behind it, and its landmark. */
export function raised(content: string, heavens: string, landmark: string): string {
  const spot = /<g data-landmark[^>]*>/;
  const air = /<g data-sky[^>]*>/;
  return spot.test(content)
    ? content.replace(air, heavens).replace(spot, landmark)
    : content.replace(air, heavens + landmark);
}

/** A number of its own for each place. */
export const seedOf = (place: string): number =>
  [...place].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);

/**
 * What one has to see of a place when there is no room for its whole width: the middle of that part, and how
 * wide it is.
 */
const PARTS: Record<string, readonly [middle: number, width?: number]> = {
  acolyte_realm: [175, 340],
  ancient_city: [175, 325],
  balacks_cove: [185, 330],
  bazaar: [175, 290],
  bountiful_beanstalk: [192, 290],
  cape_clawed: [168, 325],
  catacombs: [182, 300],
  claw_shot_city: [175, 330],
  derr_dunes: [175, 335],
  desert_city: [175, 310],
  desert_oasis: [178, 335],
  desert_warpath: [190, 330],
  dojo: [178, 340],
  dracano: [185, 330],
  elub_shore: [195, 310],
  floating_islands: [175, 345],
  foreword_farm: [165, 300],
  fort_rox: [178, 325],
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
  nerg_plains: [180, 325],
  pollution_outbreak: [180, 320],
  queso_geyser: [185, 300],
  queso_plains: [190, 310],
  queso_quarry: [175, 325],
  queso_river: [178, 335],
  rift_burroughs: [175, 320],
  rift_duvidaz: [172, 310],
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
  zugzwang_tower: [140, 270],
};
/** The same for the rooms of places that one also sees from outside. */
const ROOMS: typeof PARTS = {
  bountiful_beanstalk: [170, 330],
  rift_bristle_woods: [185, 330],
  rift_valour: [185, 310],
};

export const partOf = (
  place: string,
  state?: Look,
  isRoom = false,
): readonly [middle: number, width: number] => {
  // Without its ship the island stands alone.
  if (place === "floating_islands" && state?.ship === false) return [256, 230];
  // The engine fires up before the canyon.
  if (
    place === "train_station" &&
    ["cold", "warm", "hot", "blazing"].includes(String(state?.phase))
  )
    return [225, 245];
  const [middle = 175, width = 270] = (isRoom && ROOMS[place]) || (PARTS[place] ?? []);
  return [middle, width];
};
