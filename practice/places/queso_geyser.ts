import type { WeaponTeaser } from "#models/locationStats/queso_geyser";
import { place } from "../place";
import { toggleTonic } from "./canyon";

/** What the smith there dreams of. */
const dragon_slayer_teaser: WeaponTeaser = {
  header_text: "The Dragon Slayer",
  subheader_text: "Not for sale. Not yet.",
  hint_text: "He needs a scale of the dragon that sleeps under the geyser. She sleeps lightly.",
  help_image: "/images/item/wyrms_molar_weapon.svg",
  power: 7500,
  power_bonus: 0.2,
  luck: 24,
  attraction_bonus: 0.05,
};

export const queso_geyser = place({
  first: {
    state: "collecting",
    pressure: 0,
    hunts_remaining: 0,
    nest_loot: 0,
    dragon_slayer_teaser,
  },
  quests: { queso_geyser: { toggle_wild_tonic: toggleTonic } },
});
