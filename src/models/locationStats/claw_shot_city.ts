import { lookBy } from "#models/places/lookBy";
import { list, number, oneOf, optional, type Read, record, text, yes } from "#utils/read";

const wantedMouse = { type: text, is_caught: yes };

export const readClawShotCity = record({
  /** "lawless": no law trap is armed. */
  phase: oneOf("need_poster", "has_poster", "active_poster", "lawless", "has_reward"),
  gangs_caught: number,
  /** The name of the gang on the poster. */
  name: text,
  /** The gang's accomplices. When they are caught, the ringleader comes. */
  wanted: list(wantedMouse),
  boss: optional(wantedMouse),
  upgraded: yes,
  /** The type of the item that is paid as the bounty. */
  reward_type: text,
});
export type ClawShotCityLocationStats = Read<typeof readClawShotCity>;

export const look = lookBy(readClawShotCity, ({ phase }) => ({ phase }));
