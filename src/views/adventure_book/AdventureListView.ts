import { Dispatcher } from "#core/Dispatcher";
import type { AdventureTitleGroup } from "#models/Adventure";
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
  private readonly open = new Set<string>();

  constructor(private readonly options: Options) {
    super("adventureListView screen");
    const type = options.model.getTitle()?.get("type");
    if (type) this.open.add(type);
  }

  protected override content() {
    const { model, collection } = this.options;
    return adventureList(collection, this.open, model.getTitle()?.getRank() ?? 0);
  }

  /** Scrolls to the player's own title. */
  protected override onDOM(): void {
    const target = this.element.querySelector<HTMLElement>(".titleGroup:has([aria-expanded=true])");
    if (target) Dispatcher.trigger("ui.scrollTo", { target });
  }

  private toggle(type: string): void {
    if (!this.open.delete(type)) this.open.add(type);
    this.render();
  }
}
