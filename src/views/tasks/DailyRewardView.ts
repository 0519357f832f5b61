import { html } from "lit-html";
import { claimReward } from "#actions/claimReward";
import { showBox } from "#core/screen/showBox";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { dailyRewardTab } from "#templates/views/tasks/DailyRewardView";
import { CountdownView } from "#ui/CountdownView";
import { type Found, showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { time } from "#utils/DateUtil";
import { type List, toList } from "#utils/ObjectUtil";

interface ClaimReply {
  items?: List<{ item_id: number; quantity: number }>;
}

/** The daily chest, and a link to better ones. */
export class DailyRewardView extends View {
  protected override taps = { ".currentChest": () => this.claimDailyReward() };
  private readonly countdown = this.addChild(new CountdownView({ ended: this.redraw }));

  constructor(private readonly options: { model: UserModel }) {
    super("dailyRewardView");
    const { model } = options;
    this.listenTo(model, "change:daily_reward_next_chest", this.redraw);
    this.listenTo(model, "change:daily_reward_next_timestamp", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const readyAt = model.get("daily_reward_next_timestamp") ?? 0;
    return dailyRewardTab({
      chest: model.get("daily_reward_next_chest") ?? 1,
      countdown: readyAt > time() ? this.countdown.to(readyAt) : undefined,
      calibrator: ownedItem(model, "kings_calibrator_message_item"),
    });
  }

  private claimDailyReward(): void {
    const isWaiting = () => (this.options.model.get("daily_reward_next_timestamp") ?? 0) <= time();
    claimReward<ClaimReply>("action/claimdailyreward", isWaiting, {
      success: (reply, gains) => {
        this.render();
        const items = toList(reply?.items).map(
          ({ item_id, quantity }): Found => [item_id, quantity],
        );
        showRewards("Claimed Daily Reward!", reply ? items : gains);
      },
      refused: () => {
        showBox(html`You have already claimed<br>today's daily reward.`, "");
        // The chest still looks as if it could be opened, because the player's record is old.
        fetchPlayer();
      },
    });
  }
}
