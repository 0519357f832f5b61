import { eventFinder, LABYRINTH_LOST_CHEST } from "#models/EventData";
import { list, number, optional, record, text, yes } from "#utils/read";

export const readLabyrinthLostChest = record({
  labyrinth_lost_chest_active: yes,
  /** The codes of the pieces that the player has found. */
  collected: list(text),
  /** Whether the player has all pieces. The server uses either name. */
  has_all_pieces: yes,
  /** Undefined: the popup doesn't list the pieces. */
  all_pieces_found: optional(yes),
  claimed: yes,
  end_date: text,
  /** The seconds that are left of the aura from the box. */
  time_remaining: optional(number),
});
export const labyrinthLostChestOf = eventFinder(LABYRINTH_LOST_CHEST, readLabyrinthLostChest);
