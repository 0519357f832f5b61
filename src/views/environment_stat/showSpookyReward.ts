import { html } from "lit-html";
import type { BrewRewards } from "#models/locationStats/halloween_event_location";
import { type Found, showRewards } from "#ui/rewards";
import { toList } from "#utils/ObjectUtil";

/** Shows the rewards of a claim on a reward track of Halloween. */
export function showSpookyReward(result: { rewards?: BrewRewards } | undefined): void {
  const { main_reward, additional_rewards } = result?.rewards ?? {};
  const rewards = [...(main_reward ? [main_reward] : []), ...toList(additional_rewards)];
  showRewards(
    html`Claimed Spooky Reward!<br><br>You found the following:`,
    rewards.map(({ type, quantity = 0 }): Found => [type, quantity]),
  );
}
