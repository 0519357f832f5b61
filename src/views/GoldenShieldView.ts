/*
 * Draws the screen from the player's remaining shield seconds, and again when that value changes
 * or the countdown ends, so that the box can turn from active to inactive.
 */
import type { UserModel } from "#models/UserModel";
import { goldenShield } from "#templates/views/GoldenShieldView";
import { CountdownView } from "#ui/CountdownView";
import { View } from "#ui/View";
import { toCountDownString } from "#utils/DateUtil";

/** What the golden shield does, and how long it still lasts. */
export class GoldenShieldView extends View {
  private readonly countdown = this.addChild(
    new CountdownView({
      format: seconds => toCountDownString(seconds, true),
      ended: () => this.render(),
    }),
  );

  constructor(private readonly options: { model: UserModel }) {
    super("screen goldenShieldView");
    this.listenTo(options.model, "change:golden_shield_seconds", () => this.render());
  }

  protected override content() {
    const { model } = this.options;
    const seconds = model.getShieldSeconds();
    // At 0 seconds no countdown is passed, and by that the template knows to show INACTIVE and
    // leave out the expiry lines.
    return goldenShield(
      seconds,
      seconds > 0 ? this.countdown.to(model.localShieldExpiry) : undefined,
    );
  }
}
