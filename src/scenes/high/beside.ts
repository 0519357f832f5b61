import {
  bank,
  box,
  fade,
  flat,
  glints,
  ground,
  hang,
  line,
  move,
  piece,
  ridge,
  scene,
  silhouette,
  sky,
  stand,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { LANDS, type LandName } from "#vars/lands";
import { mix } from "./colours";
import { FOOT, TOP } from "./frame";
import { heavens } from "./heavens";

type Plant = readonly [icon: string, material: MaterialName];

/** What stands at the wayside of a land: something large, and a smaller companion. */
const PLANTS: Record<LandName, readonly [Plant, Plant]> = {
  meadow: [
    ["fruit-tree", "leaf"],
    ["pine-tree", "leaf"],
  ],
  forest: [
    ["pine-tree", "leaf"],
    ["pine-tree", "leaf"],
  ],
  town: [
    ["oak", "leaf"],
    ["pine-tree", "leaf"],
  ],
  sea: [
    ["palm-tree", "leaf"],
    ["palm-tree", "leaf"],
  ],
  deep: [
    ["algae", "leaf"],
    ["coral", "cloth"],
  ],
  rock: [
    ["pine-tree", "leaf"],
    ["pine-tree", "leaf"],
  ],
  snow: [
    ["pine-tree", "ice"],
    ["pine-tree", "ice"],
  ],
  desert: [
    ["cactus", "leaf"],
    ["cactus", "leaf"],
  ],
  oasis: [
    ["palm-tree", "leaf"],
    ["palm-tree", "leaf"],
  ],
  canyon: [
    ["cactus", "leaf"],
    ["cactus", "leaf"],
  ],
  autumn: [
    ["oak", "ember"],
    ["oak", "gold"],
  ],
  spring: [
    ["oak", "petal"],
    ["bamboo", "leaf"],
  ],
  night: [
    ["dead-wood", "night"],
    ["tombstone", "iron"],
  ],
  cave: [
    ["pine-tree", "night"],
    ["crystal-growth", "ice"],
  ],
  rift: [
    ["crystal-growth", "petal"],
    ["crystal-growth", "ice"],
  ],
  clouds: [
    ["fruit-tree", "leaf"],
    ["pine-tree", "leaf"],
  ],
  blight: [
    ["dead-wood", "ember"],
    ["dead-wood", "ember"],
  ],
};

/** Above the clouds a plant stands on an island of its own. */
const isle: typeof stand = (icon, material, x, foot, size) =>
  move(
    piece("M-58 2h116q-6 14-24 19l-12 18-12 3-16 17-13-18-17-4-9-16q-11-4-13-19z", "fur") +
      piece("M-62 1q28-12 60-12t64 12q-6 10-18 8t-18 4-20-2-20 4-22-4-16 2-10-12z", "leaf"),
    x,
    foot,
    size / 100,
  ) + hang(icon, material, x, foot, size);

const RIDGES = { rock: "peaks", snow: "peaks" } as const;

interface Weather {
  sky: readonly string[];
  soil: readonly string[];
  cool: string;
  /** How dark it is, from 0 to 1. */
  dusk: number;
}

type Spot = readonly [plant: 0 | 1, x: number, foot: number, size: number];

/** Where plants stand beside the page, and in the wide picture below it: behind the near hill, and before it. */
const SPOTS: Record<
  "beside" | "below",
  readonly [behind: readonly Spot[], before: readonly Spot[]]
> = {
  beside: [
    [[1, 134, 164, 40]],
    [
      [0, 178, 198, 124],
      [1, 240, 208, 50],
    ],
  ],
  below: [
    [
      [0, 106, 178, 32],
      [1, 204, 182, 28],
      [0, 326, 180, 34],
    ],
    [
      [0, 262, 197, 52],
      [1, 292, 199, 30],
      [0, 52, 197, 56],
      [1, 146, 196, 32],
    ],
  ],
};

/**
 * The meadow at the foot of the wide picture. Where a page leaves only a low strip, this is all that one sees,
 * and so nothing high stands on it.
 */
function verge(land: LandName, soil: readonly string[]): string {
  const [light = "", dark = light] = soil;
  if (land === "clouds")
    return bank(4, 207, 12, light, light) + fade(box(0, 219, 350, 60), [light, dark]);
  const crest = "M-10 205C50 205 70 200 125 200S225 206 270 205S330 201 360 201";
  return [
    fade(`${crest}V252H-10z`, [mix(light, "#ffffff", 0.12), mix(light, dark, 0.7)]),
    flat(box(0, 251, 350, FOOT - 251), mix(light, dark, 0.7)),
    line(crest, mix(light, "#ffffff", 0.45), 1.2, 0.8),
    ...[
      [38, 228, 13],
      [112, 238, 16],
      [196, 226, 12],
      [246, 240, 16],
      [302, 230, 14],
    ].map(([x = 0, foot = 0, size = 0]) =>
      silhouette(land === "deep" ? "algae" : "grass", mix(dark, "#0c0a1e", 0.25), x, foot, size),
    ),
  ].join("");
}

/** The same land where the road goes on: at the other side of the page, or below it. */
export function beside(
  land: LandName,
  weather: Weather,
  seed: number,
  place: keyof typeof SPOTS = "beside",
): string {
  const { far } = LANDS[land];
  const isSky = land === "clouds";
  const [behind, before] = SPOTS[place].map(spots =>
    spots
      .map(([plant, x, foot, size]) =>
        (isSky ? isle : stand)(...PLANTS[land][plant], x, foot, size),
      )
      .join(""),
  );
  const low = weather.sky.at(-1) ?? far;
  const distant = mix(far, low, 0.3);
  const kind = RIDGES[land as keyof typeof RIDGES] ?? "hills";
  const isWater = land === "sea" || land === "deep";
  const soil = isSky ? [LANDS[land].near, LANDS[land].ground] : weather.soil;
  const plain = (points: Parameters<typeof ground>[0], crest?: string) => {
    const [light = "", dark = ""] = soil;
    const [[, top] = [0, 0]] = points;
    return isSky ? bank(seed + top, top, 16, light, dark) : ground(points, soil, crest);
  };
  return scene(
    sky(...weather.sky),
    // In the wide frame great clouds would hide the sky.
    heavens(weather.sky, land, seed, place === "below" ? 0.36 : 1),
    // There, a page can end just above the hills, and gaps between them would be pale triangles.
    place === "below"
      ? ground(
          [
            [-10, 106],
            [90, 99],
            [210, 106],
            [360, 98],
          ],
          [distant, distant],
        )
      : ridge(kind, seed % 9, 88, 40, distant),
    isWater
      ? fade(box(0, 122, 350, 98), ["#7fcbd8", "#2f8db5", "#1d6a98"]) + glints(4, 0, 128, 350, 70)
      : plain([
          [-10, 150],
          [130, 138],
          [240, 146],
          [360, 138],
        ]),
    isWater ? "" : (behind ?? ""),
    plain(
      [
        [-10, 186],
        [120, 178],
        [230, 186],
        [360, 178],
      ],
      mix(soil[0] ?? far, "#ffffff", 0.4),
    ),
    before ?? "",
    place === "below" ? verge(land, soil) : "",
    weather.dusk
      ? flat(
          box(0, TOP, 350, FOOT - TOP),
          weather.cool,
          weather.dusk * (place === "below" ? 0.6 : 0.8),
        )
      : "",
  );
}
