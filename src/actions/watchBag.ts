import { findOut } from "#actions/findOut";
import type { Reward } from "#actions/openItem";
import { fetchPlayer } from "#core/fetchPlayer";
import { getHunter } from "#core/getHunter";
import { globals } from "#globals";
import { isEqual } from "#utils/ObjectUtil";

/** Item id → how many the player has. */
type Bag = Record<number, number | undefined>;

const countItems = (): Bag =>
  Object.fromEntries(
    getHunter()
      .getInventory()
      .models.map(entry => [entry.get("item_id"), Number(entry.get("quantity") ?? 0)]),
  );

/**
 * Called before an action that makes new things out of others. If its answer is lost, the function returned tells
 * what has come; nothing when it wasn't done, or nobody knows: then the player has read so. `done`: "was opened".
 */
export function watchBag(): (done: string) => Promise<Reward[] | undefined> {
  const before = countItems();
  return async done => {
    const hasChanged = await findOut({ what: "anything", done }, async () =>
      (await fetchPlayer()) ? !isEqual(countItems(), before) : undefined,
    );
    return hasChanged ? listNewItems(before) : undefined;
  };
}

const listNewItems = (before: Bag): Reward[] =>
  Object.entries(countItems()).flatMap(([id, count = 0]) => {
    const quantity = count - (before[Number(id)] ?? 0);
    const type = globals.objectFactory.getItem(id)?.get("type");
    return type && quantity > 0 ? [{ type, quantity }] : [];
  });
