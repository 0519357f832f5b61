import { EnvironmentModel } from "#models/EnvironmentModel";
import type { EnvironmentStatsRecord } from "#models/EnvironmentStats";
import { HOUR } from "#utils/DateUtil";
import type { Call } from "../call";
import type { Environment } from "../catalogue/environments";
import { PLACES } from "../catalogue/places";
import { feature } from "../feature";
import { moveTo } from "../here";
import type { Visit } from "../place";
import { pay } from "../player";
import { refuse } from "../protocol";
import { isWorth } from "../titles";
import type { Written } from "../written";

type Spot = Pick<Environment, "map_x" | "map_y">;

/** The price of a journey: some 50 gold to the next place, 600 across the kingdom. */
export const costOfTravel = (from: Spot, to: Spot): number =>
  Math.round(Math.hypot(from.map_x - to.map_x, from.map_y - to.map_y) / 50) * 10;

const { STATUS_ACTIVE, STATUS_INACTIVE, STATUS_LOCKED } = EnvironmentModel;

/** The place's state for the player. The present place is open, however they got there. */
function statusOf({ type, environment_id }: Environment, { player, now }: Visit): string {
  const { months, isLocked } = PLACES[type] ?? {};
  if (player.user.environment_id === environment_id) return STATUS_ACTIVE;
  if (months && !months.includes(new Date(now * 1000).getUTCMonth() + 1)) return STATUS_INACTIVE;
  return isLocked ? STATUS_LOCKED : STATUS_ACTIVE;
}

/** Whether the player may go there: a road leads in, and their title is high enough. */
export const isOpenTo = (place: Environment, visit: Visit): boolean =>
  statusOf(place, visit) === STATUS_ACTIVE &&
  isWorth(visit.player.user.points, visit.world.catalogue.titles, place.title_id);

/** The number of hunters in a place, which changes by the hour. Places where nobody can go have none. */
const countHunters = (place: Environment, { now }: Call): number | null =>
  PLACES[place.type]?.isLocked
    ? null
    : ((place.environment_id * 7919 + Math.floor(now / HOUR) * 31) % 2400) + 12;

export const travel = feature({
  paths: {
    "get/environmentstats/all": call =>
      Object.fromEntries(
        call.world.catalogue.environments.map(place => [
          place.environment_id,
          {
            status: statusOf(place, call),
            title_required: place.title_id,
            num_users: countHunters(place, call),
            description: place.description,
          } satisfies Written<EnvironmentStatsRecord>,
        ]),
      ),

    "action/travel/:place"(call) {
      const { params, player, world } = call;
      const place = world.findEnvironment(params.place) ?? refuse("No road leads there.");
      if (statusOf(place, call) !== STATUS_ACTIVE) refuse("No road leads there at the moment.");
      if (!isWorth(player.user.points, world.catalogue.titles, place.title_id))
        refuse(`The ${place.name} is for hunters with a higher title.`);
      pay(player, costOfTravel(world.findEnvironment(player.user.environment_id) ?? place, place));
      moveTo(call, place.type);
      return { result: `You have arrived in the <b>${place.name}</b>.` };
    },
  },
});
