import { eventFinder, ZAVIR_CHROME_BIT } from "#models/EventData";
import { number, optional, type Read, record, text, yes } from "#utils/read";

export const readZavirChromeBit = record({
  is_active: yes,
  /** "claim": a voucher waits. "complete": all are claimed. Any other word: bits are still needed. */
  state: text,
  num_chrome_bits_found: number,
  /** The number of bits for the second voucher. */
  num_chrome_bit_second_voucher: number,
  claimed_first_voucher: yes,
  claimed_second_voucher: yes,
  is_shutdown: yes,
  /** The last days on which bits are found, and on which they are traded. */
  shutdown_date: text,
  event_end_date: text,
  timer_bar_start_date: optional(text),
  timer_bar_end_date: optional(text),
});
export type ZavirChromeBit = Read<typeof readZavirChromeBit>;
export const zavirChromeBitOf = eventFinder(ZAVIR_CHROME_BIT, readZavirChromeBit);
