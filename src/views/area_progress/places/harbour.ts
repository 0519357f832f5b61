/*
 * Maps the harbour status to an instruction; during a search, an active claim status turns the
 * capture text into a claim prompt.
 */
import { readHarbour } from "#models/locationStats/harbour";
import { type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readHarbour, ({ status, can_claim_status }) => {
  const words = {
    noShip: "Capture the Pirate Mouse!",
    canBeginSearch: "Search for the Pirate Crew!",
    searchStarted: can_claim_status === "active" ? "Claim Booty!" : "Capture the Pirate Crew!",
  };
  return { lines: [status && words[status]] };
});
