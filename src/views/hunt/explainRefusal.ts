import type { MessageBoxOptions } from "#core/Dispatcher";
import { getLastActivity, getTurnKind, type HuntOutcome } from "#models/HuntOutcome";
import type { UserModel } from "#models/UserModel";
import type { Notice } from "#templates/views/HuntResultOverlayView";
import { time, toCountDownString } from "#utils/DateUtil";
import { hasPurchasedBait } from "#utils/IntroV2Util";
import { getProfilePicture } from "#utils/ProfilePictureUtil";

/** The things to show when the horn was refused. */
interface Explanation {
  /** A box in place of the whole hunt. */
  box?: MessageBoxOptions;
  /** Tells whose hunt it was; its result follows. */
  notice?: Notice;
  /** Set only for a trap without bait: the server doesn't record that as a hunt. */
  outcome?: HuntOutcome;
}

/** Seconds from one horn to the next. */
const HORN_PAUSE = 900;

/** Finds the reason in the player's record. Undefined when there is none. */
export function explainRefusal(user: UserModel): Explanation | undefined {
  if (!user.hasBait()) {
    const hasCheese = user.getInventory().hasAnyOfClassification("bait") && hasPurchasedBait();
    return { outcome: `attractionFailureOutOfBait${hasCheese ? "Inventory" : "Shoppe"}` };
  }
  if (user.isActiveTurnAllowed()) return undefined;

  const activity = getLastActivity(user.getTrap());
  const kind = getTurnKind(activity);
  if (kind === "linked") {
    const elapsed = toCountDownString(time() - (activity.timestamp || time()));
    const friendPicture = getProfilePicture(activity.friend_snuid);
    return { notice: { kind, elapsed, friend: activity.friend, friendPicture } };
  }
  if (kind === "passive")
    return {
      box: {
        title: "You were recently on a hunt.",
        message: "You have recently been on a hunt or a friend sounded your horn for you.",
        buttonText: "View Journal",
        buttonHref: "#/journal",
        buttonClassName: "gold medium fluid",
        overlay: true,
      },
    };
  const elapsed = HORN_PAUSE - user.get("next_activeturn_seconds");
  return { notice: { kind: "alreadyHunted", elapsed: toCountDownString(elapsed) } };
}
