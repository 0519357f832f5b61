import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { Feature } from "../call";
import { moveTo } from "../here";
import { pay } from "../player";
import { refuse } from "../protocol";
import { isWorth } from "../titles";

type Place = Pick<EnvironmentRecord, "map_x" | "map_y">;

/** The further, the dearer: some 50 gold to the next place, 600 across the kingdom. */
export const costOfTravel = (from: Place, to: Place): number =>
  Math.round(Math.hypot(from.map_x - to.map_x, from.map_y - to.map_y) / 50) * 10;

export const travel: Feature = {
  "action/travel/:place"(call) {
    const { params, player, world } = call;
    const place = world.findEnvironment(params.place) ?? refuse("No road leads there.");
    if (!isWorth(player.user.points, world.catalogue.titles, place.title_id))
      refuse(`The ${place.name} is for hunters with a higher title.`);
    pay(player, costOfTravel(world.findEnvironment(player.user.environment_id) ?? place, place));
    moveTo(call, place.type);
    return { result: `You have arrived in the <b>${place.name}</b>.` };
  },
};
