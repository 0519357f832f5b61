import { list, number, optional, type Read, record, text, yes } from "#utils/read";

export const readJournalEntry = record({
  /** Whole seconds since 1970. */
  timestamp: number,
  /** Words that tell what happened; they choose the picture and the style. */
  classes: text,
  /** The id of the entry's mouse. */
  models: { ModelMouse: number },
  header: text,
  text,
  /** The address of a picture. */
  image: { val: text },
});
/** An entry of the hunter's journal. `header` and `text` are markup. */
export type JournalEntryRecord = Read<typeof readJournalEntry>;

export const readJournal = record({
  /** Newest first. */
  entries: list(readJournalEntry),
  /** Without one the journal keeps the theme that it has. */
  theme: optional(text),
});
export type JournalRecord = Read<typeof readJournal>;

const theme = {
  type: text,
  name: text,
  category: text,
  thumb: text,
  description: text,
  unlock_hint: text,
  /** False: the player hasn't earned it yet. */
  can_equip: yes,
  tag_types: list(text),
  display_order: number,
};
/** A theme of the journal. `description` and `unlock_hint` are markup. */
export type JournalTheme = Read<typeof theme>;

const themes = {
  active_journal_theme: text,
  theme_list: list(theme),
  categories: list({ type: text, name: text }),
  tags: list({ type: text, name: text, display_order: number }),
};
export type JournalThemeData = Read<typeof themes>;

export const readJournalThemes = record({ themes });
