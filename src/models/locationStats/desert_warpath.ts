import { lookBy } from "#models/places/lookBy";
import { byKey, either, number, oneOf, or, type Read, record, text, yes } from "#utils/read";

export const readDesertWarpath = record({
  /** The number of the wave, from 1 to 4; "portal" is the commander's tent. */
  wave: or(either(oneOf("portal"), number), 1),
  /** Mouse id → the number that is left in the wave. */
  wave_population: byKey(number),
  /** The mouse that the player has caught in a row, by id or type; 0: none. */
  streak_mouse_type: either(number, text),
  streak_count: number,
  friends_in_area: number,
  /** Whether the army's general and its caravan are near. */
  support_available: yes,
  /** Whether an artillery strike can clear the wave; after the fourth one a portal opens. */
  show_portal: yes,
});
export type DesertWarpathLocationStats = Read<typeof readDesertWarpath>;

export const look = lookBy(readDesertWarpath, ({ wave }) => ({ wave }));
