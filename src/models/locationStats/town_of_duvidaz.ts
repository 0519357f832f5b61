import { byKey, list, number, type Read, record, text } from "#utils/read";

export const readTownOfDuvidaz = record({
  /** "hasBounties" or "allBountiesComplete". */
  state: text,
  /** "no_bounty": one can be revealed; "claimable": the mouse is caught; anything else: it is hunted. */
  status: text,
  /** "active": the next bounty is still hidden. */
  can_accept: text,
  /** The type of the wanted mouse. */
  mouse_type: text,
  bounty: { mouse_type: text, rewards: byKey(number) },
  /** The mice of the whole poster: "locked", "active", or caught. */
  bounties: list({ type: text, status: text }),
  /** The cheeses that attract the wanted mouse; empty: the usual ones. */
  bait_like_type: text,
  bait_love_type: text,
});
export type TownOfDuvidazLocationStats = Read<typeof readTownOfDuvidaz>;
