import { place } from "../place";

export const rift_valour = place({
  first: { state: "farming", can_claim: false, floor: 1, hunts_remaining: 0 },
});
