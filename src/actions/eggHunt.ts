import { type Action, runAction } from "#core/server/runAction";

/** Posts an action of the spring egg hunt: all of them have one path. */
export const postEggHunt = (action: string, { data, ...answers }: Action = {}): Promise<boolean> =>
  runAction("action/springegghunt/", { ...answers, data: { ...data, action } });
