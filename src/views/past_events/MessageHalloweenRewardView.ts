import { aurasOf } from "#models/getActiveAuras";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import {
  type PillowcaseRewards,
  pillowcase,
} from "#templates/views/past_events/MessageHalloweenRewardView";
import { View } from "#ui/View";
import { SHUFFLE_TICKET } from "#vars/gameItems";

/** The neighbours' gifts in the pillowcase. */
export class MessageHalloweenRewardView extends View {
  constructor(private readonly options: { model: UserModel; rewards?: PillowcaseRewards }) {
    super("halloweenRewardView");
  }

  protected override content() {
    const { model, rewards } = this.options;
    const aura = aurasOf(model).MiniEventPillowcase;
    return rewards && pillowcase(rewards, aura, ownedItem(model, SHUFFLE_TICKET));
  }
}
