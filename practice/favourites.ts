import type { Player } from "./player";

/** Ids of the items, and the name that the player gave them. */
export interface Setup {
  weapon_id: number | null;
  base_id: number | null;
  trinket_id: number | null;
  skin_id: number | null;
  bait_id: number | null;
  name: string;
}

export interface Favourites {
  /** By slots, counted from 0; null: a free one. */
  favourite_traps: Record<string, Setup | null>;
  current_favourite: number | null;
  max_trap_favourite_slots: number;
}

export const favouritesOf = ({ user }: Player): Favourites =>
  user.trap_favourite as unknown as Favourites;

/** The mark stays on a saved setup only as long as the trap is still that one. */
export function markFavourite(player: Player): void {
  const { trap } = player;
  const favourites = favouritesOf(player);
  const setup = favourites.favourite_traps[favourites.current_favourite ?? ""];
  const isArmed =
    setup?.skin_id === trap.weapon_skin_item_id &&
    (["weapon_id", "base_id", "trinket_id", "bait_id"] as const).every(
      part => setup[part] === trap[part],
    );
  if (!isArmed) favourites.current_favourite = null;
}
