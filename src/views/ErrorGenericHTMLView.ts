import { contactServer } from "#core/server/contactServer";
import { foreignPage } from "#templates/views/ErrorView";
import { View } from "#ui/View";

/** Shows a whole page with which something between the game and its server has answered. */
export class ErrorGenericHTMLView extends View {
  protected override taps = { ".wayOut .button": contactServer };
  private readonly page: string;

  constructor({ html_to_render = "" }: { html_to_render?: string } = {}) {
    super("errorGenericHTMLView");
    this.page = html_to_render;
  }

  protected override content() {
    return foreignPage(this.page);
  }
}
