import type { BeanstalkCastle, BeanstalkClimb } from "#models/locationStats/bountiful_beanstalk";

/** The noise in percent from which on the giant stirs. */
const LIGHT_SLEEP = 60;

type Castle = Pick<BeanstalkCastle, "is_boss_chase" | "noise_level_percent">;

/** What the giant does while the player is in his castle. */
export const getGiantMood = ({ is_boss_chase, noise_level_percent }: Castle) =>
  is_boss_chase ? "awake" : noise_level_percent >= LIGHT_SLEEP ? "restless" : "asleep";

/** How high the player has climbed, in percent. */
export function getHeight(path: readonly Pick<BeanstalkClimb["path"][number], "marker_state">[]) {
  const reached = path.findIndex(({ marker_state }) => marker_state);
  return (100 * Math.max(0, reached)) / Math.max(1, path.length - 1);
}
