import { globals } from "#globals";
import {
  isUnlocked,
  type KingsCalibratorRecord,
  listCalibratorRewards,
} from "#models/KingsCalibrator";
import { calibrator } from "#templates/views/inventory/InventoryKingsCalibratorView";
import { View } from "#ui/View";

/** The number of gifts that every player may send in a day. */
const GIFTS = 15;

/** The part of the calibrator's page about the daily chests, with links to change them. */
export class InventoryKingsCalibratorView extends View {
  /** `record`: undefined when there is nothing to change. */
  constructor(private readonly record: KingsCalibratorRecord | undefined) {
    super("kingsCalibrator");
  }

  protected override content() {
    const { record } = this;
    if (!record) return [];
    const { selectedCheese, unlockedGold, unlockedSendGift, unlockedClaimGift } = record;
    return calibrator({
      cheese: globals.objectFactory.getItem(selectedCheese, "bait")?.attributes,
      gold: unlockedGold,
      isGoldComplete: isFullyUpgraded(record, "gold"),
      gifts:
        Number(unlockedSendGift ?? GIFTS) === GIFTS
          ? undefined
          : { send: unlockedSendGift, claim: unlockedClaimGift },
      areGiftsComplete: isFullyUpgraded(record, "gift"),
    });
  }
}

const isFullyUpgraded = (record: KingsCalibratorRecord, category: string): boolean =>
  Boolean(record.unlocked) &&
  listCalibratorRewards(record, category).every(({ slot }) => isUnlocked(record, slot));
