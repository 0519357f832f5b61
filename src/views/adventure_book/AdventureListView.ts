import { Dispatcher } from "#core/Dispatcher";
import { pageNotes } from "#core/screen/pageNotes";
import type { AdventureTitleGroup } from "#models/AdventureRecord";
import type { UserModel } from "#models/UserModel";
import { adventureList } from "#templates/views/adventure_book/AdventureListView";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  collection: readonly AdventureTitleGroup[];
}

/** All adventures, under the titles for which they are made. */
export class AdventureListView extends View {
  protected override taps = {
    ".titleHead": ({ dataset }: HTMLElement) => this.toggle(dataset.type ?? ""),
  };
  /** The opened groups, which are still open after a look at an adventure. */
  private readonly open: Set<string>;

  constructor(private readonly options: Options) {
    super("adventureListView screen singleColumn");
    const type = options.model.getTitle()?.get("type");
    this.open = new Set(pageNotes.get().groups ?? (type ? [type] : []));
  }

  protected override content() {
    const { model, collection } = this.options;
    return adventureList(collection, this.open, model.getTitle()?.getRank() ?? 0);
  }

  /** Scrolls to the player's own title, or to the first group that they had opened. */
  protected override onDOM(): void {
    const target = this.element.querySelector<HTMLElement>(".titleGroup:has([aria-expanded=true])");
    if (target) Dispatcher.trigger("ui.scrollTo", { target });
  }

  /** From another tab, the list opens at the player's title again. An adventure has an entry of its own. */
  protected override onClose(): void {
    pageNotes.keep({ groups: undefined });
  }

  private toggle(type: string): void {
    if (!this.open.delete(type)) this.open.add(type);
    pageNotes.keep({ groups: [...this.open] });
    this.render();
  }
}
