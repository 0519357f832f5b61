import { Client } from "#core/Client";

const keyOf = (map: number): string => `TreasureMapCorkBoard::ReadMessages::${map}`;

/** The device's memory of how many notes on a map's cork board the player has read. */
export const readNotes = {
  count: (map: number): number => Number(Client.localStorage.getItem(keyOf(map))) || 0,
  keep: (map: number, count: number): void => Client.localStorage.setItem(keyOf(map), count),
  forget: (map: number): void => Client.localStorage.removeItem(keyOf(map)),
};
