/*
 * Reads the state of the dunes and reduces it to two flags for the look.
 */
import { lookBy } from "#models/places/lookBy";
import { number, type Read, record, yes } from "#utils/read";

export const readSandDunes = record({
  is_corrupted: yes,
  charms_used: number,
  is_stampede: yes,
  stampede_turns_remaining: number,
});
export type SandDunesLocationStats = Read<typeof readSandDunes>;

/**
 * Corruption decides what `busy` means: with it, one used charm is enough and a stampede doesn't
 * count.
 */
export const look = lookBy(readSandDunes, ({ is_corrupted, is_stampede, charms_used }) => ({
  is_corrupted,
  busy: is_corrupted ? charms_used > 0 : is_stampede,
}));
