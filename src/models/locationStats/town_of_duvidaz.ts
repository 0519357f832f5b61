export interface TownOfDuvidazLocationStats {
  /** "hasBounties" or "allBountiesComplete". */
  state?: string;
  /** "no_bounty", "accepted", "claimable"; anything else: all bounties are claimed. */
  status?: string;
  /** "active": the next bounty is still hidden. */
  can_accept?: string;
  /** The type of the wanted mouse. */
  mouse_type?: string;
  bounty?: { mouse_type?: string; rewards?: Record<string, number> };
  /** The mice of the whole poster: "locked", "active", or caught. */
  bounties?: { type: string; status: string }[];
  /** The cheeses that attract the wanted mouse; empty: the usual ones. */
  bait_like_type?: string;
  bait_love_type?: string;
}
