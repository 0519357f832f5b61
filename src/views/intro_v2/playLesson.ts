import { Dispatcher, type GuideArrowOptions, type UIConfig } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { playing } from "#core/player/playing";
import { ifStillHere, markScreen } from "#core/screen/currentScreen";
import { configureFrame, resetFrame } from "#core/screen/frameParts";
import { openAnew } from "#core/screen/goTo";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import type { UserModel } from "#models/UserModel";
import type { Spot } from "#ui/placeAt";
import type { View } from "#ui/View";
import { isCampPage } from "#utils/isCampPage";
import type { Content } from "#utils/markup";
import { MessageCharacterBoxView } from "#views/MessageCharacterBoxView";

/** A message of the instructor. Without a place he stands in the middle of the page. */
export interface Speech extends Spot {
  message: Content | ((hunter: UserModel) => Content);
  /** The button's text. Absent: the instructor waits until the player goes where the arrow points. */
  button?: string;
  /** The instructor's animation. */
  enters?: "climbIn" | "dropIn" | "popIn" | "popInForOverlay" | "slideInLeft";
  /** An arrow that points at what the message is about. */
  arrow?: GuideArrowOptions;
  /** Darkens the screen behind the instructor. */
  overlay?: boolean;
  /** The event that is logged when the player has read the message. */
  event?: string;
}

export interface Lesson {
  /** Whether the player is there already: then the screen itself says what is next. */
  isThere?: () => boolean;
  /** Parts of the frame that this lesson switches on or off. */
  frame?: UIConfig;
  begins?: () => void;
  /** The messages, one after another. */
  says: Speech[];
  /** Notes that the player has read the last message, or hunted on. Until then the lesson may come again. */
  teaches?: (isLearned: true) => void;
  /** Runs after that. */
  follows?: () => void;
}

/** The latest message that the player hasn't read. */
let unread: View | undefined;

/**
 * Plays a lesson. The instructor waits behind whatever lies over the screen, except for a hint of his own, and
 * says again what had to make way for something else. If the player goes elsewhere, the rest is left out.
 */
export function playLesson({ isThere, frame = {}, begins, says, teaches, follows }: Lesson): void {
  begins?.();
  if (isThere?.()) {
    const showNext = ifStillHere(() => openAnew(location.hash));
    Dispatcher.trigger("ui.whenUncovered", showNext);
    return;
  }
  configureFrame(frame);
  const { user } = playing;
  let isLearned = !teaches;
  const end = (): void => {
    isLearned = true;
    teaches?.(true);
    resetFrame();
  };
  // The next hunt passes over the lesson, wherever the player is, and decides anew what is due.
  Dispatcher.once("user.hornSuccess", () => {
    unread = undefined;
    if (!isLearned && playing.user === user) end();
  });
  say(says, () => {
    end();
    follows?.();
  });
}

/** Plays a lesson that leads to the camp. Whoever is there already gets the camp's own. */
export function leadToCamp(lesson: Lesson): void {
  if (isCampPage()) openAnew("camp");
  else playLesson(lesson);
}

function say([speech, ...rest]: Speech[], follows: () => void): void {
  if (!speech) {
    follows();
    return;
  }
  const { message, button, enters = "", overlay, event, ...place } = speech;
  const view = new MessageCharacterBoxView({
    ...place,
    message: typeof message === "function" ? message(getPlayer()) : message,
    buttonText: button,
    makesRoom: !overlay,
    className: `messageCharacterBoxView ${enters}`,
    callback: () => {
      unread = undefined;
      // The view closes first: it takes its arrow with it, and the next step may bring another one.
      view.close();
      if (event) WexholtEventTracker.logEvent(event);
      say(rest, follows);
    },
  });
  unread = view;
  const isStillHere = markScreen();
  const ifMissed = (run: () => void) => () => {
    if (unread === view && isStillHere()) run();
  };
  const repeat = ifMissed(() => say([speech, ...rest], follows));
  view.on(
    "close",
    ifMissed(() => Dispatcher.trigger("ui.whenUncovered", repeat)),
  );
  Dispatcher.trigger("ui.showOverlayView", { view, overlay, replace: false, makesWay: !button });
}
