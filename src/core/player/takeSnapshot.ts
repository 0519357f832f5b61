import { playing } from "#core/player/playing";

/**
 * The player's record, trap and bag as they are now. It costs nothing to keep them: these records are never
 * changed, only replaced. `#core/player/compareSnapshots` tells what has changed since.
 */
export function takeSnapshot() {
  const { user } = playing;
  return (
    user && {
      user,
      record: user.attributes,
      trap: user.getTrap().attributes,
      items: user.getInventory().rows,
    }
  );
}

export type Snapshot = ReturnType<typeof takeSnapshot>;

/** A change of the player's bag: an item's id or type → how many more, or fewer if the number is negative. */
export type BagChange = Readonly<Record<string, number>>;
