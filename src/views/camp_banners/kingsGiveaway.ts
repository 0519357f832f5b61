import { KINGS_GIVEAWAY_ACTIVE, KINGS_GIVEAWAY_SHUTDOWN } from "#models/EventData";
import { ownedItem } from "#models/ownedItem";
import { kingsGiveawayBanner } from "#templates/views/camp_banners/kingsGiveaway";
import { openPopup } from "#ui/openPopup";
import type { Banner } from "#views/camp_banners/banner";

const KEY = "kings_prize_key_stat_item";

/** The banner stays after the event's end until the last key is used. */
export const kingsGiveaway: Banner = {
  isOn(events, user) {
    const { id, quantity } = ownedItem(user, KEY);
    const isOver = events[KINGS_GIVEAWAY_SHUTDOWN] && quantity === 0;
    return Boolean(id && events[KINGS_GIVEAWAY_ACTIVE] && !isOver);
  },
  show: (_events, user) => kingsGiveawayBanner(ownedItem(user, KEY)),
  taps: {
    ".kingsGiveawayContainer": () =>
      openPopup(
        async () => new (await import("#views/MessagePrizePackView")).MessagePrizePackView(),
      ),
  },
};
