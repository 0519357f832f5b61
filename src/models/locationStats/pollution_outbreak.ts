import { lookBy } from "#models/places/lookBy";
import { list, number, or, type Read, record, text, yes } from "#utils/read";

export const readPollutionOutbreak = record({
  /** The pollution in percent. */
  pollution: number,
  is_rising: yes,
  /** The stage of the picture, from 1 to 5. */
  image_number: or(number, 1),
  /** Ids or types of titles, the lowest first. */
  titles: list(text),
  /** The lowest title that may hunt here now. */
  current_title: text,
  next_title_type: text,
  next_title_name: text,
  /** In whole seconds since 1970. */
  next_title_timestamp: number,
  /** The most that the player can hold. */
  max_pollutinum: number,
  refined_pollutinum: number,
  is_refining: yes,
});
export type PollutionOutbreakLocationStats = Read<typeof readPollutionOutbreak>;

export const look = lookBy(readPollutionOutbreak, ({ image_number }) => ({ stage: image_number }));
