import { place } from "../place";

export const floating_islands = place({
  first: {
    airship: {
      balloon: { type: "airship_balloon_pirate", image: "/images/airship/balloon/pirate.svg" },
      hull: { type: null, image: null },
      sail: { type: "airship_sail_pirate", image: "/images/airship/sail/pirate.svg" },
    },
    hunting_site_atts: {
      island_type: "hydro_island",
      is_high_tier_island: false,
      is_vault_island: false,
      hunts_remaining: 48,
      sky_wardens_caught: 1,
      has_enemy: true,
      is_enemy_encounter: false,
      has_encountered_enemy: false,
      enemy_encounter_hunts_remaining: 9,
    },
  },
});
