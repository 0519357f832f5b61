import { Gifts } from "#core/player/Gifts";
import { getPlayer } from "#core/player/getPlayer";
import { goTo } from "#core/screen/goTo";
import { globals } from "#globals";
import type { SendableGift } from "#models/GiftRecords";
import { GOLD } from "#models/ownedItem";
import { giftChoice, type Offer } from "#templates/views/social/GiftsView";
import { View } from "#ui/View";

interface Options {
  gifts: readonly SendableGift[];
  numUnclaimedGifts: number;
  /** The number of free gifts that the player may still send today. */
  numGiftsSendable: number;
}

/** The choice of a gift. The next page asks for the friend. */
export class GiftSelectView extends View {
  protected override taps = {
    ".selectButton": ({ dataset }: HTMLElement) => this.onSendGiftSelected(Number(dataset.index)),
  };

  constructor(private readonly options: Options) {
    super("giftSelectView screen singleColumn");
  }

  protected override content() {
    const offers = this.options.gifts.flatMap((gift, index) => describe(gift, index) ?? []);
    return giftChoice({
      numUnclaimed: this.options.numUnclaimedGifts,
      numSendable: this.options.numGiftsSendable,
      free: offers.filter(({ cost }) => cost === undefined),
      paid: offers.filter(({ cost }) => cost !== undefined),
    });
  }

  private onSendGiftSelected(index: number): void {
    const gift = this.options.gifts[index];
    if (!gift) return;
    Gifts.select(gift);
    goTo("gifts/send");
  }
}

/** A gift to choose. Undefined if it costs something that can't be asked for here. */
function describe({ type, qty, cost, title_id }: SendableGift, index: number): Offer | undefined {
  const offer = { index, type, quantity: qty };
  const title = globals.objectFactory.getTitle(title_id);
  if (title && title.getRank() > (getPlayer().getTitle()?.getRank() ?? 0))
    return { ...offer, missingTitle: title.get("name") };
  const costs = Object.keys(cost);
  if (cost[GOLD] === undefined) return costs.length === 1 ? undefined : offer;
  return costs.length === 1 ? { ...offer, cost: cost[GOLD] } : undefined;
}
