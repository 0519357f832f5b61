import { globals } from "#globals";
import { placeTips } from "#templates/views/environment_help/VezazaTipsHelpView";
import { View } from "#ui/View";

/** The instructor's tips for a location, shown where a place has no tasks of its own. */
export class VezazaTipsHelpView extends View {
  /** `environment_id`: the location's id or type. */
  constructor(private readonly options: { environment_id: string | number }) {
    super("vezazaTipsHelpView place singleColumn");
  }

  protected override content() {
    const environment = globals.objectFactory.getEnvironment(this.options.environment_id);
    return placeTips(environment?.attributes);
  }
}
