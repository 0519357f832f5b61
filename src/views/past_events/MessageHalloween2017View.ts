/*
 * Shows how to sink a ghostship, handing the template a lookup from an item type to what the
 * player owns of it.
 */
import { ghostshipOf } from "#models/events/ghostship";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { ghostship } from "#templates/views/past_events/MessageHalloween2017View";
import { View } from "#ui/View";

/** Tells how to sink the ghostship. */
export class MessageHalloween2017View extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("halloween2017View");
  }

  protected override content() {
    const { model } = this.options;
    // Without a ghostship its falsy value is returned and the template isn't called.
    return ghostshipOf(model) && ghostship(type => ownedItem(model, type));
  }
}
