import { Dispatcher, type GuideArrowOptions, type UIConfig } from "#core/Dispatcher";
import { getHunter } from "#core/player/getHunter";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import type { UserModel } from "#models/UserModel";
import type { Spot } from "#ui/placeAt";
import type { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { MessageCharacterBoxView } from "#views/MessageCharacterBoxView";

/** One thing that the instructor says. Without a place he stands in the middle of the page. */
interface Speech extends Spot {
  message: Content | ((hunter: UserModel) => Content);
  /** Absent: he waits until the player goes where the arrow points. */
  button?: string;
  /** How he comes in. */
  enters?: "climbIn" | "dropIn" | "popIn" | "popInForOverlay" | "slideInLeft";
  /** Points at what he speaks of. */
  arrow?: GuideArrowOptions;
  /** Darkens the screen behind him. */
  overlay?: boolean;
  /** Logged when the player has read it. */
  event?: string;
}

export interface Lesson {
  /** Parts of the frame that this lesson switches on or off. */
  frame?: UIConfig;
  begins?: () => void;
  /** One after another. */
  says: Speech[];
  /** What follows when the player has read the last one. */
  follows?: () => void;
}

/** What the instructor said last, while he waits for the player to go where his arrow points. */
let hint: View | undefined;

/**
 * The instructor waits behind whatever lies over the screen, except for a hint of his own. If the player goes
 * elsewhere, the rest is left out.
 */
export function playLesson({ frame, begins, says, follows }: Lesson): void {
  hint?.close();
  begins?.();
  if (frame) Dispatcher.trigger("ui.config", frame);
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
    message: typeof message === "function" ? message(getHunter()) : message,
    buttonText: button,
    className: `messageCharacterBoxView ${enters}`,
    callback: () => {
      // First: it takes its arrow with it, and what follows may bring another one.
      view.close();
      if (event) WexholtEventTracker.logEvent(event);
      say(rest, follows);
    },
  });
  if (!button) hint = view;
  Dispatcher.trigger("ui.showOverlayView", { view, overlay, replace: false });
}
