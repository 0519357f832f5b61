import { View } from "#ui/View";
import { quietMoment } from "#utils/quietMoment";

/** Lazy views of the first screen wait until the rest of it is there. On later screens they come at once. */
let firstMoment: Promise<unknown> | undefined;

/** Holds a view that comes a little later than the rest of its screen. Its module may load only then, too. */
export class LazyView extends View {
  private view: View | undefined;

  constructor(load: () => View | Promise<View>) {
    super();
    // A view that can't be loaded is left out of the screen.
    this.fill(load).catch(() => {});
  }

  protected override content() {
    return this.view?.render().element;
  }

  private async fill(load: () => View | Promise<View>): Promise<void> {
    firstMoment ??= quietMoment();
    await firstMoment;
    if (this.isClosed) return;
    this.view = this.addChild(await load());
    if (this.isClosed) this.view.close();
    else this.render();
  }
}
