import { Dispatcher, type GuideArrowOptions, type UIConfig } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { configureFrame } from "#core/screen/frameParts";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import type { UserModel } from "#models/UserModel";
import type { Spot } from "#ui/placeAt";
import type { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { MessageCharacterBoxView } from "#views/MessageCharacterBoxView";

/** A message of the instructor. Without a place he stands in the middle of the page. */
interface Speech extends Spot {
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
  /** Parts of the frame that this lesson switches on or off. */
  frame?: UIConfig;
  begins?: () => void;
  /** The messages, one after another. */
  says: Speech[];
  /** Runs when the player has read the last message. */
  follows?: () => void;
}

/** The last message, while the instructor waits for the player to go where its arrow points. */
let hint: View | undefined;

/**
 * Plays a lesson. The instructor waits behind whatever lies over the screen, except for a hint of his own. If
 * the player goes elsewhere, the rest is left out.
 */
export function playLesson({ frame, begins, says, follows }: Lesson): void {
  hint?.close();
  begins?.();
  if (frame) configureFrame(frame);
  say(says, follows);
}

function say([speech, ...rest]: Speech[], follows: () => void = () => {}): void {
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
      // The view closes first: it takes its arrow with it, and the next step may bring another one.
      view.close();
      if (event) WexholtEventTracker.logEvent(event);
      say(rest, follows);
    },
  });
  if (!button) hint = view;
  Dispatcher.trigger("ui.showOverlayView", { view, overlay, replace: false });
}
