import type { MouseRecord } from "#models/MouseModel";
import type { Moment, Place, Visit } from "./place";
import type { Player } from "./player";
import type { World } from "./world";
import type { LocationStats } from "./written";

/** The rules of a place where one only hunts. */
const PLAIN: Place = { first: {} };

/** The type of the player's place. */
export const typeHere = (player: Player, world: World): string =>
  world.findEnvironment(player.user.environment_id)?.type ?? "";

/** The rules of the player's place. */
export const placeHere = (player: Player, world: World): Place =>
  world.places[typeHere(player, world)] ?? PLAIN;

const recordOf = (world: World, type: string): string => world.places[type]?.record ?? type;

/** The player's record of a place. What is changed in it is kept. */
export function statsOf(player: Player, world: World, type: string): LocationStats {
  const stats = (player.locations[recordOf(world, type)] ??= {});
  // The record gets fields that the place didn't have yet on the first visit.
  for (const [field, value] of Object.entries((world.places[type] ?? PLAIN).first))
    if (!(field in stats)) stats[field] = structuredClone(value);
  return stats;
}

export const statsHere = (player: Player, world: World): LocationStats =>
  statsOf(player, world, typeHere(player, world));

/** Resets the record to that of a first visit, apart from some wanted fields. */
export function resetStatsHere(player: Player, world: World, wanted: LocationStats): void {
  delete player.locations[recordOf(world, typeHere(player, world))];
  merge(statsHere(player, world), wanted);
}

/** Merges two records. Records inside are merged, too; everything else is replaced. */
function merge(stats: LocationStats, wanted: LocationStats): LocationStats {
  for (const [field, value] of Object.entries(wanted)) {
    const inner = stats[field];
    stats[field] = isRecord(inner) && isRecord(value) ? merge(inner, value) : value;
  }
  return stats;
}

const isRecord = (value: unknown): value is LocationStats =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Takes the player to another place, by its type. */
export function moveTo(visit: Visit, type: string): void {
  const { player, world } = visit;
  const place = world.findEnvironment(type);
  if (!place) return;
  player.user.environment_id = place.environment_id;
  placeHere(player, world).entered?.(statsHere(player, world), visit);
}

/**
 * The record of the player's place, updated to this moment. The player may be in another place afterwards.
 */
export function updateStatsHere(visit: Moment): LocationStats {
  const { player, world } = visit;
  const { environment_id } = player.user;
  placeHere(player, world).update?.(statsHere(player, world), visit);
  if (player.user.environment_id !== environment_id) return updateStatsHere(visit);
  return statsHere(player, world);
}

/**
 * Mice that the armed bait attracts; the same one can be there several times. Empty: the bait is of no use
 * here.
 */
export function findPrey({ player, world, now }: Visit): MouseRecord[] {
  const bait = world.findItem(player.trap.bait_id)?.type;
  if (!bait) return [];
  const mice = world.findMiceOf(player.user.environment_id);
  const { lure } = placeHere(player, world);
  if (!lure) return mice;
  const locals = mice.map(mouse => mouse.type);
  const charm = world.findItem(player.trap.trinket_id)?.type ?? "";
  return lure(statsHere(player, world), { bait, charm, locals, now }).flatMap(
    type => world.findMouse(type) ?? [],
  );
}
