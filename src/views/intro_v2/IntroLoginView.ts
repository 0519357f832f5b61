/*
 * Leads a new player from the greeting to the camp. Next and Back move through the instructor's
 * lines, and Next on the last one starts the journey, during which a guest account is created. The
 * journey ends only when its time is up and the account exists, in either order; then the arrival
 * plays and the camp opens. A failed request brings the dialogue back.
 */
import { createGuest } from "#actions/createGuest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { goTo } from "#core/screen/goTo";
import { closeThen, showBox } from "#core/screen/showBox";
import { introLogin, LINES, type Phase } from "#templates/views/intro_v2/IntroLoginView";
import { View } from "#ui/View";
import { hasSoundedHorn, setHasCompletedTutorial } from "#utils/IntroV2Util";
import { play, preloadFX, setAmbientMusic, unload } from "#utils/SoundUtil";
import { JOIN_THE_HUNT, PAPER_RUSTLE, REVERSE_CYMBAL, SUCCESS_CUE } from "#vars/AudioIdentifiers";

const SOUNDS = {
  [PAPER_RUSTLE]: "audio/paper_rustle.mp3",
  [REVERSE_CYMBAL]: "audio/reverse_cymbol.mp3",
  [SUCCESS_CUE]: "audio/success_cue.mp3",
};

/** Milliseconds of the way and of its end, as in the css. */
const JOURNEY = 6500;
const ARRIVAL = 900;

/** The instructor greets a new player. On the way to the Meadow their account is made. */
export class IntroLoginView extends View {
  protected override taps = {
    ".nextBtn": this.onNextButtonClick,
    ".backBtn": this.onBackButtonClick,
  };
  private line = 0;
  private phase: Phase = "dialogue";
  private endJourney = () => {};
  /**
   * Starts as an empty function, because onClose calls it even when no journey has begun.
   */
  private giveUpGuest = () => {};

  constructor() {
    super(`introLoginView splash ${Client.getEventSplashCss()}`);
    for (const [sound, path] of Object.entries(SOUNDS)) preloadFX(sound, path);
  }

  protected override content() {
    return introLogin(this.phase, this.line);
  }

  protected override onClose(): void {
    this.giveUpGuest();
    for (const sound of Object.keys(SOUNDS)) unload(sound);
  }

  private onNextButtonClick(): void {
    if (this.line < LINES.length - 1) this.say(this.line + 1);
    else this.travel();
  }

  private onBackButtonClick(): void {
    if (this.line > 0) this.say(this.line - 1);
    else goTo("intro");
  }

  private say(line: number): void {
    this.line = line;
    this.render();
  }

  /** Shows the way to the Meadow. It ends when its time is over and the player is logged in. */
  private travel(): void {
    // Both flags belong to this one call, so a second try waits for its own timer and its own
    // account.
    let isWayOver = false;
    let isPlayerHere = false;
    const arriveIfReady = () => {
      // A box that has come up on the way is read first.
      if (isWayOver && isPlayerHere) Dispatcher.trigger("ui.whenUncovered", () => this.arrive());
    };
    this.show("travelling");
    play(PAPER_RUSTLE);
    this.endJourney = this.later(JOURNEY, () => {
      isWayOver = true;
      arriveIfReady();
    });
    this.giveUpGuest = createGuest({
      success: () => {
        // Settled before arriveIfReady, which may open the camp. A player who has already sounded
        // the horn keeps their state.
        if (!hasSoundedHorn()) setHasCompletedTutorial(false);
        isPlayerHere = true;
        arriveIfReady();
      },
      error: record => this.turnBack(record),
    });
  }

  private arrive(): void {
    this.show("arriving");
    play(REVERSE_CYMBAL);
    setAmbientMusic(JOIN_THE_HUNT);
    this.later(ARRIVAL, () => {
      play(SUCCESS_CUE);
      goTo("camp");
    });
  }

  private turnBack(record?: ErrorRecord): void {
    // Stops the timer of the failed journey. The line is still the last one, so the dialogue
    // returns to the invitation, and Next can travel again.
    this.endJourney();
    this.show("dialogue");
    // This box has no button to try again; the one for other failures starts a new journey.
    if (record && RESTClient.isFeatureUnavailable(record))
      showBox("Feature Unavailable", "Creating users has been disabled.");
    else
      showBox("Something went wrong", "Unable to set up campsite.", {
        buttonText: "Try again",
        buttonCallback: closeThen(() => this.travel()),
      });
  }

  private show(phase: Phase): void {
    this.phase = phase;
    this.render();
  }
}
