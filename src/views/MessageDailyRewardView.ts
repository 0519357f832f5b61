/*
 * Claims the daily reward and shows each step of it in one box. The `chest` field is the whole
 * state of the drawing: a tap moves it from closed to opening, and the claim's outcome moves it on
 * to opened or already claimed, or back to closed. If the find includes prize credits, a toaster
 * also points to the King's Cart until the box closes.
 */
import { claimDailyReward } from "#actions/claimDailyReward";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { globals } from "#globals";
import type { Found } from "#models/OpenedItem";
import type { UserModel } from "#models/UserModel";
import { type Chest, dailyReward } from "#templates/views/MessageDailyRewardView";
import { rewardsOf } from "#ui/rewards";
import { View } from "#ui/View";

const PRIZE_CREDIT = "prize_credit_stat_item";
/** The price of the cheapest thing on the King's Cart, in King's Credits. */
const MIN_CREDITS = 3;

/** The chest that waits for the player once a day. */
export class MessageDailyRewardView extends View {
  protected override taps = {
    ".chestImageContainer, .tapToOpen": this.onChestImageContainerClicked,
    ".okButton": () => this.close(),
  };
  private chest: Chest;

  constructor(private readonly options: { model: UserModel }) {
    super("messageDailyRewardView");
    this.chest = { state: "closed", number: options.model.get("daily_reward_next_chest") };
  }

  protected override content() {
    return dailyReward(this.chest);
  }

  protected override onClose(): void {
    Dispatcher.trigger("ui.hideToaster");
  }

  private async onChestImageContainerClicked(): Promise<void> {
    const { chest } = this;
    // Taps during the opening or after it are ignored, so one chest sends one claim at a time.
    if (chest.state !== "closed") return;
    // The spread keeps the chest's number, so the same chest stays in the picture; the closed
    // state remains in `chest` for going back to.
    this.show({ ...chest, state: "opening" });
    await claimDailyReward({
      isOnTop: true,
      success: ({ items }) =>
        this.onDailyRewardClaimed(items.map(({ item_id, quantity }) => [item_id, quantity])),
      withoutReply: gains => this.onDailyRewardClaimed(gains),
      refused: () => this.show({ state: "alreadyClaimed" }),
    });
    // Without an answer the player can try again.
    if (this.chest.state === "opening") this.show(chest);
  }

  private onDailyRewardClaimed(found: readonly Found[]): void {
    // The phone's notice about the next reward needs a new time.
    Session.scheduleNotifications();
    this.show({ state: "opened", rewards: rewardsOf(found) });
    // Found items are looked up by whatever key the answer uses, so they are compared by type; an
    // unknown item gives undefined and doesn't match.
    const typeOf = (item: string | number) => globals.objectFactory.getItem(item)?.get("type");
    if (found.some(([item]) => typeOf(item) === PRIZE_CREDIT)) this.showPrizeCredits();
  }

  private showPrizeCredits(): void {
    // The box may have been closed while the claim was running. Closing is what hides the toaster,
    // so one shown after that would not be taken away by this view.
    if (this.isClosed) return;
    const quantity = this.options.model.getInventory().getNumOfItemByType(PRIZE_CREDIT);
    // With 2 credits the player is invited to browse, with 3 or more to spend.
    const action = quantity < MIN_CREDITS ? "Browse King's Cart" : "Go spend some!";
    Dispatcher.trigger("ui.showToaster", {
      config: { href: "#/kingscart", item_type: PRIZE_CREDIT, quantity, action },
    });
  }

  /**
   * Every change of state goes through here, so the field and the drawing stay in step.
   */
  private show(chest: Chest): void {
    this.chest = chest;
    this.render();
  }
}
