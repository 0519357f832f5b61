import type { MessageBoxOptions } from "#core/Dispatcher";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { Found } from "#models/OpenedItem";
import { type ItemReward, itemRewards } from "#ui/itemRewards";
import type { Content } from "#utils/markup";

/**
 * Shows what the player has got, below a title such as "You crafted:". An empty list: after a lost answer and a
 * hunt nobody can tell the one's things from the other's.
 */
export const showRewards = (
  title: Content,
  found: readonly Found[],
  more?: MessageBoxOptions,
): void =>
  showBox(
    title,
    found.length > 0 ? itemRewards(rewardsOf(found)) : "Whatever it brought is in your inventory.",
    more,
  );

/** Shows what the player has now and hadn't before, where the server's own words about it are lost. */
export function showGains(gains: readonly Found[], isMixed = false): void {
  if (isMixed) showRewards("Done!", []);
  else if (gains.length > 0) showRewards("You found the following:", gains);
}

/**
 * The same things for a box that says more: `itemRewards` draws them. Items that the catalogue doesn't know
 * are left out.
 */
export const rewardsOf = (found: readonly Found[]): (ItemReward & { quantity: number })[] =>
  found.flatMap(([type, quantity]) => {
    const item = globals.objectFactory.getItem(type);
    return item
      ? [{ thumbnail: item.get("thumbnail"), name: item.get("name"), quantity: Number(quantity) }]
      : [];
  });

/** Adds up a reply that names an item several times: one entry for each, where it first appeared. */
export function addUp(found: readonly Found[]): Found[] {
  const sums = new Map<string | number, number>();
  for (const [item, quantity] of found) sums.set(item, (sums.get(item) ?? 0) + Number(quantity));
  return [...sums];
}
