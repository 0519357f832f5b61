/*
 * Decides when the Dragonshard banner is on, feeds it the player's eggs and shards, and explains
 * the event in a box when the title is tapped. Both the check and the display use the same two
 * item types.
 */
import { showBox } from "#core/screen/showBox";
import { dragonShardOf } from "#models/events/dragonShard";
import { ownedItem } from "#models/ownedItem";
import { dragonShardBanner } from "#templates/views/camp_banners/dragonShard";
import type { Banner } from "#views/camp_banners/banner";

const EGG = "dragonshard_egg_convertible";
const SHARD = "dragonshard_stat_item";

/** The banner stays after the event's end for players who still have something to crack or to spend. */
export const dragonShard: Banner = {
  // Without event data the banner is off, whatever the bag holds. With an inactive event and one
  // egg left, the bracket is `false || true`, so the banner stays.
  isOn(user) {
    const event = dragonShardOf(user);
    const bag = user.getInventory();
    return (
      event !== undefined && (event.is_active || bag.hasItemByType(EGG) || bag.hasItemByType(SHARD))
    );
  },
  show: user => dragonShardBanner({ egg: ownedItem(user, EGG), shard: ownedItem(user, SHARD) }),
  taps: {
    ".dragonShardBannerContainer": () =>
      showBox(
        "Dragonshard Event",
        "Hunt mice throughout Duvidaz to find Dragonshard Eggs. Crack them open to find Dragonshards which can be spent in the shops for spicy rewards!",
        { showCloseButton: true },
      ),
  },
};
