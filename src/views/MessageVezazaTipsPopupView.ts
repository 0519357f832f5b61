import { globals } from "#globals";
import { huntingTipsBox } from "#templates/views/environment_help/VezazaTipsHelpView";
import { View } from "#ui/View";

/** The instructor's tips in a box, for a place that has tasks. */
export class MessageVezazaTipsPopupView extends View {
  protected override taps = { ".rezuvDoneButton": () => this.close() };

  /** `environment_id`: the location's id or type. `buttonText`: instead of "Got it.". */
  constructor(private readonly options: { environment_id: string | number; buttonText?: string }) {
    super("vezazaTipsHelpView");
  }

  protected override content() {
    const { environment_id, buttonText } = this.options;
    const environment = globals.objectFactory.getEnvironment(environment_id);
    return huntingTipsBox(environment?.attributes, buttonText);
  }
}
