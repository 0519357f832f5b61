import { list, type Read, record, text, yes } from "#utils/read";

export const readNewsPost = record({
  id: text,
  /** "ptc": a note on changes to the game. */
  category: text,
  title: text,
  subtitle: text,
  description: text,
  body: text,
  /** The day in words. */
  date: text,
  poster_name: text,
  poster_snuid: text,
  banner_visible: yes,
  banner_image_url: text,
  banner_color: text,
});
/** A post of the game's news. `title`, `subtitle`, `description` and `body` are markup. */
export type NewsPostRecord = Read<typeof readNewsPost>;

const posts = list(readNewsPost);

/** The news in the player's record, newest first. `gdn`: all posts; `ptc`: those on changes to the game. */
export const readNews = record({ gdn: posts, ptc: posts });
export const readArchive = record({ archived: posts });
