import { postQuest } from "#actions/quest";
import { type Action, boxFor } from "#core/server/runAction";

export const FACTORY = "super_brie_factory";
/** For its vending machine. */
export const TOKEN = "vending_machine_token_stat_item";

/** Does something at the birthday's factory. Whatever the trouble, a box tells it. */
export const postFactoryAction = <Reply>(
  action: string,
  answers?: Action<Reply>,
): Promise<boolean> => postQuest(action, FACTORY, { failed: boxFor("Error"), ...answers });
