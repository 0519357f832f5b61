import { type Action, runAction } from "#core/server/runAction";

/** Posts an action that only one place, event or game knows. */
export const postQuest = <Reply>(
  action: string,
  quest: string,
  { data, ...answers }: Action<Reply> = {},
): Promise<boolean> =>
  runAction<Reply>(`action/quest/${quest}`, {
    message: "Loading...",
    refusal: "Hmm.",
    ...answers,
    data: { ...data, action },
  });
