/*
 * Shows the journal's themes by category and lets the player put one on. A tap only changes the
 * theme looked at or the open category, and the render that follows builds the whole page from
 * these fields and the theme data. Equipping itself is left to the function in the options. Its
 * success callback writes the new active theme into the shared data, and its final callback allows
 * the next attempt.
 */
import type { JournalTheme, JournalThemeData } from "#models/JournalRecords";
import { type TagGroup, themeSelector } from "#templates/views/JournalThemeSelectorView";
import { View } from "#ui/View";
import { getThemeCovers } from "#views/JournalView";

export interface EquipCallbacks {
  success: () => void;
  /** Runs also after a failure. */
  ended: () => void;
}

interface Options {
  themes: JournalThemeData;
  equip: (type: string, callbacks: EquipCallbacks) => void;
}

const GENERAL = "general";
/** The place of the general tag, before every other one. */
const GENERAL_ORDER = -100;

/** The journal's themes: to look at, and to choose from those that the player has. */
export class JournalThemeSelectorView extends View {
  protected override taps = {
    ".clickableTab": ({ dataset }: HTMLElement) => {
      this.category = dataset.tabname;
      this.render();
    },
    ".journalThemeSelectorView-theme": ({ dataset }: HTMLElement) => {
      this.selected = dataset.type;
      this.render();
    },
    ".clickToSetTheme": this.onSelectClicked,
  };
  private readonly data: JournalThemeData;
  /** The theme that the player looks at. */
  private selected: string | undefined;
  private category: string | undefined;
  private isSetting = false;

  constructor(private readonly options: Options) {
    super("journalThemeSelectorView");
    this.data = options.themes;
    this.selected = this.data.active_journal_theme;
    // Opens at the category of the active theme. If that theme isn't in the list, the first
    // category is taken; with no categories at all it stays undefined.
    this.category = this.getSelected()?.category ?? this.data.categories[0]?.type;
  }

  protected override content() {
    const { active_journal_theme: active, categories, theme_list } = this.data;
    return themeSelector({
      covers: getThemeCovers(this.selected),
      theme: this.getSelected(),
      isSetting: this.isSetting,
      active,
      category: this.category,
      tabs: categories.map(({ type, name }) => ({
        type,
        name,
        count: theme_list.filter(theme => theme.category === type && theme.can_equip).length,
      })),
      groups: this.getTagGroups(),
    });
  }

  private getSelected(): JournalTheme | undefined {
    return this.data.theme_list.find(({ type }) => type === this.selected);
  }

  /** The category's themes under each of their tags, those that the player has first. */
  private getTagGroups(): TagGroup[] {
    const groups = new Map<string, TagGroup & { order: number }>();
    const { theme_list, tags } = this.data;
    for (const theme of theme_list) {
      if (theme.category !== this.category) continue;
      const { tag_types: types } = theme;
      // A theme with two tags appears in two groups. One without tags goes under the general tag,
      // so that it doesn't vanish from its category.
      for (const type of types.length > 0 ? types : [GENERAL]) {
        // A tag that the data doesn't describe still gets a group, named after its type and with 0
        // as its place.
        const tag = tags.find(each => each.type === type) ?? { name: type, display_order: 0 };
        const order = type === GENERAL ? GENERAL_ORDER : tag.display_order;
        const group = groups.get(type) ?? { name: tag.name || type, order, themes: [] };
        group.themes.push(theme);
        groups.set(type, group);
      }
    }
    // Sorts arrays that were made above, so the order of the data's own list stays as it was.
    for (const { themes } of groups.values()) themes.sort(byOrder);
    return [...groups.values()].sort((a, b) => a.order - b.order);
  }

  private onSelectClicked(): void {
    // Kept for the callback: the player may look at another theme before the answer comes, and the
    // one that was sent must become active.
    const type = this.selected;
    if (!type || this.isSetting) return;
    // Set before the call, so that a second tap returns at the check above until the attempt has
    // ended.
    this.isSetting = true;
    this.render();
    this.options.equip(type, {
      success: () => {
        this.data.active_journal_theme = type;
        this.render();
      },
      ended: () => {
        this.isSetting = false;
        this.render();
      },
    });
  }
}

function byOrder(a: JournalTheme, b: JournalTheme): number {
  // Having a theme outweighs its place: one that can be equipped with order 9 stands before one
  // that can't with order 1.
  if (a.can_equip !== b.can_equip) return a.can_equip ? -1 : 1;
  return a.display_order - b.display_order;
}
