/*
 * Hands out one chest a day from a repeating row of five. The player's record holds both the next
 * chest's number and the time from which it may be claimed, and a claim moves both on.
 */
import { DAY } from "#utils/DateUtil";
import { feature } from "../feature";
import { give } from "../player";
import { refuse } from "../protocol";

/** The contents of the five chests, the best in the last. */
const CHESTS: Record<string, number>[] = [
  { brie_cheese: 10 },
  { gouda_cheese: 10, power_trinket: 2 },
  { super_brie_cheese: 3 },
  { super_power_trinket: 5, brie_cheese: 20 },
  { prize_credit_stat_item: 1, super_brie_cheese: 10 },
];

export const dailyReward = feature({
  paths: {
    "action/claimdailyreward"({ player, world, now }) {
      const { user } = player;
      if (user.daily_reward_next_timestamp > now) refuse("Your next chest isn't here yet.");
      const chest = CHESTS[user.daily_reward_next_chest - 1] ?? {};
      const items = Object.entries(chest).map(([type, quantity]) => {
        give(player, world.idOf(type), quantity);
        return { item_id: type, quantity };
      });
      // Chests count from 1: after 4 comes 4 % 5 + 1 = 5, and after 5 comes 1 again.
      user.daily_reward_next_chest = (user.daily_reward_next_chest % CHESTS.length) + 1;
      // The wait runs from the moment of the claim, so a late claim delays the next chest too.
      user.daily_reward_next_timestamp = now + DAY;
      return { items };
    },
  },
});
