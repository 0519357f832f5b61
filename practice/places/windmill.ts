import { place } from "../place";

export const windmill = place({
  first: { has_quest_data: true, speed: 34 },
});
