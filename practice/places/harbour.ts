import { place } from "../place";

export const harbour = place({
  first: { status: "canBeginSearch", can_claim_status: "inactive" },
});
