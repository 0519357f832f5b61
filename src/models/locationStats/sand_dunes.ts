import { number, type Read, record, yes } from "#utils/read";

export const readSandDunes = record({
  is_corrupted: yes,
  charms_used: number,
  is_stampede: yes,
  stampede_turns_remaining: number,
});
export type SandDunesLocationStats = Read<typeof readSandDunes>;
