import type { List } from "#utils/ObjectUtil";

/** An entry of the hunter's journal. `header` and `text` are markup. */
export interface JournalEntryRecord {
  entry_id: number;
  /** Whole seconds since 1970. */
  timestamp: number;
  /** Words that tell what happened; they choose the picture and the style. */
  classes: string;
  models: { ModelMouse?: number | string } | null;
  header: string;
  text: string;
  image: { val: string } | null;
}

/** A theme of the journal. `description` and `unlock_hint` are markup. */
export interface JournalTheme {
  type: string;
  name: string;
  category: string;
  thumb: string;
  description: string;
  unlock_hint: string;
  /** False: the player hasn't earned it yet. */
  can_equip: boolean;
  tag_types: List<string>;
  display_order: number;
}

export interface JournalThemeData {
  active_journal_theme: string;
  theme_list: JournalTheme[];
  categories: { type: string; name: string }[];
  tags: { type: string; name: string; display_order: number }[];
}
