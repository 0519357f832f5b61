import { place } from "../place";

export const desert_oasis = place({
  first: { is_pouring: false, turns_remaining: 0, is_corrupted: false },
});
