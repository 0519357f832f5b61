import { place } from "../place";
import { toggleTonic } from "./canyon";

export const queso_geyser = place({
  first: { state: "collecting", pressure: 0, hunts_remaining: 0, nest_loot: 0 },
  quests: { queso_geyser: { toggle_wild_tonic: toggleTonic } },
});
