import type { Feature } from "../call";
import { moveTo } from "../here";
import { pay } from "../player";
import { refuse } from "../protocol";

const GOLD_PER_STAGE = 20;

export const costOfTravel = (from: number, to: number): number =>
  Math.abs(from - to) * GOLD_PER_STAGE;

export const travel: Feature = {
  "action/travel/:place"(call) {
    const { params, player, world } = call;
    const place = world.findEnvironment(params.place) ?? refuse("No road leads there.");
    pay(player, costOfTravel(player.user.environment_id, place.environment_id));
    moveTo(call, place.type);
    return { result: `You have arrived in the <b>${place.name}</b>.` };
  },
};
