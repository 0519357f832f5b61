import type { UserModel } from "#models/UserModel";
import { goldenShield } from "#templates/views/GoldenShieldView";
import { View } from "#ui/View";
import { time } from "#utils/DateUtil";

/** What the golden shield does, and how long it still lasts. */
export class GoldenShieldView extends View {
  private expiry = 0;
  private stopClock = (): void => {};

  constructor(private readonly options: { model: UserModel }) {
    super("screen goldenShieldView");
    this.startClock();
    this.listenTo(options.model, "change:golden_shield_seconds", () => {
      this.startClock();
      this.render();
    });
  }

  protected override content() {
    return goldenShield(this.getRemaining());
  }

  private startClock(): void {
    this.stopClock();
    this.expiry = time() + (this.options.model.get("golden_shield_seconds") ?? 0);
    if (this.getRemaining() > 0) this.stopClock = this.every(1000, () => this.tick());
  }

  private tick(): void {
    if (this.getRemaining() === 0) this.stopClock();
    this.render();
  }

  private getRemaining(): number {
    return Math.max(0, this.expiry - time());
  }
}
