import { View } from "#ui/View";
import { quietMoment } from "#utils/quietMoment";

/** Lazy views of the first screen wait until the rest of it is there. On later screens they come at once. */
let firstMoment: Promise<unknown> | undefined;

/**
 * Holds views that come a little later than the rest of their screen. Their modules may load only then, too. All load
 * at the same time, but none comes before those above it: nothing moves that the player has seen.
 */
export class LazyView extends View {
  private readonly views: View[] = [];

  constructor(...loads: (() => Promise<View[]>)[]) {
    super();
    this.fill(loads);
  }

  protected override content() {
    return this.views.map(view => view.render().element);
  }

  private async fill(loads: (() => Promise<View[]>)[]): Promise<void> {
    firstMoment ??= quietMoment();
    await firstMoment;
    if (this.isClosed) return;
    // A view that can't be loaded is left out of the screen.
    for (const coming of loads.map(load => load().catch(() => []))) {
      const views = await coming;
      this.views.push(...views.map(view => this.addChild(view)));
      if (this.isClosed) for (const view of views) view.close();
      else this.render();
    }
  }
}
