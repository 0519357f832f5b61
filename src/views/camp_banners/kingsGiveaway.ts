import { kingsGiveawayOf } from "#models/events/kingsGiveaway";
import { ownedItem } from "#models/ownedItem";
import { kingsGiveawayBanner } from "#templates/views/camp_banners/kingsGiveaway";
import { openPopup } from "#ui/openPopup";
import type { Banner } from "#views/camp_banners/banner";

const KEY = "kings_prize_key_stat_item";

/** The banner stays after the event's end until the last key is used. */
export const kingsGiveaway: Banner = {
  isOn(user) {
    const event = kingsGiveawayOf(user);
    const { id, quantity } = ownedItem(user, KEY);
    const isOver = event.kings_giveaway_is_shutdown && quantity === 0;
    return Boolean(id && event.kings_giveaway_active && !isOver);
  },
  show: user => kingsGiveawayBanner(ownedItem(user, KEY)),
  taps: {
    ".kingsGiveawayContainer": () =>
      openPopup(
        async () => new (await import("#views/MessagePrizePackView")).MessagePrizePackView(),
      ),
  },
};
