import { Session } from "#core/Session";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { EnvironmentModel } from "#models/EnvironmentModel";
import type { TitleModel } from "#models/TitleModel";
import { levelUp } from "#templates/views/LevelUpView";
import { View } from "#ui/View";
import { showAd } from "#utils/FullScreenZFPlacementUtil";
import { markup } from "#utils/markup";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { VICTORY_HORNS } from "#vars/AudioIdentifiers";
import { playLesson } from "#views/intro_v2/playLesson";

/** The number of places that the card has room for. */
const MOST_LANDS = 3;

/** Celebrates a new title. */
export class LevelUpView extends View {
  protected override taps = { ".button": () => this.close() };

  constructor({ extraClassName = "" } = {}) {
    super(`levelUpView overlay ${extraClassName}`);
  }

  /** The view may have waited behind a hunt, which has put its sounds away when it closed. */
  protected override begin(): void {
    preloadFX(VICTORY_HORNS, "audio/victory_horns.mp3");
  }

  protected override content() {
    const user = Session.getUser();
    const title = user?.getTitle();
    const badge = (model: TitleModel) => ({
      type: model.get("type"),
      name: model.getTitle(user?.getGender()),
      icon: model.getBorderIcon(),
    });
    const former = title && getFormer(title);
    return levelUp({
      hunter: {
        sn_user_id: user?.get("sn_user_id") ?? "",
        name: user?.get("name") ?? "",
        thumbnail: user?.get("thumbnail"),
      },
      title: title && badge(title),
      former: former && badge(former),
      lands: title ? getLands(title) : [],
    });
  }

  protected override onDOM(): void {
    play(VICTORY_HORNS);
  }

  protected override onClose(): void {
    unload(VICTORY_HORNS);
    showWhatIsNew();
  }
}

/** Tells what the new title opens: a first promotion opens the first road, which the instructor shows. */
async function showWhatIsNew(): Promise<void> {
  const user = Session.getUser();
  const title = user?.getTitle();
  if (title?.get("type") === "recruit") {
    const { lessons } = await import("#views/intro_v2/lessons");
    playLesson(lessons.recruit);
  } else if (title)
    showBox(
      markup(`As a ${title.getTitle(user?.getGender())}, you can now:`),
      markup(title.getDescription()),
      { replace: false, onClose: () => showAd("level_up_celebration_close") },
    );
}

/** The next lower title. */
const getFormer = (title: TitleModel): TitleModel | undefined =>
  globals.objectFactory.titleCollection.models
    .filter(other => other.getRank() < title.getRank())
    .sort((one, other) => other.getRank() - one.getRank())[0];

/** The first places that a hunter with this title, and none with a lower one, may travel to. */
const getLands = (title: TitleModel) =>
  globals.objectFactory.environmentCollection.models
    .filter(
      place =>
        place.get("title_id") === title.get("title_id") &&
        place.get("status") === EnvironmentModel.STATUS_ACTIVE,
    )
    .slice(0, MOST_LANDS)
    .map(place => ({ type: place.get("type"), name: place.get("name") }));
