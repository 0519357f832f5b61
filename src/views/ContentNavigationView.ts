/*
 * Shows the title from the latest "navigate" event, and "Camp" until one brings a title.
 */
import { html } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import "./ContentNavigationView.css";

/** The title bar under the header. */
export class ContentNavigationView extends View {
  private title: Content = "Camp";

  constructor() {
    super("contentNavigationView");
    this.listenTo(Dispatcher, "navigate", ({ title }) => {
      // An undefined title keeps the old one, while an empty title clears the bar.
      if (title === undefined) return;
      this.title = title || "";
      this.render();
    });
  }

  protected override content() {
    return html`<h1 class="contentNavTitle">${this.title}</h1>`;
  }
}
