import type { Flag } from "#models/Model";

/** A post of the game's news. `title`, `subtitle`, `description` and `body` are markup. */
export interface NewsPostRecord {
  id: number | string;
  /** "ptc": a note on changes to the game. */
  category: string;
  title: string;
  subtitle: string;
  description: string;
  body: string;
  /** In words. */
  date: string;
  poster_name: string;
  poster_snuid: string;
  banner_visible: Flag;
  banner_image_url: string;
  banner_color: string;
}
