import { getHunter } from "#core/player/getHunter";
import { globals } from "#globals";
import type { Gain } from "#models/OpenedItem";

/** An item's id → how many. */
const countItems = (): Map<number, number> =>
  new Map(
    getHunter()
      .getInventory()
      .models.map(entry => [entry.get("item_id"), entry.get("quantity")]),
  );

/**
 * Remembers what the player owns. Returns a function that tells what has happened to it since, so that
 * `runOrFindOut` knows whether things were made out of others.
 */
export function watchBag() {
  const before = countItems();
  const gainOf = (id: number, now: Map<number, number>) =>
    (now.get(id) ?? 0) - (before.get(id) ?? 0);
  return {
    /** `items`: item type → number. */
    hasSpent(items: Record<string, number>): boolean {
      const now = countItems();
      return Object.entries(items).every(([type, quantity]) => {
        const id = globals.objectFactory.getItem(type)?.get("item_id") ?? 0;
        return gainOf(id, now) <= -quantity;
      });
    },
    listGains(): Gain[] {
      const now = countItems();
      return [...now.keys()].flatMap(id => {
        const quantity = gainOf(id, now);
        const type = quantity > 0 && globals.objectFactory.getItem(id)?.get("type");
        return type ? [{ type, quantity }] : [];
      });
    },
  };
}
