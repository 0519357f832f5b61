/*
 * Shows the question and passes a yes on to the callback it was given; it plants nothing itself,
 * and "Not yet" merely closes it without calling back.
 */
import type { BeanstalkVine, CastleEmbellishment } from "#models/locationStats/bountiful_beanstalk";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import { confirmVine } from "#templates/views/environment_stat/bountiful_beanstalk/MessageBountifulBeanstalkConfirmPlantVineView";
import { View } from "#ui/View";

/** Sums up the chosen vine and embellishments, and asks whether to plant. */
export class MessageBountifulBeanstalkConfirmPlantVineView extends View {
  protected override taps = {
    ".continueButton": () => this.close(),
    ".confirmButton": () => {
      // Closes first, so the callback runs with this question already dismissed.
      this.close();
      this.confirm();
    },
  };

  constructor(
    private readonly vine: BeanstalkVine,
    private readonly embellishments: readonly CastleEmbellishment[],
    private readonly setting: BaitSetting,
    private readonly confirm: () => void,
  ) {
    super("bountifulBeanstalkConfirmPlantVineView");
  }

  protected override content() {
    return confirmVine(this.vine, this.embellishments, this.setting);
  }
}
