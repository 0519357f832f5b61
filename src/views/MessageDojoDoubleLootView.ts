/*
 * Joins the event found for the player to the announcement's template. A render reads the event
 * anew from the model and looks up its mouse types in the object factory; without an event there
 * is no content.
 */
import { globals } from "#globals";
import { dojoDoubleLootOf } from "#models/events/dojoDoubleLoot";
import type { UserModel } from "#models/UserModel";
import { dojoDoubleLoot } from "#templates/views/MessageDojoDoubleLootView";
import { View } from "#ui/View";

/** The mice that drop two tokens in place of one. */
export class MessageDojoDoubleLootView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("dojoDoubleLootView");
  }

  protected override content() {
    const event = dojoDoubleLootOf(this.options.model);
    const find = (type: string) => globals.objectFactory.getMouseByType(type);
    return event && dojoDoubleLoot(event.mice_type.map(find));
  }
}
