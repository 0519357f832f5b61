import { Session } from "#core/Session";
import { getActiveAuras } from "#models/getActiveAuras";
import { auraList } from "#templates/views/AuraView";
import { View } from "#ui/View";

/** The player's auras: what helps them for a time. */
export class AuraView extends View {
  constructor() {
    super("screen auraView");
  }

  protected override content() {
    return auraList(getActiveAuras(Session.getUser()));
  }
}
