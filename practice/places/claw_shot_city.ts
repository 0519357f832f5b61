import { place } from "../place";

export const claw_shot_city = place({
  first: {
    phase: "active_poster",
    name: "The Bread Bandits",
    wanted: [
      { type: "card_sharp", is_caught: true },
      { type: "saloon_singer", is_caught: true },
      { type: "train_raider", is_caught: false },
      { type: "stampede_driver", is_caught: false },
      { type: "fort_night_watch", is_caught: false },
    ],
  },
});
