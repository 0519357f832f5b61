/*
 * Opens the camp and, for a new player in the first town, starts a lesson there. `view` looks for
 * the lesson before it makes the camp's view and leaves it in `playLesson`, where `opened` picks
 * it up.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import type { UserModel } from "#models/UserModel";
import { hasArrivedInDuvidaz, hasLearnedWindmill } from "#utils/IntroV2Util";
import { CampView } from "#views/CampView";

export const CampController = {
  showCamp(): Promise<void> {
    const model = getPlayer();
    let playLesson: (() => void) | undefined;
    return openScreen({
      title: "Camp",
      navButton: "camp",
      message: "Setting up camp...",
      view: async () => {
        playLesson = await findLesson(model);
        return new CampView({ model });
      },
      // Looks at the variable only when it is called, because `view` fills it later than this
      // object is made.
      opened: () => playLesson?.(),
    });
  },
};

/** The lesson for a new player's first town: once where to go, and once how to go on from there. */
async function findLesson(user: UserModel): Promise<(() => void) | undefined> {
  if (user.getPlaceType() !== "town_of_duvidaz") return undefined;
  const isNew = !hasArrivedInDuvidaz();
  const isReady = user.getTitle()?.get("type") === "apprentice" && !hasLearnedWindmill();
  if (!isNew && !isReady) return undefined;
  const [{ lessons }, { playLesson }] = await Promise.all([
    import("#views/intro_v2/lessons"),
    import("#views/intro_v2/playLesson"),
  ]);
  // Arrival goes first when both lessons are due. The modules above are loaded only if at least
  // one is.
  return () => playLesson(isNew ? lessons.duvidaz : lessons.windmill);
}
