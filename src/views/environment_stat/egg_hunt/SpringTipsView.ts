/*
 * Shows the tips page with a countdown that is made once, as a child view, and placed into the
 * template at each drawing.
 */
import { springEggHuntOf } from "#models/events/springEggHunt";
import type { UserModel } from "#models/UserModel";
import { springTips } from "#templates/views/environment_stat/egg_hunt/SpringTipsView";
import { View } from "#ui/View";
import { DateCountdownView } from "#views/DateCountdownView";

/** Rezuv's tips: how long the event lasts, and what it is about. */
export class SpringTipsView extends View {
  private readonly countdown: DateCountdownView;

  constructor({ model }: { model: UserModel }) {
    super("springTipsView");
    // Without an event all three values are undefined, and the countdown is still created. They
    // are read only here, so later changes of the event don't reach it.
    const { start_date, end_date, is_shutdown_enabled } = springEggHuntOf(model) ?? {};
    this.countdown = this.addChild(
      new DateCountdownView({ start_date, end_date, is_shutdown_enabled, icon_text: "🥚" }),
    );
  }

  protected override content() {
    return springTips(this.countdown.render().element);
  }
}
