import type { LocationStats } from "#models/UserRecord";
import type { Feature } from "../call";
import { FIRST_STATS } from "../locations";
import { type Player, pay } from "../player";
import { refuse } from "../protocol";
import type { World } from "../world";

const GOLD_PER_STAGE = 20;

export const costOfTravel = (from: number, to: number): number =>
  Math.abs(from - to) * GOLD_PER_STAGE;

/** How things stand where the player is. An action that changes them changes this very record. */
export function statsHere(player: Player, world: World): LocationStats {
  const type = world.findEnvironment(player.user.environment_id)?.type ?? "";
  player.locations[type] ??= structuredClone(FIRST_STATS[type] ?? {});
  return player.locations[type];
}

export const travel: Feature = {
  "action/travel/:place"({ params, player, world }) {
    const place = world.findEnvironment(params.place) ?? refuse("No road leads there.");
    pay(player, costOfTravel(player.user.environment_id, place.environment_id));
    player.user.environment_id = place.environment_id;
    return { result: `You have arrived in the <b>${place.name}</b>.` };
  },
};
