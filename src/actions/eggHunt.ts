import { type Action, runAction } from "#core/server/runAction";

/** All that the spring egg hunt does has one path. */
export const postEggHunt = (action: string, { data, ...answers }: Action = {}): Promise<boolean> =>
  runAction("action/springegghunt/", { ...answers, data: { ...data, action } });
