import { LANDS, landOf } from "../../src/vars/lands.ts";
import { silhouettes } from "../../src/vars/silhouettes.ts";
import {
  air,
  cast,
  glow,
  ground,
  hang,
  ridge,
  type Scene,
  scene,
  sky,
  stand,
  states,
  walking,
} from "./scene.ts";
import type { MaterialName } from "./thing.ts";

const RIDGES = { rock: "peaks", snow: "peaks", canyon: "mesas", desert: "mesas" } as const;

/** Sky and distance of the land in which a place lies, and the ground for its subject. */
export function land(place: string, seed = 3): string {
  const name = landOf(place);
  const { skyHigh, skyLow, far, near, ground: foot } = LANDS[name];
  const kind = RIDGES[name as keyof typeof RIDGES] ?? "hills";
  return scene(
    sky(skyHigh, skyLow),
    glow(24, 10, 140, "#ffffff", 0.5),
    ridge(kind, seed, 84, 44, far),
    air(skyLow, 90, 0.45),
    ground(
      [
        [-10, 148],
        [110, 138],
        [230, 144],
        [360, 136],
      ],
      [near, foot],
      skyLow,
    ),
  );
}

const split = (thing: string): [string, MaterialName] => {
  const [material, drawing = ""] = thing.split("/");
  return [drawing, material as MaterialName];
};

/** For a place without a scene of its own: its land, what grows there, and what one sees of it from afar. */
export function landscape(place: string): Scene {
  const growth = split(silhouettes.growth[landOf(place)]);
  const landmark = split(silhouettes.landmarks[place] ?? silhouettes.growth.meadow);
  return states({}, () =>
    scene(
      land(place),
      hang(...growth, 40, 152, 40),
      hang(...growth, 312, 150, 46),
      cast(196, 172, 90, 60),
      stand(...landmark, 196, 174, 116),
      ground(
        [
          [-10, 190],
          [120, 180],
          [360, 192],
        ],
        [LANDS[landOf(place)].near, LANDS[landOf(place)].ground],
      ),
      stand(...growth, 20, 204, 62),
      walking("fur", 108, 206, 50),
    ),
  );
}
