import type { TrapRecord } from "#models/UserRecord";
import type { CatalogueMouse } from "./catalogue/mice";
import type { Player } from "./player";
import type { World } from "./world";

const SHIELD_LUCK = 7;

/** What the armed trap can do. It is worked out anew for each reply, so it fits whatever is armed. */
export function measureTrap({ trap, user }: Player, { findItem }: World, now: number) {
  const weapon = findItem(trap.weapon_id);
  const skin = findItem(trap.weapon_skin_item_id);
  const base = findItem(trap.base_id);
  const charm = findItem(trap.trinket_id);
  const parts = [weapon, base, charm];
  const sum = (fact: "power" | "power_bonus" | "luck" | "attraction_bonus"): number =>
    parts.reduce((total, part) => total + (part?.[fact] ?? 0), 0);
  return {
    weapon,
    skin,
    base,
    charm,
    bait: findItem(trap.bait_id),
    powerType: skin?.power_type ?? weapon?.power_type ?? "",
    power: weapon ? Math.round(sum("power") * (1 + sum("power_bonus"))) : 0,
    luck: sum("luck") + (user.shield_expiry > now ? SHIELD_LUCK : 0),
    attraction: sum("attraction_bonus"),
  };
}

type Trap = ReturnType<typeof measureTrap>;

/** From 0 to 1: how surely the trap holds a mouse that has come to it. */
export function chanceToCatch({ power, powerType, luck }: Trap, mouse: CatalogueMouse): number {
  const grip = (power * (mouse.weaknesses[powerType] ?? 0)) / 3;
  const strength = 20 * Math.sqrt(mouse.points);
  return Math.min(1, grip / (grip + strength) + luck / 100);
}

const average = (values: number[]): number =>
  values.reduce((total, value) => total + value, 0) / (values.length || 1);

const EFFECTS = ["No Effect", "Fresh", "Very Fresh"];

export function makeTrapRecord(player: Player, world: World, now: number): TrapRecord {
  const trap = measureTrap(player, world, now);
  const mice = world.findMiceOf(player.user.environment_id);
  const effect = average(mice.map(mouse => mouse.weaknesses[trap.powerType] ?? 0));
  const success = average(mice.map(mouse => chanceToCatch(trap, mouse)));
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
    cheese_effect: EFFECTS[Math.ceil(trap.attraction * 10)] ?? "Extremely Fresh",
    setup_rating: trap.weapon ? Math.ceil(effect) : 0,
    bait_rating: trap.bait ? 3 : 0,
    overall_rating: Math.min(5, 1 + Math.floor(success * 5)),
    has_lucky_setup: trap.luck >= SHIELD_LUCK,
    image_transparent: picture,
  };
}
