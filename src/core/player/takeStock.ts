import { playing } from "#core/player/playing";

/**
 * What the player has, and how things stand with them. It costs nothing to remember it: these records are never changed,
 * only replaced. `#core/player/compareStock` tells what has become of it.
 */
export function takeStock() {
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

export type Stock = ReturnType<typeof takeStock>;

/** An item's id or type → how many more of it, or fewer if the number is negative. */
export type Bag = Readonly<Record<string, number>>;
