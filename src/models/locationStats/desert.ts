/** The three desert places each have a dark side. */
export interface Corruptible {
  is_corrupted?: boolean;
}
