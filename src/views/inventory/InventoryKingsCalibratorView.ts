import { globals } from "#globals";
import { isUnlocked, type KingsCalibratorRecord, rewardsOf } from "#models/KingsCalibrator";
import { calibrator } from "#templates/views/inventory/InventoryKingsCalibratorView";
import { View } from "#ui/View";

/** So many gifts a day everybody may send. */
const GIFTS = 15;

/** On the calibrator's page: how the daily chests stand, and the ways to change them. */
export class InventoryKingsCalibratorView extends View {
  constructor(private readonly record: KingsCalibratorRecord) {
    super("kingsCalibrator");
  }

  protected override content() {
    const { selectedCheese, unlockedGold, unlockedSendGift, unlockedClaimGift } = this.record;
    return calibrator({
      cheese: globals.objectFactory.getItem(selectedCheese, "bait")?.attributes,
      gold: unlockedGold,
      isGoldComplete: this.isFullyUpgraded("gold"),
      gifts:
        Number(unlockedSendGift) === GIFTS
          ? undefined
          : { send: unlockedSendGift, claim: unlockedClaimGift },
      areGiftsComplete: this.isFullyUpgraded("gift"),
    });
  }

  private isFullyUpgraded(category: string): boolean {
    return (
      this.record.unlocked !== null &&
      rewardsOf(this.record, category).every(({ slot }) => isUnlocked(this.record, slot))
    );
  }
}
