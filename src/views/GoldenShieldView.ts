import type { UserModel } from "#models/UserModel";
import { goldenShield } from "#templates/views/GoldenShieldView";
import { CountdownView } from "#ui/CountdownView";
import { View } from "#ui/View";
import { time, toCountDownString } from "#utils/DateUtil";

/** What the golden shield does, and how long it still lasts. */
export class GoldenShieldView extends View {
  private expiry = 0;
  private readonly countdown = this.addChild(
    new CountdownView({
      format: seconds => toCountDownString(seconds, true),
      ended: () => this.render(),
    }),
  );

  constructor(private readonly options: { model: UserModel }) {
    super("screen goldenShieldView");
    this.readExpiry();
    this.listenTo(options.model, "change:golden_shield_seconds", () => {
      this.readExpiry();
      this.render();
    });
  }

  protected override content() {
    const seconds = Math.max(0, this.expiry - time());
    return goldenShield(seconds, seconds > 0 ? this.countdown.to(this.expiry) : undefined);
  }

  private readExpiry(): void {
    this.expiry = time() + this.options.model.get("golden_shield_seconds");
  }
}
