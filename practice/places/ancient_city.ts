import { place } from "../place";

export const ancient_city = place({
  first: { district_type: "s", stealth_remaining: 18 },
});
