/** An amplifier, in percent. */
export interface Amplifier {
  amplifier?: number;
  max_amplifier?: number;
}
