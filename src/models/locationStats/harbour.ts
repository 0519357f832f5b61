import { list, number, oneOf, type Read, record, text, yes } from "#utils/read";

export const readHarbour = record({
  /** Before the last one a pirate has to be caught, then his ship found. */
  status: oneOf("noShip", "canBeginSearch", "searchStarted"),
  /** Without "The". */
  boat_name: text,
  /** The first of them is never shown. */
  crew: list({ name: text, type: text, thumb: text, status: text }),
  can_claim: yes,
  /** "active": there is booty to claim. */
  can_claim_status: text,
  /** "disabled": scraps are missing; "selected": the map is whole; anything else: it can be put together. */
  can_assemble_map: text,
  has_map: yes,
  /** 0 to 5. */
  num_scraps: number,
});
export type HarbourLocationStats = Read<typeof readHarbour>;
