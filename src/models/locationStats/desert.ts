/** The record of a place in the desert, as far as all of them have it. */
export interface Corruptible {
  is_corrupted: boolean;
}
