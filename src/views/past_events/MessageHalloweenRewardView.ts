/*
 * Combines the rewards passed to the view with the player's current aura and shuffle ticket, and
 * gives the three to the pillowcase template.
 */
import { aurasOf } from "#models/getActiveAuras";
import { readPillowcase } from "#models/halloween2016";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { pillowcase } from "#templates/views/past_events/MessageHalloweenRewardView";
import { View } from "#ui/View";
import { SHUFFLE_TICKET } from "#vars/gameItems";

/** The neighbours' gifts in the pillowcase. */
export class MessageHalloweenRewardView extends View {
  constructor(private readonly options: { model: UserModel; rewards?: object }) {
    super("halloweenRewardView");
  }

  protected override content() {
    const { model, rewards } = this.options;
    const aura = aurasOf(model).MiniEventPillowcase;
    // Rewards are optional. Without them the result is undefined, and neither the reader nor the
    // template runs.
    return rewards && pillowcase(readPillowcase(rewards), aura, ownedItem(model, SHUFFLE_TICKET));
  }
}
