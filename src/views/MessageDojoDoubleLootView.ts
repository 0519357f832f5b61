import { globals } from "#globals";
import { DOJO_DOUBLE_LOOT, eventsOf } from "#models/EventData";
import type { UserModel } from "#models/UserModel";
import { dojoDoubleLoot } from "#templates/views/MessageDojoDoubleLootView";
import { View } from "#ui/View";
import { toList } from "#utils/ObjectUtil";

/** The mice that drop two tokens in place of one. */
export class MessageDojoDoubleLootView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("dojoDoubleLootView");
  }

  protected override content() {
    const event = eventsOf(this.options.model)[DOJO_DOUBLE_LOOT];
    const mice = toList(event?.mice_type).map(type => globals.objectFactory.getMouseByType(type));
    return event && dojoDoubleLoot(mice);
  }
}
