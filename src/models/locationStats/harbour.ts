import { lookBy } from "#models/places/lookBy";
import { list, number, oneOf, type Read, record, text, yes } from "#utils/read";

export const readHarbour = record({
  /** "noShip": first a pirate has to be caught; "canBeginSearch": he has told where the ship is. */
  status: oneOf("noShip", "canBeginSearch", "searchStarted"),
  /** The ship's name without "The". */
  boat_name: text,
  /** The crew. The first one is the informer, who is never shown. */
  crew: list({ name: text, type: text, thumb: text, status: text }),
  can_claim: yes,
  /** "active": there is booty to claim. */
  can_claim_status: text,
  /** "disabled": scraps are missing; "selected": the map is whole; anything else: it can be put together. */
  can_assemble_map: text,
  has_map: yes,
  /** The number of scraps, from 0 to 5. */
  num_scraps: number,
});
export type HarbourLocationStats = Read<typeof readHarbour>;

export const look = lookBy(readHarbour, ({ status, can_claim_status }) => {
  if (status === "noShip") return { ships: "none", booty: "none" };
  if (status === "canBeginSearch") return { ships: "ready", booty: "none" };
  return { ships: "pirates", booty: can_claim_status === "active" ? "open" : "shut" };
});
