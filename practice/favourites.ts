import type { Player } from "./player";

/** Marks a saved setup as the armed one, as long as the trap is still the same. */
export function markFavourite(player: Player): void {
  const { trap } = player;
  const favourites = player.user.trap_favourite;
  const setup = favourites.favourite_traps[favourites.current_favourite ?? ""];
  const isArmed =
    setup &&
    setup.skin_id === trap.weapon_skin_item_id &&
    (["weapon_id", "base_id", "trinket_id", "bait_id"] as const).every(
      part => setup[part] === trap[part],
    );
  if (!isArmed) favourites.current_favourite = null;
}

/** Adds room for one more setup. */
export function addSlot({ user }: Player): void {
  const favourites = user.trap_favourite;
  favourites.favourite_traps[favourites.max_trap_favourite_slots] = null;
  favourites.max_trap_favourite_slots += 1;
}
