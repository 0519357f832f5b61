import { html } from "lit-html";
import type { GuideArrowOptions } from "#core/Dispatcher";
import { placeAt } from "#ui/placeAt";
import { View } from "#ui/View";
import "./GuideArrowView.css";

/** An arrow of the tutorial, with its tip at a given place. It points up, and turns clockwise by `angle`. */
export class GuideArrowView extends View {
  constructor(private readonly options: GuideArrowOptions) {
    const { isAnimated = true, angle, zoom, zIndex, at: _, ...place } = options;
    super(`guideArrowView ${isAnimated ? "animated" : "staticPoint"}`);
    const { style } = this.element;
    placeAt(this.element, place);
    if (angle) style.rotate = angle;
    if (zoom) style.scale = String(zoom);
    if (zIndex) style.zIndex = String(zIndex);
  }

  protected override content() {
    return html`<div class="arrow"></div>`;
  }

  protected override onDOM(): void {
    if (!this.options.at) return;
    const point = () => this.pointAt(this.options.at);
    point();
    this.listenToPage(window, "resize", point);
    // The header may still be sliding in, and move what the arrow points at.
    this.listenToPage(document, "transitionend", point);
  }

  /** Points at an element. The tip stands at the edge on the side from which the arrow comes. */
  private pointAt(selector = ""): void {
    const page = this.element.parentElement;
    const element = page?.querySelector(selector);
    if (!page || !element) return;
    const target = element.getBoundingClientRect();
    const bar = element.closest(".navigationBar");
    // Beside a wide page the navigation bar stands upright, and has no room above its buttons.
    const angle =
      bar && bar.clientHeight > bar.clientWidth ? "90deg" : (this.options.angle ?? "0deg");
    const turn = (Number.parseInt(angle, 10) * Math.PI) / 180;
    const [right, down] = [Math.sin(turn), -Math.cos(turn)];
    const way = Math.min(target.width / Math.abs(right), target.height / Math.abs(down)) / 2;
    const frame = page.getBoundingClientRect();
    const { style } = this.element;
    style.rotate = angle;
    style.left = `${target.left + target.width / 2 - right * way - frame.left}px`;
    style.top = `${target.top + target.height / 2 - down * way - frame.top}px`;
    style.margin = "0";
  }
}
