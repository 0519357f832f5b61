import { Session } from "#core/Session";
import { globals } from "#globals";
import type { TitleModel } from "#models/TitleModel";
import { levelUp } from "#templates/views/LevelUpView";
import { View } from "#ui/View";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { VICTORY_HORNS } from "#vars/AudioIdentifiers";

/** Celebrates a new title. */
export class LevelUpView extends View {
  protected override taps = { ".button": () => this.close() };

  constructor({ extraClassName = "" } = {}) {
    super(`levelUpView overlay ${extraClassName}`);
    preloadFX(VICTORY_HORNS, "audio/victory_horns.mp3");
  }

  protected override content() {
    const user = Session.getUser();
    const title = user?.getTitle();
    const badge = (model: TitleModel) => ({
      type: model.get("type") ?? "",
      name: model.getTitle(user?.getGender()),
      icon: model.getBorderIcon(),
    });
    const former = title && getFormer(title);
    return levelUp(title && badge(title), former && badge(former));
  }

  protected override onDOM(): void {
    play(VICTORY_HORNS);
  }

  protected override onClose(): void {
    unload(VICTORY_HORNS);
  }
}

const rankOf = (title: TitleModel): number => title.get("display_order") ?? 0;

/** The next lower one. */
const getFormer = (title: TitleModel): TitleModel | undefined =>
  globals.objectFactory.titleCollection.models
    .filter(other => rankOf(other) < rankOf(title))
    .sort((one, other) => rankOf(other) - rankOf(one))[0];
