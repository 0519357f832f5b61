import { number, type Read, record, yes } from "#utils/read";

export const readRiftBurroughs = record({
  /** 0 to 20. */
  mist_level: number,
  mist_on: yes,
});
export type RiftBurroughsLocationStats = Read<typeof readRiftBurroughs>;
