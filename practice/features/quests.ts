import type { Feature } from "../call";
import { placeHere, statsHere } from "../here";
import { refuse } from "../protocol";

export const quests: Feature = {
  /** Every place has its own, and they can be played nowhere else. */
  "action/quest/:quest"(call) {
    const { player, world, params, form } = call;
    const actions = find(placeHere(player, world).quests, params.quest);
    const act = find(actions, form.text("action")) ?? refuse("You can't do that here.");
    return { result: act(statsHere(player, world), call) };
  },
};

/** Only what the record itself holds. */
const find = <Value>(record: Record<string, Value> = {}, name = ""): Value | undefined =>
  Object.hasOwn(record, name) ? record[name] : undefined;
