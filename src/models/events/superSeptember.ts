import { eventFinder, SUPER_SEPTEMBER } from "#models/EventData";
import { byKey, list, number, or, type Read, record, text } from "#utils/read";

const challenge = {
  /** "locked", "active", "complete" or "claimed". */
  status: or(text, "locked"),
  /** The day when the challenge unlocks, in words. */
  date: text,
  name: text,
  mouse_type: text,
  catches: number,
  mouse_quantity: number,
  /** The type of the title that the challenge requires. */
  title_type: text,
  /** Types of the places where the mouse lives. */
  environments: list(text),
  /** Item type → how many. */
  rewards: byKey(number),
};
export type SuperSeptemberChallenge = Read<typeof challenge>;

export const readSuperSeptember = record({
  /** The luck that the player has earned so far. */
  luck: number,
  /** Week 1 to 4 → its challenges, once they are known. */
  weeks: byKey(list(challenge)),
  /** Types of the week's product in each store. */
  donation_reward_ios: text,
  donation_reward_google: text,
});
export const superSeptemberOf = eventFinder(SUPER_SEPTEMBER, readSuperSeptember);
