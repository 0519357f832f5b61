/*
 * Joins a running countdown with hunting tips for the player's current environment. The countdown
 * is made once, from the stats at the time of opening.
 */
import { readSuperBrieFactory } from "#models/locationStats/super_brie_factory";
import type { UserModel } from "#models/UserModel";
import { birthdayInfo } from "#templates/views/environment_stat/MessageBirthdayInfoView";
import { View } from "#ui/View";
import { DateCountdownView } from "#views/DateCountdownView";

/** Tells how long the game's birthday lasts, and what helps at its factory. */
export class MessageBirthdayInfoView extends View {
  /**
   * Kept as a field so that each rendering places the same element again instead of starting a new
   * countdown.
   */
  private readonly countdown: View;

  /**
   * The child must be rendered here, since content() only hands over its element. The environment
   * is not fixed here but read at each rendering.
   */
  constructor(private readonly model: UserModel) {
    super("birthdayInfoView vezazaTipsHelpView");
    const stats = model.read("location_stats", readSuperBrieFactory);
    const { start_date, end_date, is_shutdown } = stats;
    this.countdown = this.addChild(
      new DateCountdownView({
        start_date,
        end_date,
        is_shutdown_enabled: is_shutdown,
        icon_text: "🎈",
      }),
    ).render();
  }

  protected override content() {
    return birthdayInfo(this.model.getEnvironment()?.attributes, this.countdown.element);
  }
}
