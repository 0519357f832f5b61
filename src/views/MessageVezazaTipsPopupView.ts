import { globals } from "#globals";
import { huntingTipsBox } from "#templates/views/environment_help/VezazaTipsHelpView";
import { View } from "#ui/View";

/** The same tips in a box, for a place that has tasks. */
export class MessageVezazaTipsPopupView extends View {
  protected override taps = { ".rezuvDoneButton": () => this.close() };

  /** `environment_id`: the location's id or type. */
  constructor(private readonly options: { environment_id: string | number }) {
    super("vezazaTipsHelpView");
  }

  protected override content() {
    const environment = globals.objectFactory.getEnvironment(this.options.environment_id);
    return huntingTipsBox(environment?.attributes);
  }
}
