import { postQuest } from "#actions/quest";
import type { Action } from "#core/server/runAction";

export const FACTORY = "super_brie_factory";
/** The coin of the factory's vending machine. */
export const TOKEN = "vending_machine_token_stat_item";

/** Posts an action of the birthday's factory. Any failure is told in a box. */
export const postFactoryAction = <Reply>(
  action: string,
  answers?: Action<Reply>,
): Promise<boolean> =>
  postQuest(action, FACTORY, { refusal: "Error", refusesAll: true, ...answers });
