export interface HarbourLocationStats {
  /** Before the last one a pirate has to be caught, then his ship found. */
  status?: "noShip" | "canBeginSearch" | "searchStarted";
  /** Without "The". */
  boat_name?: string;
  /** The first of them is never shown. */
  crew?: { name: string; type: string; thumb: string; status: string }[];
  can_claim?: boolean;
  /** "active": there is booty to claim. */
  can_claim_status?: string;
  /** "disabled": scraps are missing; "selected": the map is whole; anything else: it can be put together. */
  can_assemble_map?: string;
  has_map?: boolean;
  /** 0 to 5. */
  num_scraps?: number;
}
