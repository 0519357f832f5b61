/*
 * Puts the main reward, if the claim has one, ahead of the additional ones, cuts them down to
 * pairs of type and quantity, and shows them together in one list of rewards.
 */
import { html } from "lit-html";
import type { readSpookyClaim } from "#models/locationStats/halloween_event_location";
import type { Found } from "#models/OpenedItem";
import { showRewards } from "#ui/rewards";

/** Shows the rewards of a claim on a reward track of Halloween. */
export function showSpookyReward({ result }: ReturnType<typeof readSpookyClaim>): void {
  const { main_reward, additional_rewards } = result.rewards;
  const rewards = [...(main_reward ? [main_reward] : []), ...additional_rewards];
  showRewards(
    html`Claimed Spooky Reward!<br><br>You found the following:`,
    rewards.map(({ type, quantity }): Found => [type, quantity]),
  );
}
