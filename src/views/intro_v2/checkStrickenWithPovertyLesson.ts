import { Dispatcher } from "#core/Dispatcher";
import type { UserModel } from "#models/UserModel";
import {
  hasCompletedIntro,
  hasSeenPovertyLesson,
  setHasSeenPovertyLesson,
} from "#utils/IntroV2Util";

/** The most gold with which a player counts as poor. */
const POVERTY = 100;

/** The instructor tells about the King's wage the first time that a player has hardly any gold left. */
export async function checkStrickenWithPovertyLesson(user: UserModel): Promise<void> {
  // Without a number from the server nobody is poor.
  const { gold = Number.POSITIVE_INFINITY } = user.attributes;
  const isPoor = gold <= POVERTY;
  if (!isPoor || !hasCompletedIntro() || hasSeenPovertyLesson()) return;
  setHasSeenPovertyLesson(true);
  const { MessageCharacterBoxView } = await import("#views/MessageCharacterBoxView");
  const say = (message: string, buttonText: string) =>
    Dispatcher.trigger("ui.showOverlayView", {
      view: new MessageCharacterBoxView({ message, buttonText }),
      overlay: true,
      replace: false,
    });
  say("Oh, no! You're stricken with poverty!", "Next");
  say("Fear not, however, for the King grants his hunters a wage of 50 gold per hour!", "OK");
}
