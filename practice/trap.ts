import type { MouseRecord } from "#models/MouseModel";
import { findPrey, placeHere, statsHere } from "./here";
import type { Visit } from "./place";
import { owned, type Player } from "./player";
import type { World } from "./world";
import type { TrapRecord } from "./written";

const SHIELD_LUCK = 7;

/** The words for a trap's effect on its cheese, from the worst to the best. */
const FRESHNESS = [
  ...["Uber Stale", "Ultimately Stale", "Insanely Stale", "Extremely Stale", "Very Stale", "Stale"],
  "No Effect",
  ...["Fresh", "Very Fresh", "Extremely Fresh", "Insanely Fresh", "Ultimately Fresh", "Uber Fresh"],
];
const NO_EFFECT = FRESHNESS.indexOf("No Effect");

/**
 * The values of the armed trap in this place. They are worked out anew for each reply, so they fit whatever
 * is armed.
 */
export function measureTrap({ player, world, now }: Visit) {
  const { trap, user } = player;
  const weapon = world.findItem(trap.weapon_id);
  const skin = world.findItem(trap.weapon_skin_item_id);
  const base = world.findItem(trap.base_id);
  const charm = world.findItem(trap.trinket_id);
  const parts = [weapon, base, charm];
  const sum = (fact: "power" | "power_bonus" | "luck" | "attraction_bonus"): number =>
    parts.reduce((total, part) => total + (part?.[fact] ?? 0), 0);
  const freshness = parts.reduce(
    (total, part) => total + FRESHNESS.indexOf(part?.cheese_effect ?? "No Effect") - NO_EFFECT,
    0,
  );
  const boost = placeHere(player, world).boost?.(statsHere(player, world)) ?? 1;
  const luck = sum("luck") + (user.shield_expiry > now ? SHIELD_LUCK : 0);
  return {
    weapon,
    skin,
    base,
    charm,
    bait: world.findItem(trap.bait_id),
    powerType: skin?.power_type ?? weapon?.power_type ?? "",
    power: weapon ? Math.round(sum("power") * (1 + sum("power_bonus")) * boost) : 0,
    luck: Math.round(luck * boost),
    attraction: sum("attraction_bonus"),
    /** The number of steps above or below "No Effect". */
    freshness: Math.max(-NO_EFFECT, Math.min(NO_EFFECT, freshness)),
  };
}

/** The number of charms that the trap can hold. */
export const countHooks = (player: Player, { idOf }: World): number =>
  owned(player, idOf("charm_level_1_trinket_slot")) > 0 ? 1 : 0;

export type Trap = ReturnType<typeof measureTrap>;

/** The chance, from 0 to 1, that the trap holds a mouse that has come to it. */
export function chanceToCatch({ power, powerType, luck }: Trap, mouse: MouseRecord): number {
  const grip = (power * (mouse.weaknesses[powerType] ?? 0)) / 3;
  if (grip === 0) return 0;
  const strength = 20 * Math.sqrt(mouse.points);
  return Math.min(1, grip / (grip + strength) + luck / 100);
}

const DIFFICULTIES = [
  { name: "Easy", above: 0.8 },
  { name: "Moderate", above: 0.6 },
  { name: "Challenging", above: 0.4 },
  { name: "Difficult", above: 0.2 },
  { name: "Overpowering", above: 0 },
  { name: "Impossible", above: -1 },
];

/** Mice that the bait attracts, from the easiest to the hardest: difficulty → mouse ids. */
export function sortPrey(visit: Visit): Record<string, number[]> {
  const trap = measureTrap(visit);
  const sorted = new Map(DIFFICULTIES.map(({ name }) => [name, new Set<number>()]));
  for (const mouse of findPrey(visit)) {
    const chance = chanceToCatch(trap, mouse);
    const difficulty = DIFFICULTIES.find(({ above }) => chance > above);
    sorted.get(difficulty?.name ?? "")?.add(mouse.mouse_id);
  }
  return Object.fromEntries(
    [...sorted].filter(([, ids]) => ids.size > 0).map(([name, ids]) => [name, [...ids]]),
  );
}

const average = (values: number[]): number =>
  values.reduce((total, value) => total + value, 0) / (values.length || 1);

export function makeTrapRecord(visit: Visit): TrapRecord {
  const { player, world } = visit;
  const trap = measureTrap(visit);
  const locals = world.findMiceOf(player.user.environment_id);
  const prey = findPrey(visit);
  // With a useless bait nothing can be said about the weapon.
  const effect = average(
    (prey.length > 0 ? prey : locals).map(mouse => mouse.weaknesses[trap.powerType] ?? 0),
  );
  const success = average(prey.map(mouse => chanceToCatch(trap, mouse)));
  const picture = {
    weapon: (trap.skin ?? trap.weapon)?.image_transparent ?? "",
    base: trap.base?.image_transparent ?? "",
    bait: trap.bait?.image_transparent ?? "",
    bait_xoff: 0,
    bait_yoff: 0,
    weapon_image_size: 1,
  };
  return {
    ...player.trap,
    power: trap.power,
    luck: trap.luck,
    attraction_bonus: trap.attraction,
    cheese_effect: FRESHNESS[NO_EFFECT + trap.freshness] ?? "",
    setup_rating: trap.weapon ? Math.ceil(effect) : 0,
    bait_rating: Math.ceil((5 * new Set(prey).size) / (locals.length || 1)),
    overall_rating: Math.min(5, 1 + Math.floor(success * 5)),
    has_lucky_setup: trap.luck >= SHIELD_LUCK,
    image_transparent: picture,
  };
}
