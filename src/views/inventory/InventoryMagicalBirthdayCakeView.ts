import { claimReward } from "#actions/claimReward";
import { watchBag } from "#actions/watchBag";
import { showBox } from "#core/screen/showBox";
import { type Flag, isYes } from "#models/Model";
import { birthdayCake } from "#templates/views/inventory/InventoryMagicalBirthdayCakeView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";

export interface MagicalBirthdayCake {
  /** The cake's candles burn. */
  can_claim?: Flag;
  /** The day when the candles burn again, in words. */
  cake_claim_date?: string;
  /** The cheese that the player gets for blowing out the candles. */
  sb_earned?: number;
}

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
    if (!isYes(this.cake.can_claim)) {
      showBox(
        "Blow candles",
        "No candles are lit! They will be lit on your next Zanderfell Anniversary!",
      );
      return;
    }
    // The player's record says nothing of the cake: what it grants is there, or isn't.
    const bag = watchBag();
    const isWaiting = () => bag.listGains().length === 0;
    claimReward<MagicalBirthdayCake>("action/magicalbirthdaycake", isWaiting, {
      data: { action: "blow_candles" },
      message: "Blowing candles...",
      refusal: "Can't Blow Candle",
      refusalText: "Something went wrong?",
      success: (cake, gains) => {
        this.cake = cake ?? { can_claim: false };
        this.render();
        showRewards(
          "You blew your candles and earned:",
          cake ? [["super_brie_cheese", Number(cake.sb_earned ?? 0)]] : gains,
        );
      },
    });
  }
}
