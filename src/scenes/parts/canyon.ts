import { air, glow, ground, LANDMARK, ridge, scene, sky } from "#drawings/scene";

/** The warmth of the land grows with the spice of the armed cheese. */
export const SPICES = ["plain", "mild", "medium", "hot", "flaming"] as const;
type Spice = (typeof SPICES)[number];

const SKIES: Record<Spice, [string, string, string]> = {
  plain: ["#e98a5c", "#f8bd84", "#fdebc0"],
  mild: ["#ec8450", "#f9b874", "#fde6b0"],
  medium: ["#ec7444", "#faa860", "#ffdf9a"],
  hot: ["#d85436", "#f78a48", "#ffd080"],
  flaming: ["#a8302c", "#f06a34", "#ffbe5c"],
};

/** Red rocks under an evening sky, and the ground before them. */
export const canyon = (spice: Spice = "plain", seed = 5): string =>
  scene(
    sky(...SKIES[spice]),
    glow(40, 14, 150, "#fff6cc", 0.7),
    ridge("mesas", seed, 62, 62, "#e29a6c", "#d48558"),
    ridge("mesas", seed + 4, 88, 46, "#cd7648", "#b9633a"),
    air(SKIES[spice][2], 92, 0.42),
    LANDMARK,
    ground(
      [
        [-10, 144],
        [130, 134],
        [360, 140],
      ],
      ["#cf7c48", "#96502c"],
      "#f4b27c",
    ),
  );
