import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { type Flag, isYes } from "#models/Model";
import { birthdayCake } from "#templates/views/inventory/InventoryMagicalBirthdayCakeView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";

export interface MagicalBirthdayCake {
  /** Its candles burn. */
  can_claim?: Flag;
  /** When they burn again, in words. */
  cake_claim_date?: string;
  /** In the reply of whoever has blown them out. */
  sb_earned?: number;
}

/** On the cake's page: once a year it grants a wish, which is cheese. */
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
    runAction<MagicalBirthdayCake>("action/magicalbirthdaycake", {
      data: { action: "blow_candles" },
      message: "Blowing candles...",
      refusal: "Can't Blow Candle",
      refusalText: "Something went wrong?",
      success: cake => {
        this.cake = cake;
        this.render();
        showRewards("You blew your candles and earned:", [
          ["super_brie_cheese", Number(cake.sb_earned ?? 0)],
        ]);
      },
    });
  }
}
