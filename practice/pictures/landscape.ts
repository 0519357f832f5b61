import { findScene } from "#drawings/findScene";
import { fit, type Thing } from "#drawings/mouse";
import { mirror } from "#drawings/scene";
import { drawThing, type MaterialName } from "#drawings/thing";
import { widened } from "#scenes/high/banner";
import { GROWTH, LANDS, type LandName } from "#vars/lands";
import { landOf, PLACES } from "#vars/places";
import { svg } from "./tile";

/** Lands below the ground or the sea, without a sun. */
const SUNLESS: LandName[] = ["deep", "cave"];

const WIDTH = 640;
const HEIGHT = 152;
/** The middle of the banner that is in sight, between the name at the left and the horn at the right. */
const MIDDLE = 318;

/** Landmarks that look different from near: the light of a red lighthouse would be red, too. */
const NEAR: Record<string, string | undefined> = { harbour: "bone/lighthouse" };

/** The plants, from the far ones to the near ones. */
const PLANTS = [
  [196, 92, 34],
  [414, 94, 36],
  [142, 104, 50],
  [462, 106, 54],
  [78, 118, 66],
  [556, 118, 68],
] as const;

function readThing(silhouette: string): Thing {
  const [material, drawing = ""] = silhouette.split("/");
  return { drawing, material: material as MaterialName };
}

function draw(silhouette: string): string {
  const { drawing, material } = readThing(silhouette);
  return drawThing(drawing, material);
}

const gradient = (id: string, top: string, foot: string): string =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${foot}"/></linearGradient>`;

function scenery(type: string): string {
  const name = landOf(type);
  const { skyHigh, skyLow, far, near, ground } = LANDS[name];
  const plant = `<symbol id="plant" viewBox="-16-14 544 544">${draw(GROWTH[name])}</symbol>`;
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
      readThing(NEAR[type] ?? PLACES[type]?.landmark ?? "wood/village"),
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

async function drawPlace(type: string): Promise<string> {
  const scene = await findScene(type);
  const { address, width, height } = scene(PLACES[type]?.when);
  return `<image width="${width}" height="${height}" href="${address.replace(/["<]/g, encodeURIComponent)}"/>`;
}

/** In a banner these are turned round: their most telling thing stands at the left, or a rock that no mirror suits. */
const TURNED = [
  ...["windmill", "meadow", "harbour", "pollution_outbreak"],
  ...["queso_river", "queso_plains", "queso_quarry", "queso_geyser"],
];

/** How far a place is moved to the left in its banner, so that the horn of a phone doesn't cut what stands there. */
const ASIDE: Record<string, number | undefined> = {
  bountiful_beanstalk: 12,
  desert_warpath: 36,
  fungal_cavern: 20,
  harbour: 27,
  meadow: 47,
  nerg_plains: 26,
  winter_hunt_fortress: 18,
  winter_hunt_grove: 16,
  winter_hunt_workshop: 46,
};

/** The picture in the app's header: the place's landmark stands between its name and the horn. */
export async function banner(type: string): Promise<string> {
  const place = await drawPlace(type);
  return svg(
    widened(TURNED.includes(type) ? mirror(place, 175) : place),
    WIDTH,
    HEIGHT,
    `${(ASIDE[type] ?? 0) - 45} 28 500 119`,
  );
}

/** The picture of the whole place. */
export const prospect = async (type: string): Promise<string> =>
  svg(await drawPlace(type), 660, 380, "10 20 330 190");

/** The place as one sees it from afar. */
export const view = (type: string): string =>
  svg(scenery(type), 304, 304, `${MIDDLE - 70} 4 140 140`);
