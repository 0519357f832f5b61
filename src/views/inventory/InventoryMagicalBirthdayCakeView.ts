/*
 * Shows the cake and sends the request to blow out its candles. The cake record decides both what
 * is drawn and whether a tap sends anything. Each newer record from the server replaces it, so
 * after a successful claim the page shows the new state.
 */
import { showBox } from "#core/screen/showBox";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { type MagicalBirthdayCake, readBirthdayCake } from "#models/MagicalBirthdayCake";
import { birthdayCake } from "#templates/views/inventory/InventoryMagicalBirthdayCakeView";
import { showGains, showRewards } from "#ui/rewards";
import { View } from "#ui/View";

/** The part of the cake's page with its candles: once a year the player blows them out and gets cheese. */
export class InventoryMagicalBirthdayCakeView extends View {
  protected override taps = { ".blowCandleButton": () => this.blow() };

  /**
   * Not readonly: blow() puts the server's newer record here.
   */
  constructor(private cake: MagicalBirthdayCake) {
    super("birthdayCake card");
  }

  protected override content() {
    return birthdayCake(this.cake);
  }

  /**
   * An unlit cake is answered with a box, and no request is made.
   */
  private blow(): void {
    if (!this.cake.can_claim) {
      showBox(
        "Blow candles",
        "No candles are lit! They will be lit on your next Zanderfell Anniversary!",
      );
      return;
    }
    // The record has to be stored before render(), because content() reads it from the field.
    const show = (cake: MagicalBirthdayCake) => {
      this.cake = cake;
      this.render();
    };
    runAction("action/magicalbirthdaycake", {
      read: readBirthdayCake,
      data: { action: "blow_candles" },
      message: "Blowing candles...",
      refusal: "Can't Blow Candle",
      refusalText: "Something went wrong?",
      // The cake is redrawn before the rewards appear, so the new state is already behind them.
      success: cake => {
        show(cake);
        showRewards("You blew your candles and earned:", [["super_brie_cheese", cake.sb_earned]]);
      },
      // Looks the cake up again: one that can no longer be claimed means the candles were blown
      // out. If the lookup brings nothing, the result is falsy and the page stays as it was.
      proof: async () => {
        const cake = await lookUp("get/magicalbirthdaycake/me", readBirthdayCake);
        if (cake) show(cake);
        return cake && !cake.can_claim;
      },
      withoutReply: showGains,
    });
  }
}
