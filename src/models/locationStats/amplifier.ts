/*
 * Pairs the reader fields of an amplifier with their plain type.
 */
import { number, or } from "#utils/read";

/** An amplifier, in percent. */
export const amplifier = { amplifier: number, max_amplifier: or(number, 100) };
export interface Amplifier {
  amplifier: number;
  max_amplifier: number;
}
