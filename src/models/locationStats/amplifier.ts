/** In percent. */
export interface Amplifier {
  amplifier?: number;
  max_amplifier?: number;
}
