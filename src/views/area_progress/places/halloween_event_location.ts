/*
 * Reports on the cauldrons by a fixed priority: shutdown, a running brew, a claimable reward, then
 * whether a new brew can start.
 */
import { readBoilingCauldrons } from "#models/locationStats/halloween_event_location";
import { hunts, least, line, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readBoilingCauldrons, stats => {
  const { is_final_shutdown, reward_track, cauldrons } = stats;
  const className = "green";
  if (is_final_shutdown) return { lines: ["The magic in the cauldrons has faded"], className };
  const brews = cauldrons.filter(cauldron => cauldron.is_brewing);
  if (brews.length > 0) {
    // With several brews running, the soonest to finish is shown: 8 and 3 give 3 hunts.
    const first = least(brews.map(brew => brew.brew_time));
    return { lines: [line`Brew finished in ${hunts(first)}`], className };
  }
  if (reward_track.can_claim) return { lines: ["Claim a reward!"], className };
  // Without this, an empty list would read as lacking ingredients.
  if (cauldrons.length === 0) return undefined;
  const canStart = cauldrons.some(cauldron => cauldron.can_brew_anything);
  return { lines: [canStart ? "Start a brew!" : "Collect more ingredients"], className };
});
