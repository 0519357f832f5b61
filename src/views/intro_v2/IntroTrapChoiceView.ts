/*
 * Lets a new player pick one of two training traps and sends the choice to the server. The tap
 * passes the button's type to doTrapChoice; with or without a reply to read, finish records the
 * first trap and plays the lesson that leads to camp. If a trap was picked before, a box leads
 * there instead.
 */
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { runAction } from "#core/server/runAction";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import {
  HUMANE,
  type TrainingTrap,
  trapChoice,
} from "#templates/views/intro_v2/IntroTrapChoiceView";
import { View } from "#ui/View";
import { setHasFirstTrap } from "#utils/IntroV2Util";
import { lessons } from "#views/intro_v2/lessons";
import { leadToCamp, playLesson } from "#views/intro_v2/playLesson";

/** The choice between two training traps, for new players. */
export class IntroTrapChoiceView extends View {
  protected override taps = {
    ".selectButton": (button: HTMLElement) =>
      this.doTrapChoice(button.dataset.type as TrainingTrap),
  };

  constructor() {
    super("screen introTrapChoiceView");
  }

  protected override content() {
    return trapChoice(type => globals.objectFactory.getItem(type)?.get("name"));
  }

  protected override onDOM(): void {
    playLesson(lessons.trapChoice);
  }

  private doTrapChoice(type: TrainingTrap): void {
    // The choice comes from the server's reply, or is the tapped type when there is no reply.
    // Anything but HUMANE, undefined included, gets the words for the fierce trap.
    const finish = (choice: string | undefined) => {
      setHasFirstTrap(true);
      WexholtEventTracker.logEvent("select_first_trap");
      leadToCamp(choice === HUMANE ? lessons.humaneTrap : lessons.fierceTrap);
    };
    runAction("action/tutorialtrapchoice", {
      read: (sent: { choice?: string }) => sent,
      data: { type },
      message: "Setting up trap...",
      is_recoverable: true,
      success: ({ choice }) => finish(choice),
      withoutReply: () => finish(type),
      // After any other failure the player has no trap yet, and can choose again.
      failed: ({ code }) => {
        if (code !== RESTClient.ERROR_CODE_INVALID_REQUEST) return false;
        // The player does have a trap, and finish isn't called on this path, so the flag is set
        // here too.
        setHasFirstTrap(true);
        // The answer that brought the trap may have been lost.
        fetchPlayer();
        showBox("Error", "It appears you have already picked a trap.", {
          buttonText: "Return to Camp",
          buttonHref: "#/camp",
        });
      },
    });
  }
}
