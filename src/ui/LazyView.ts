import { View } from "#ui/View";
import { quietMoment } from "#utils/quietMoment";

/** Lazy views of the first screen wait until the rest of it is there. On later screens they come at once. */
let firstMoment: Promise<unknown> | undefined;

/** Holds views that come a little later than the rest of their screen. Their modules may load only then, too. */
export class LazyView extends View {
  private views: View[] = [];

  constructor(load: () => Promise<View[]>) {
    super();
    // A view that can't be loaded is left out of the screen.
    this.fill(load).catch(() => {});
  }

  protected override content() {
    return this.views.map(view => view.render().element);
  }

  private async fill(load: () => Promise<View[]>): Promise<void> {
    firstMoment ??= quietMoment();
    await firstMoment;
    if (this.isClosed) return;
    this.views = (await load()).map(view => this.addChild(view));
    if (this.isClosed) for (const view of this.views) view.close();
    else this.render();
  }
}
