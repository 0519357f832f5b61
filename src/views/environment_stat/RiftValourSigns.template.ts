import type { TemplateResult } from "lit-html";
import { drawnTile, type Packed, type Tint } from "#ui/art";
import string from "~icons/bone/rope-coil";
import eclipse from "~icons/ember/nested-eclipses";
import trophy from "~icons/gold/trophy-cup";
import elixir from "~icons/leaf/potion-ball";
import robber from "~icons/night/robber";
import door from "~icons/wood/secret-door";

/** Code of an augmentation → its picture. */
const AUGMENTATIONS: Record<string, [Packed, Tint]> = {
  hr: [robber, "steel"],
  sr: [trophy, "wood"],
  ss: [door, "parchment"],
  tu: [eclipse, "night"],
  sste: [string, "sky"],
  er: [elixir, "gold"],
};

export function augmentationPicture(code: string): TemplateResult | undefined {
  const sign = AUGMENTATIONS[code];
  return sign && drawnTile(...sign);
}
