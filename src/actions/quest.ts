import { type Action, runAction } from "#core/server/runAction";
import { showGains } from "#ui/rewards";

/** Posts an action that only one place, event or game knows. */
export const postQuest = <Reply>(
  action: string,
  quest: string,
  { data, ...answers }: Action<Reply> = {},
): Promise<boolean> =>
  runAction(`action/quest/${quest}`, {
    message: "Loading...",
    refusal: "Hmm.",
    withoutReply: showGains,
    ...answers,
    data: { ...data, action },
  } as Action);
