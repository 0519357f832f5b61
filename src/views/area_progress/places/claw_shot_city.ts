/*
 * Turns the bounty phase into a prompt or a capture count, by building a face for each known phase
 * and picking one.
 */
import { readClawShotCity } from "#models/locationStats/claw_shot_city";
import { EMPTY_FACE, type Face, GREEN_PULSE, type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readClawShotCity, ({ phase, name, wanted }) => {
  // At 4 caught the text names the ringleader, while the bar still shows 4 of 5.
  const caught = wanted.filter(mouse => mouse.is_caught).length;
  const faces: Record<string, Face> = {
    need_poster: { lines: ["Catch a Bounty Hunter!"] },
    has_poster: { lines: ["Open Sealed Wanted Poster"], className: GREEN_PULSE },
    active_poster: {
      lines: [caught === 4 ? "Catch the Ringleader!" : `${name}: ${caught}/5`],
      progress: [caught, 5],
    },
    lawless: { lines: ["Join in! Arm a Law trap!"], className: GREEN_PULSE },
    has_reward: { lines: ["Claim your bounty!"], className: GREEN_PULSE },
  };
  // A missing or unlisted phase gets the empty face.
  return faces[phase ?? ""] ?? EMPTY_FACE;
});
