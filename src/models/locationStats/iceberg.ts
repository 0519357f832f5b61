import { number, type Read, record, yes } from "#utils/read";

export const readIceberg = record({
  /** Feet below the surface. */
  user_progress: number,
  in_bonus_zone: yes,
  /** The number of hunts of this run. */
  turns_taken: number,
  /** The number of hunts after which the bonus zone ends. */
  max_turns: number,
  drill_charges_used: number,
});
export type IcebergLocationStats = Read<typeof readIceberg>;
