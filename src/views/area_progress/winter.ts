/*
 * Builds the face shared by the winter places. Callers pass their item and news lines, and
 * countActive helps them word that news from machine parts.
 */
import { readWinterEvent } from "#models/locationStats/winter_hunt";
import type { UserModel } from "#models/UserModel";
import { type Face, line, type Mark, SAME_FACE } from "#views/area_progress/face";

/**
 * A function rather than a promise, so the icon loads when something calls it.
 */
export const golem = () => import("~icons/bone/snowman");

export const countActive = (...parts: { is_active: boolean }[]): number =>
  parts.filter(part => part.is_active).length;

/** The three winter places show one of the event's items, their own news, and the golems. */
export function winterFace(
  user: UserModel,
  place: string,
  label: string,
  item: string,
  ...news: string[]
): Face {
  const { winterhunt: event } = user.read("event_data", readWinterEvent);
  if (!event) return SAME_FACE;
  const lines = [line`${label}: ${event.items[item]?.quantity_formatted}`, ...news];
  const { golems } = event;
  const className = `winterBlue ${place}`;
  // One claimable golem is enough, and claiming wins over building. Either prompt replaces the
  // golem marks.
  if (golems.some(({ can_claim }) => can_claim))
    return { lines: [...lines, "Claim Reward!"], className, item };
  if (golems.some(({ can_build }) => can_build))
    return { lines: [...lines, "Build a Golem!"], className, item };
  // A golem with hunts left shows their number; one at zero has empty text and the cannotBuild
  // class.
  const marks = golems.map(({ hunts_remaining }): Mark => {
    const isOut = hunts_remaining > 0;
    return {
      text: isOut ? String(hunts_remaining) : "",
      drawing: golem,
      className: `golemThumbnail ${isOut ? "" : "cannotBuild"}`,
    };
  });
  return { lines, marks, className, item };
}
