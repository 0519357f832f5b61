import { html } from "lit-html";
import { View } from "#ui/View";
import "../templates/views/ErrorView.css";

/** Shows a whole page that something between the game and its server answered with. */
export class ErrorGenericHTMLView extends View {
  private readonly page: string;

  constructor({ html_to_render = "" }: { html_to_render?: string } = {}) {
    super("errorGenericHTMLView");
    this.page = html_to_render;
  }

  /** In a frame of its own, where none of its scripts run. */
  protected override content() {
    return html`<iframe sandbox="" title="Message" srcdoc=${this.page}></iframe>`;
  }
}
