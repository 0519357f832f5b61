import { place } from "../place";

export const iceberg = place({
  first: { user_progress: 420, in_bonus_zone: false },
});
