/*
 * Claims the chest and proves the claim by a change in the player's next-reward timestamp.
 */
import { getPlayer } from "#core/player/getPlayer";
import { type Action, runAction } from "#core/server/runAction";
import { readDailyReward } from "#models/DailyReward";

type DailyReward = ReturnType<typeof readDailyReward>;

/** Opens the daily chest. */
export const claimDailyReward = (answers: Action<DailyReward>): Promise<boolean> => {
  const readNext = () => getPlayer().get("daily_reward_next_timestamp");
  // Must be read before the request, since `proof` compares with it.
  const before = readNext();
  return runAction("action/claimdailyreward", {
    read: readDailyReward,
    proof: () => readNext() !== before,
    ...answers,
  });
};
