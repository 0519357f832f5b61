/** A place of the desert that can be corrupted. */
export interface Corruptible {
  is_corrupted?: boolean;
}
