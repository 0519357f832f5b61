import { View } from "#ui/View";
import { quietMoment } from "#utils/quietMoment";

/** The place of a view that comes a little later than the rest of its screen, and so does its code. */
export class LazyView extends View {
  private view: View | undefined;

  constructor(load: () => Promise<View>) {
    super();
    // If it can't come, the screen does without it.
    this.fill(load).catch(() => {});
  }

  protected override content() {
    return this.view?.render().element;
  }

  private async fill(load: () => Promise<View>): Promise<void> {
    await quietMoment();
    if (this.isClosed) return;
    this.view = this.addChild(await load());
    if (this.isClosed) this.view.close();
    else this.render();
  }
}
