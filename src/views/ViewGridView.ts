import { View } from "#ui/View";

/** A screen made of several views under one another. */
export class ViewGridView extends View {
  constructor(
    className: string,
    private readonly views: readonly View[],
  ) {
    super(`viewGridView screen ${className}`);
    for (const view of views) this.addChild(view);
  }

  protected override content() {
    return this.views.map(view => view.render().element);
  }
}
