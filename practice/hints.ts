import { findPrey } from "./here";
import type { Visit } from "./place";
import { owned } from "./player";
import { isWorth } from "./titles";
import { chanceToCatch, countHooks, measureTrap } from "./trap";

/** Slots of the trap for which the server has advice. */
const SLOTS = {
  bait: "bait_id",
  base: "base_id",
  weapon: "weapon_id",
  trinket: "trinket_id",
} as const;

type Kind = keyof typeof SLOTS;

export const isHinted = (kind: string): kind is Kind => kind in SLOTS;

/** Items that the player owns and may arm, by id: those with which they would catch most here come first. */
export function suggest(visit: Visit, kind: Kind, limit: number): number[] {
  const { player, world } = visit;
  const { points } = player.user;
  if (kind === "trinket" && countHooks(player, world) === 0) return [];
  const locals = world.findMiceOf(player.user.environment_id);
  // With a useless bait nothing can be said about the rest of the trap.
  const isBaitUseless = kind !== "bait" && findPrey(visit).length === 0;
  // The same is true of a useless weapon.
  const least = kind === "weapon" ? 0 : 0.001;
  return world.catalogue.items[kind]
    .filter(item => owned(player, item.item_id) > 0 && item.min_points <= points)
    .filter(item => isWorth(points, world.catalogue.titles, item.min_title))
    .map(({ item_id }) => {
      const parts = { ...player.trap, [SLOTS[kind]]: item_id };
      const hunt = { ...visit, player: { ...player, trap: parts } };
      const prey = isBaitUseless ? locals : findPrey(hunt);
      const trap = measureTrap(hunt);
      const catches = prey.map(mouse => Math.max(chanceToCatch(trap, mouse), least));
      return { item_id, catches: catches.reduce((sum, chance) => sum + chance, 0) };
    })
    .filter(({ catches }) => catches > 0)
    .sort((one, other) => other.catches - one.catches)
    .slice(0, limit)
    .map(({ item_id }) => item_id);
}
