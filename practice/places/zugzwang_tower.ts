import { place } from "../place";

export const zugzwang_tower = place({
  first: { amplifier: 90, max_amplifier: 140 },
});
