import { Session } from "#core/Session";
import { closedRegion } from "#templates/views/ClosedRegionView";
import { View } from "#ui/View";

/** What a screen shows that the game does not have yet. */
export class ClosedRegionView extends View {
  constructor() {
    super("closedRegionView screen leather");
  }

  protected override content() {
    return closedRegion(Session.hasUser());
  }
}
