import { place } from "../place";

export const fort_rox = place({
  first: { current_phase: "day", hp: 80, max_hp: 100 },
});
