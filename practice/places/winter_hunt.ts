import { place } from "../place";

/** The three winter places tell of the whole event, which the player's `event_data` holds, too. */
const first = {
  golems: [
    { slot: 0, state: "exploring", can_claim: false, can_build: false, hunts_remaining: 5 },
    { slot: 1, state: "needsParts", can_claim: false, can_build: false, hunts_remaining: 0 },
    { slot: 2, state: "exploring", can_claim: false, can_build: false, hunts_remaining: 12 },
  ],
  items: {
    compressed_cinnamon_coal_stat_item: { quantity: 1480, quantity_formatted: "1,480" },
    hailstone_stat_item: { quantity: 75, quantity_formatted: "75" },
  },
  workshop: {
    is_workshop_active: true,
    head: { is_active: true },
    torso: { is_active: false },
    limb: { is_active: true },
  },
  cannons: {
    snow_cannon: { is_active: true },
    cinnamon_cannon: { is_active: false },
    charm_cannon: { is_active: false },
  },
  shield: { health: 60 },
};

export const winter_hunt_grove = place({ first });
export const winter_hunt_workshop = place({ first });
export const winter_hunt_fortress = place({ first });
