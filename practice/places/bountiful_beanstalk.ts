import { place } from "../place";

export const bountiful_beanstalk = place({
  first: {
    in_castle: false,
    beanstalk: {
      is_boss_encounter: false,
      current_zone: { level: "super" },
      zone_length: 20,
      zone_position: 6,
    },
    items: {
      magic_bean_stat_item: { quantity: "1,250", quantity_unformatted: 1250 },
      fabled_fertilizer_stat_item: { quantity: "40", quantity_unformatted: 40 },
    },
  },
});
