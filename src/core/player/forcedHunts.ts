import { Client } from "#core/Client";

const KEY = "NumLastActiveHunts::";

/** How many hunts at once a developer last asked for. */
export const getNumForcedHunts = (): string => Client.localStorage.getItem(KEY) ?? "25";

export const setNumForcedHunts = (count: string): void => Client.localStorage.setItem(KEY, count);
