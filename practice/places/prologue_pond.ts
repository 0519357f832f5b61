import { place } from "../place";

export const prologue_pond = place({
  first: {
    pond_state: "shallow_water",
    is_chum_enabled: true,
    items: {
      ingenuity_grub_stat_item: { quantity: "1,204", quantity_unformatted: 1204 },
      brainstorm_chum_stat_item: { quantity: "15", quantity_unformatted: 15 },
      cleverness_clam_stat_item: { quantity: "8", quantity_unformatted: 8 },
      pond_penny_stat_item: { quantity: "62", quantity_unformatted: 62 },
      inspiration_ink_stat_item: { quantity: "3", quantity_unformatted: 3 },
    },
  },
});
