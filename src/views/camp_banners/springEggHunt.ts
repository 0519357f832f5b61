/*
 * Shows the egg hunt's banner where the player's location has eggs, and gathers what it displays
 * from the event and the inventory. The check and the display find the eggs through the same
 * helper, so they agree on what counts as this location.
 */
import {
  readSpringEggHunt,
  type SpringEggHunt,
  springEggHuntOf,
} from "#models/events/springEggHunt";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { springEggHuntBanner } from "#templates/views/camp_banners/springEggHunt";
import { armButton } from "#ui/armButton";
import { SHOVEL } from "#vars/gameItems";
import type { Banner } from "#views/camp_banners/banner";
import { DateCountdownMiniView } from "#views/DateCountdownMiniView";

const CHARMS = ["eggstra_trinket", "eggstra_charge_trinket"];

export const springEggHunt: Banner = {
  isOn(user) {
    const event = springEggHuntOf(user);
    return Boolean(
      event?.is_easter && event.is_chocolate_shop_open && eggsHere(event, user).length > 0,
    );
  },
  show(user, place) {
    const event = springEggHuntOf(user) ?? readSpringEggHunt({});
    const isShutdown = event.is_shutdown_enabled;
    const eggs = eggsHere(event, user);
    return springEggHuntBanner({
      countdown: place(new DateCountdownMiniView(event)),
      isShutdown,
      hasDetector: user.getInventory().hasItemByType("egg_detector_message_item"),
      found: eggs.filter(egg => egg.is_found).length,
      total: eggs.length,
      chocolate: ownedItem(user, "chocolatium_stat_item"),
      shovel: ownedItem(user, SHOVEL),
      charms: CHARMS.map(type => {
        // Two quantities are in play. The button gets the owned number, or 0 during the shutdown;
        // the panel gets the event's own. With 5 owned and 12 in `event.items`, the button is made
        // for 5 and the panel says 12. The last `quantity` must stay after the spread, or the
        // owned number would win.
        const item = ownedItem(user, type);
        return {
          ...item,
          button: armButton(isShutdown ? { ...item, quantity: 0 } : item),
          quantity: event.items[type] ?? 0,
        };
      }),
    });
  },
};

/**
 * A location without an entry gives an empty list, which switches the banner off.
 */
function eggsHere({ eggs }: SpringEggHunt, user: UserModel) {
  const here = user.getPlaceType();
  return Object.values(eggs.find(each => each.type === here)?.eggs ?? {});
}
