/*
 * Maps the bounty status to a text and class; an accepted bounty also passes its mouse type on.
 * Any status besides the three tested reads as all bounties claimed, so a new one needs its own
 * branch.
 */
import { readTownOfDuvidaz } from "#models/locationStats/town_of_duvidaz";
import { GREEN_PULSE, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readTownOfDuvidaz, ({ status, mouse_type }) => {
  if (status === "no_bounty")
    return {
      lines: ["New Bounty Available"],
      className: `newBountyAvailable ${GREEN_PULSE}`,
    };
  if (status === "accepted")
    return {
      lines: [mouse_type ? "Current Bounty" : undefined],
      className: "currentBounty",
      mouse: mouse_type,
    };
  if (status === "claimable")
    return {
      lines: ["Claim Bounty Reward!"],
      className: `claimBountyReward ${GREEN_PULSE}`,
    };
  return { lines: ["All Bounties Claimed"] };
});
