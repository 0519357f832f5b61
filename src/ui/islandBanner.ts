import { getLook } from "#models/locationStats";
import type { UserModel } from "#models/UserModel";
import islands from "#scenes/floating_islands";
import { banner } from "#scenes/high/banner";

/** The island at which the player's airship lies, as a css background. */
export const islandBanner = (user: UserModel): string =>
  `url('${banner(islands, { ...getLook(user), ship: false }).replaceAll("'", "%27")}')`;
