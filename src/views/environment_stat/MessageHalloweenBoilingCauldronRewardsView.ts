/*
 * Shows the brewing rewards and scrolls to the step that matters now. `content` joins each reward
 * with the player's item data, and a tap on an item opens its details on top of this popup.
 */
import type { BrewRewardStep } from "#models/locationStats/halloween_event_location";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { brewRewards } from "#templates/views/environment_stat/MessageHalloweenBoilingCauldronRewardsView";
import { showItem } from "#ui/itemBox";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  reward_track_data: BrewRewardStep[];
}

/** The rewards for brewing, step after step. It opens at the player's present step. */
export class MessageHalloweenBoilingCauldronRewardsView extends View {
  protected override taps = {
    ".itemInfo": ({ dataset }: HTMLElement) =>
      showItem(ownedItem(this.options.model, dataset.type ?? ""), { isOnTop: true }),
  };

  constructor(private readonly options: Options) {
    super("brewRewardsView");
  }

  /**
   * In each reward, `quantity` is set after the spread of the owned item, so the tile shows the
   * amount the step gives and not the amount the player has.
   */
  protected override content() {
    const { model, reward_track_data } = this.options;
    return brewRewards(
      reward_track_data.map(step => ({
        ...step,
        rewards: step.items.map(({ type, quantity }) => ({
          ...ownedItem(model, type),
          quantity,
        })),
      })),
    );
  }

  protected override onDOM(): void {
    const steps = this.element.querySelectorAll(".step");
    const active = this.element.querySelector(".step.active");
    // With no active step, the last one is scrolled to; an empty track leaves undefined, and
    // nothing happens.
    (active ?? [...steps].at(-1))?.scrollIntoView({ block: "start" });
  }
}
