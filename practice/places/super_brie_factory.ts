import { place } from "../place";

export const super_brie_factory = place({
  first: {
    identifier: "super_brie_factory",
    factory_atts: {
      current_room: "none",
      can_claim: false,
      boss_warning: false,
      hunts_remaining: 0,
    },
  },
});
