import { SPRING_EGG_HUNT } from "#models/EventData";
import { contentsOf } from "../contents";
import { feature } from "../feature";
import { eventOf } from "./events";

const EGG = "novice_journeyman_zurerirori_convertible";
const ROWS = 6;
const COLUMNS = 9;
const EGGS = 10;

/** A field that nobody has begun to dig. */
const board_rows = Array.from({ length: ROWS }, (_, row) => ({
  data: Array.from({ length: COLUMNS }, (_, column) => ({
    status: "available",
    num_clues: null,
    shape: null,
    value: row * COLUMNS + column,
  })),
}));

export const zurerirori = feature({
  paths: {
    "get/zurerirori"(call) {
      eventOf(call, SPRING_EGG_HUNT);
      const rewards = Object.keys(contentsOf(EGG)).map(type => {
        const { name = "", thumbnail = "" } = call.world.findItem(type) ?? {};
        return { type, name, thumb: thumbnail };
      });
      return {
        egg_sweeper: {
          board_rows,
          rewards: Array.from({ length: EGGS }, () => ({ status: "" })),
          flags: [],
          is_upgraded: false,
          is_complete: true,
          convertible: { type: EGG },
          convertible_reward: rewards,
          jackpot_items: ["super_brie_cheese"],
        },
      };
    },
  },
});
