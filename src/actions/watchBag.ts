import { findOut, isLost } from "#actions/findOut";
import type { Reward } from "#actions/openItem";
import { getHunter } from "#core/player/getHunter";
import type { ErrorRecord } from "#core/RESTClient";
import { fetchPlayer } from "#core/server/fetchPlayer";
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
 * For the `failed` of an action that makes new things out of others: if the answer is lost, the player's bag tells
 * what has come, and `show` gets it. When nothing was done, or nobody knows, the player reads so. `done`: "was opened".
 */
export function watchBag(
  done: string,
  show: (rewards: Reward[]) => void,
): (record: ErrorRecord) => unknown {
  const before = countItems();
  const findWhatCame = async () => {
    const hasChanged = await findOut({ what: "anything", done }, async () =>
      (await fetchPlayer()) ? !isEqual(countItems(), before) : undefined,
    );
    if (hasChanged) show(listNewItems(before));
  };
  return record => isLost(record) && findWhatCame();
}

const listNewItems = (before: Bag): Reward[] =>
  Object.entries(countItems()).flatMap(([id, count = 0]) => {
    const quantity = count - (before[Number(id)] ?? 0);
    const type = globals.objectFactory.getItem(id)?.get("type");
    return type && quantity > 0 ? [{ type, quantity }] : [];
  });
