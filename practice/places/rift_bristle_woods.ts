import { place } from "../place";

export const rift_bristle_woods = place({
  first: {
    chamber_type: "icy_chamber",
    chamber_name: "Frozen Alcove",
    minigame: {},
    progress_remaining: 12,
    progress_goal: 20,
  },
});
