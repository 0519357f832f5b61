import { Session } from "#core/Session";
import { levelUp } from "#templates/views/LevelUpView";
import { View } from "#ui/View";

/** Celebrates a new title. */
export class LevelUpView extends View {
  protected override taps = { ".button": () => this.close() };

  constructor({ extraClassName = "" } = {}) {
    super(`levelUpView overlay ${extraClassName}`);
  }

  protected override content() {
    const user = Session.getUser();
    return levelUp(user?.getTitle()?.getTitle(user.getGender()));
  }
}
