import { getHunter } from "#core/player/getHunter";
import { globals } from "#globals";
import type { Gain } from "#models/OpenedItem";

/** Type of an item → how many. */
type Items = Record<string, number>;

const countItems = (): Items =>
  Object.fromEntries(
    getHunter()
      .getInventory()
      .models.flatMap(entry => {
        const type = globals.objectFactory.getItem(entry.get("item_id"))?.get("type");
        return type ? [[type, entry.get("quantity")]] : [];
      }),
  );

/**
 * Remembers what the player owns. Returns a function that tells what has happened to it since, so that
 * `runOrFindOut` knows whether things were made out of others.
 */
export function watchBag() {
  const before = countItems();
  const gainOf = (type: string, now: Items) => (now[type] ?? 0) - (before[type] ?? 0);
  return {
    hasSpent(items: Items): boolean {
      const now = countItems();
      return Object.entries(items).every(([type, quantity]) => gainOf(type, now) <= -quantity);
    },
    listGains(): Gain[] {
      const now = countItems();
      return Object.keys(now).flatMap(type => {
        const quantity = gainOf(type, now);
        return quantity > 0 ? [{ type, quantity }] : [];
      });
    },
  };
}
