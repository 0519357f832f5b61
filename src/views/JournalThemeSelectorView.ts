import type { JournalTheme, JournalThemeData } from "#models/JournalRecords";
import { type TagGroup, themeSelector } from "#templates/views/JournalThemeSelectorView";
import { View } from "#ui/View";
import { toList } from "#utils/ObjectUtil";
import { getThemeCovers } from "#views/JournalView";

export interface EquipCallbacks {
  success: () => void;
  /** Runs also after a failure. */
  ended: () => void;
}

interface Options {
  themes?: Partial<JournalThemeData> | null;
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
  private readonly data: Partial<JournalThemeData>;
  private readonly themes: readonly JournalTheme[];
  private readonly categories: JournalThemeData["categories"];
  private readonly tags: JournalThemeData["tags"];
  /** The theme that the player looks at. */
  private selected: string | undefined;
  private category: string | undefined;
  private isSetting = false;

  constructor(private readonly options: Options) {
    super("journalThemeSelectorView");
    this.data = options.themes ?? {};
    this.themes = toList(this.data.theme_list);
    this.categories = toList(this.data.categories);
    this.tags = toList(this.data.tags);
    this.selected = this.data.active_journal_theme;
    this.category = this.getSelected()?.category ?? this.categories[0]?.type;
  }

  protected override content() {
    const { active_journal_theme: active } = this.data;
    return themeSelector({
      covers: getThemeCovers(this.selected),
      theme: this.getSelected(),
      isSetting: this.isSetting,
      active,
      category: this.category,
      tabs: this.categories.map(({ type, name }) => ({
        type,
        name,
        count: this.themes.filter(theme => theme.category === type && theme.can_equip).length,
      })),
      groups: this.getTagGroups(),
    });
  }

  private getSelected(): JournalTheme | undefined {
    return this.themes.find(({ type }) => type === this.selected);
  }

  /** The category's themes under each of their tags, those that the player has first. */
  private getTagGroups(): TagGroup[] {
    const groups = new Map<string, TagGroup & { order: number }>();
    for (const theme of this.themes) {
      if (theme.category !== this.category) continue;
      const types = toList(theme.tag_types);
      for (const type of types.length > 0 ? types : [GENERAL]) {
        const tag = this.tags.find(each => each.type === type);
        const order = type === GENERAL ? GENERAL_ORDER : (tag?.display_order ?? 0);
        const group = groups.get(type) ?? { name: tag?.name ?? type, order, themes: [] };
        group.themes.push(theme);
        groups.set(type, group);
      }
    }
    for (const { themes } of groups.values()) themes.sort(byOrder);
    return [...groups.values()].sort((a, b) => a.order - b.order);
  }

  private onSelectClicked(): void {
    const type = this.selected;
    if (!type || this.isSetting) return;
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

const byOrder = (a: JournalTheme, b: JournalTheme): number =>
  Number(b.can_equip) - Number(a.can_equip) || a.display_order - b.display_order;
