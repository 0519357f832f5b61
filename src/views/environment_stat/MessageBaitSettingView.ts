import type { BaitSetting } from "#models/locationStats/folklore_forest";
import { baitSettingBox } from "#templates/views/environment_stat/MessageBaitSettingView";
import { View } from "#ui/View";

/** Asks what happens to the bait when a book or a visit to the castle is over. */
export class MessageBaitSettingView extends View {
  protected override taps = {
    ".baitSettingOption": ({ dataset }: HTMLElement) => {
      this.choice = dataset.preference as BaitSetting;
      this.render();
    },
    ".baitSettingConfirmButton": () => {
      this.close();
      if (this.choice !== this.setting) this.change();
    },
  };
  private choice: BaitSetting;

  /** `change` runs only if the player has chosen another setting. */
  constructor(
    private readonly question: string,
    private readonly setting: BaitSetting,
    private readonly change: () => void,
  ) {
    super("baitSettingView");
    this.choice = setting;
  }

  protected override content() {
    return baitSettingBox(this.question, this.choice);
  }
}
