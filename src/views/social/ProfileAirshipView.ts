import type { AirshipHangar } from "#models/AirshipHangar";
import { airshipHangar } from "#templates/views/social/ProfileAirshipView";
import { View } from "#ui/View";

/** A hunter's airship, and the sets of parts that they own for it. */
export class ProfileAirshipView extends View {
  constructor(private readonly options: { hangar: AirshipHangar }) {
    super("profileAirshipView screen");
  }

  protected override content() {
    return airshipHangar(this.options.hangar);
  }
}
