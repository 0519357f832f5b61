import { claimReward } from "#actions/claimReward";
import { watchBag } from "#actions/watchBag";
import { showBox } from "#core/screen/showBox";
import { type MagicalBirthdayCake, readBirthdayCake } from "#models/MagicalBirthdayCake";
import { birthdayCake } from "#templates/views/inventory/InventoryMagicalBirthdayCakeView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";

/** The part of the cake's page with its candles: once a year the player blows them out and gets cheese. */
export class InventoryMagicalBirthdayCakeView extends View {
  protected override taps = { ".blowCandleButton": () => this.blow() };

  constructor(private cake: MagicalBirthdayCake) {
    super("birthdayCake card");
  }

  protected override content() {
    return birthdayCake(this.cake);
  }

  private blow(): void {
    if (!this.cake.can_claim) {
      showBox(
        "Blow candles",
        "No candles are lit! They will be lit on your next Zanderfell Anniversary!",
      );
      return;
    }
    // The player's record says nothing of the cake: what it grants is there, or isn't.
    const bag = watchBag();
    const isWaiting = () => bag.listGains().length === 0;
    claimReward("action/magicalbirthdaycake", isWaiting, {
      read: readBirthdayCake,
      data: { action: "blow_candles" },
      message: "Blowing candles...",
      refusal: "Can't Blow Candle",
      refusalText: "Something went wrong?",
      success: (cake, gains) => {
        this.cake = cake ?? readBirthdayCake({});
        this.render();
        showRewards(
          "You blew your candles and earned:",
          cake ? [["super_brie_cheese", cake.sb_earned]] : gains,
        );
      },
    });
  }
}
