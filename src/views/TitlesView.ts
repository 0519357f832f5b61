/*
 * Turns the player's title and the shared title collection into plain rows for the titles page. It
 * draws again when the player's title or percentage changes, and works out the order and the next
 * title on each drawing.
 */
import { globals } from "#globals";
import type { TitleModel } from "#models/TitleModel";
import type { UserModel } from "#models/UserModel";
import { type TitleRow, titlesPage } from "#templates/views/TitlesView";
import { View } from "#ui/View";

/** The player's title, the progress to the next one, and what each of them allows. */
export class TitlesView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("titlesView screen");
    this.listenTo(options.model, "change:title_id", this.redraw);
    this.listenTo(options.model, "change:title_percentage", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const current = model.getTitle();
    const toRow = (title: TitleModel): TitleRow => ({
      icon: title.getBorderIcon(),
      name: title.getTitle(model.getGender()),
      description: title.getDescription(),
      isActive: title.get("type") === current?.get("type"),
    });
    // Sorts a copy, since sort() works in place and the collection is shared.
    const titles = [...globals.objectFactory.titleCollection.models].sort(
      (one, other) => one.getRank() - other.getRank(),
    );
    // The list ascends, so the first higher rank is the nearest: at rank 2 of 1, 2, 3 it finds 3.
    // Without a current title the rank counts as 0.
    const next = titles.find(title => title.getRank() > (current?.getRank() ?? 0));
    // The type "fabled" ends the progress, whatever ranks the list holds.
    return titlesPage({
      current: current && toRow(current),
      next: current?.get("type") === "fabled" ? undefined : next && toRow(next),
      percentage: model.get("title_percentage"),
      titles: titles.map(toRow),
    });
  }
}
