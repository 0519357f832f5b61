import { air, glow, ground, ridge, scene, sky } from "#drawings/scene";
import { LANDS } from "#vars/lands";
import { landOf } from "#vars/places";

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
