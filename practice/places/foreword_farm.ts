import { place } from "../place";

export const foreword_farm = place({
  first: {
    mice_state: "two_plants",
    plots: [
      { is_growing: true, plant: { type: "ordinary_farm_plant" }, num_catches_remaining: 14 },
      { is_growing: true, plant: { type: "legendary_farm_plant" }, num_catches_remaining: 31 },
      { is_growing: false, plant: { type: "" }, num_catches_remaining: 0 },
    ],
    harvest_bin: { can_claim: false },
  },
});
