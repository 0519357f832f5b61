import { eventFinder, SPRING_EGG_HUNT } from "#models/EventData";
import { anything, byKey, list, number, optional, type Read, record, text, yes } from "#utils/read";

const egg = {
  is_found: yes,
  /** Tells where to look for the egg. */
  hint: text,
};
export type SpringEgg = Read<typeof egg>;

export const readSpringEggHunt = record({
  is_easter: yes,
  is_chocolate_shop_open: yes,
  is_shutdown_enabled: yes,
  start_date: optional(text),
  end_date: optional(text),
  /** Counts of the event's two charms, by type. */
  items: byKey(number),
  /** The eggs of each location, with its type. */
  eggs: list({ type: text, eggs: byKey(egg) }),
  /** Eggs of the mice that roam the kingdom, of rare occasions, and hidden in the screens. */
  recalibration_eggs: byKey(egg),
  eggs_unique: byKey(egg),
  eggs_interface: byKey(egg),
  /** Egg type → true while the egg is hidden on its screen. */
  can_see_interface_eggs: byKey(anything),
  /** The shelves of the chocolate shop, each unlocked after the one before. */
  shop_shelf_data: list({
    shelf_unlock_cost: number,
    items_for_sale: list({ item_type: text, cost: number }),
    rewards: list({ item_type: text, minQty: number }),
  }),
  /** The index of the highest open shelf. */
  current_shelf: number,
  next_shelf_progress: number,
  next_shelf_cost: number,
  can_unlock_next_shelf: yes,
});
export type SpringEggHunt = Read<typeof readSpringEggHunt>;
export const springEggHuntOf = eventFinder(SPRING_EGG_HUNT, readSpringEggHunt);
