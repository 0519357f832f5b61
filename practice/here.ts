import type { LocationStats } from "#models/UserRecord";
import type { Place } from "./place";
import * as places from "./places";
import type { Player } from "./player";
import type { World } from "./world";

const PLACES: Record<string, Place | undefined> = places;
/** A place where one only hunts. */
const PLAIN: Place = { first: {} };

const typeHere = (player: Player, world: World): string =>
  world.findEnvironment(player.user.environment_id)?.type ?? "";

/** The rules of the place where the player is. */
export const placeHere = (player: Player, world: World): Place =>
  PLACES[typeHere(player, world)] ?? PLAIN;

/** How things stand there. An action that changes them changes this very record. */
export function statsHere(player: Player, world: World): LocationStats {
  const stats = player.locations[typeHere(player, world)];
  return stats ?? resetStatsHere(player, world, {});
}

/** As on the first visit, apart from what is wanted otherwise. */
export function resetStatsHere(player: Player, world: World, wanted: LocationStats): LocationStats {
  const stats = merge(structuredClone(placeHere(player, world).first), wanted);
  player.locations[typeHere(player, world)] = stats;
  return stats;
}

/** Records inside are merged, too; everything else is replaced. */
function merge(stats: LocationStats, wanted: LocationStats): LocationStats {
  for (const [field, value] of Object.entries(wanted)) {
    const inner = stats[field];
    stats[field] = isRecord(inner) && isRecord(value) ? merge(inner, value) : value;
  }
  return stats;
}

const isRecord = (value: unknown): value is LocationStats =>
  typeof value === "object" && value !== null && !Array.isArray(value);
