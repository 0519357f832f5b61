import { Dispatcher } from "#core/Dispatcher";
import { kingsGiveawayOf } from "#models/events/kingsGiveaway";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { kingsGiveawayBanner } from "#templates/views/camp_banners/kingsGiveaway";
import { openPopup } from "#ui/openPopup";
import type { Banner } from "#views/camp_banners/banner";

const KEY = "kings_prize_key_stat_item";

/** The player has looked at the packs: the banner stays until they leave the camp, and tells of the end. */
let isInUse = false;

/** The last keys also open packs after the event's end. */
function isOver(user: UserModel): boolean {
  const { kings_giveaway_active, kings_giveaway_is_shutdown } = kingsGiveawayOf(user);
  const isShut = !kings_giveaway_active || kings_giveaway_is_shutdown;
  return isShut && ownedItem(user, KEY).quantity === 0;
}

export const kingsGiveaway: Banner = {
  isOn: user =>
    ownedItem(user, KEY).id !== undefined &&
    (isInUse || (kingsGiveawayOf(user).kings_giveaway_active && !isOver(user))),
  show: user => kingsGiveawayBanner(ownedItem(user, KEY), isOver(user)),
  taps: {
    ".kingsGiveawayContainer": () => {
      isInUse = true;
      Dispatcher.once("ui.leaveScreen", () => {
        isInUse = false;
      });
      openPopup(async () => (await import("#views/MessagePrizePackView")).makePrizePacks());
    },
  },
};
