/*
 * Turns a calibrator record into the summary of its three categories. The view only reads the
 * record; changes are made on the screens its rows link to.
 */
import { globals } from "#globals";
import {
  GIFTS,
  isUnlocked,
  type KingsCalibratorRecord,
  listCalibratorRewards,
} from "#models/KingsCalibrator";
import { calibrator } from "#templates/views/inventory/InventoryKingsCalibratorView";
import { View } from "#ui/View";

/** The part of the calibrator's page about the daily chests, with links to change them. */
export class InventoryKingsCalibratorView extends View {
  constructor(private readonly record: KingsCalibratorRecord) {
    super("kingsCalibrator");
  }

  protected override content() {
    const { record } = this;
    // Without a record the view stays empty instead of failing on the fields below.
    if (!record) return [];
    const { selectedCheese, unlockedGold, unlockedSendGift, unlockedClaimGift } = record;
    // The number of gifts to send alone decides whether gifts count as upgraded: when it equals
    // GIFTS, the row says "No Upgrades".
    return calibrator({
      cheese: globals.objectFactory.getItem(selectedCheese, "bait")?.attributes,
      gold: unlockedGold,
      isGoldComplete: isFullyUpgraded(record, "gold"),
      gifts:
        unlockedSendGift === GIFTS
          ? undefined
          : { send: unlockedSendGift, claim: unlockedClaimGift },
      areGiftsComplete: isFullyUpgraded(record, "gift"),
    });
  }
}

/**
 * Complete means that each reward listed for the category has its slot unlocked. An empty list
 * also passes, as every() is true for it.
 */
const isFullyUpgraded = (record: KingsCalibratorRecord, category: string): boolean =>
  Boolean(record?.unlocked) &&
  listCalibratorRewards(record, category).every(({ slot }) => isUnlocked(record, slot));
