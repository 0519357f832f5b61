import { eventFinder, JET_STREAM } from "#models/EventData";
import { number, type Read, record, text, yes } from "#utils/read";

export const readJetStream = record({
  is_visible: yes,
  /** Whether the bonus is running. */
  is_active: yes,
  cell_drop_quantity: number,
  /** "low", "medium" or "high". */
  stream_level: text,
  /** From 0 to 100. */
  hunt_percent: number,
  hunts_remaining: number,
  /** The number of cells that were looted during the whole event. */
  bonus_cells_looted: number,
  /** The event's end. */
  js_formatted_date: text,
});
export type JetStream = Read<typeof readJetStream>;
export const jetStreamOf = eventFinder(JET_STREAM, readJetStream);
