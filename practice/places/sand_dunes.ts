import { place } from "../place";

export const sand_dunes = place({
  first: {
    is_corrupted: false,
    charms_used: 12,
    is_stampede: false,
    stampede_turns_remaining: 0,
  },
});
