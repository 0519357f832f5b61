import { number, or, type Read, record, yes } from "#utils/read";

export const readWindmill = record({
  /** Whether the player has begun the quest. */
  has_quest_data: or(yes, true),
  speed: number,
});
export type WindmillLocationStats = Read<typeof readWindmill>;
