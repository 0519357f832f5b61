import { Client } from "#core/Client";

/** The key is spelled like this on the devices that have it. One answer serves every player of the device. */
const KEY = "TosPolcyKey";

export const hasAcceptedTosPolicy = (): boolean => Number(Client.localStorage.getItem(KEY)) >= 1;

export const setAcceptedPolicy = (): void => Client.localStorage.setItem(KEY, 1);
