import { place } from "../place";

export const halloween_event_location = place({
  first: {
    cauldrons: [
      { is_brewing: true, brew_time: 14, can_brew_anything: true },
      { is_brewing: false, brew_time: 0, can_brew_anything: true },
    ],
    is_final_shutdown: false,
    reward_track: { can_claim: false },
  },
});
