/*
 * Corruption is tested first, so salt progress out of 50 hides a stampede going on at the same
 * time. Without either, the dunes are reported as quiet.
 */
import { readSandDunes } from "#models/locationStats/sand_dunes";
import { type MakeFace, told } from "#views/area_progress/face";

const SALT = 50;

export const face: MakeFace = told(readSandDunes, stats => {
  const { is_corrupted, charms_used, is_stampede, stampede_turns_remaining } = stats;
  const className = "orange";
  if (is_corrupted)
    return {
      lines: ["Salt Used", `${charms_used}/${SALT}`],
      progress: [charms_used, SALT],
      className,
    };
  if (!is_stampede) return { lines: ["All quiet..."], className };
  return { lines: [`Stampede! ${stampede_turns_remaining} more hunts!`], className };
});
