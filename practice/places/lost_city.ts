import { place } from "../place";

export const lost_city = place({
  first: {
    is_corrupted: false,
    is_cursed: true,
    is_cursed_fear: true,
    is_cursed_mist: false,
    is_cursed_darkness: true,
  },
});
