/*
 * Shows the daily chest and claims it when it is tapped. The player's model holds the state: a
 * change of the next chest or of its time redraws the view, and so does the end of the countdown.
 * A tap sends the claim, which ends either in a list of rewards to show or in a refusal, after
 * which the player's record is fetched anew.
 */
import { html } from "lit-html";
import { claimDailyReward } from "#actions/claimDailyReward";
import { showBox } from "#core/screen/showBox";
import { fetchPlayer } from "#core/server/fetchPlayer";
import type { Found } from "#models/OpenedItem";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { dailyRewardTab } from "#templates/views/tasks/DailyRewardView";
import { CountdownView } from "#ui/CountdownView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { time } from "#utils/DateUtil";

/** The daily chest, and a link to better ones. */
export class DailyRewardView extends View {
  protected override taps = { ".currentChest": () => this.claimDailyReward() };
  /**
   * One countdown serves every drawing of the view; `content` only gives it the time to run to.
   */
  private readonly countdown = this.addChild(new CountdownView({ ended: this.redraw }));

  constructor(private readonly options: { model: UserModel }) {
    super("dailyRewardView singleColumn");
    const { model } = options;
    this.listenTo(model, "change:daily_reward_next_chest", this.redraw);
    this.listenTo(model, "change:daily_reward_next_timestamp", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const readyAt = this.getReadyAt();
    return dailyRewardTab({
      chest: model.get("daily_reward_next_chest"),
      countdown: readyAt === undefined ? undefined : this.countdown.to(readyAt),
      calibrator: ownedItem(model, "kings_calibrator_message_item"),
    });
  }

  /** The time when the chest can be opened. Undefined: it can be opened now. */
  private getReadyAt(): number | undefined {
    const readyAt = this.options.model.get("daily_reward_next_timestamp");
    // A time that has just come counts as open: when it is 1000, a `readyAt` of 1000 gives
    // undefined, and 1001 gives 1001.
    return readyAt !== undefined && readyAt > time() ? readyAt : undefined;
  }

  private claimDailyReward(): void {
    const showReward = (found: readonly Found[]) => {
      this.render();
      showRewards("Claimed Daily Reward!", found);
    };
    claimDailyReward({
      message: "Claiming...",
      // The reply lists objects, but `showReward` takes pairs, the id first: two pieces of an item
      // become `[item_id, 2]`.
      success: ({ items }) => showReward(items.map(({ item_id, quantity }) => [item_id, quantity])),
      withoutReply: showReward,
      refused: () => {
        showBox(html`You have already claimed<br>today's daily reward.`, "");
        // The chest still looks as if it could be opened, because the player's record is old.
        fetchPlayer();
      },
    });
  }
}
