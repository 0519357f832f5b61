import { html } from "lit-html";
import { Dispatcher, type GuideArrowOptions } from "#core/Dispatcher";
import { placeAt } from "#ui/placeAt";
import { View } from "#ui/View";
import "./GuideArrowView.css";

/** An arrow whose tip is at the given place. It points up, and turns clockwise by `angle`. */
export class GuideArrowView extends View {
  constructor({ isAnimated = true, angle, zoom, zIndex, ...place }: GuideArrowOptions) {
    super(`guideArrowView ${isAnimated ? "animated" : "staticPoint"}`);
    const { style } = this.element;
    placeAt(this.element, place);
    if (angle) style.rotate = angle;
    if (zoom) style.scale = String(zoom);
    if (zIndex) style.zIndex = String(zIndex);
    this.listenTo(Dispatcher, "ui.removeGuideArrows", () => this.close());
    this.listenTo(Dispatcher, "navigate", () => this.close());
  }

  protected override content() {
    return html`<div class="arrow"></div>`;
  }
}
