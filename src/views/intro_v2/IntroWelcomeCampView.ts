/*
 * Shows the empty camp and, half a second later, logs the visit and plays the welcome lesson,
 * which leads on to the choice of a trap.
 */
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { noTrap } from "#templates/views/intro_v2/IntroWelcomeCampView";
import { View } from "#ui/View";
import { lessons } from "#views/intro_v2/lessons";
import { playLesson } from "#views/intro_v2/playLesson";

/**
 * Milliseconds in which the player sees the camp before the instructor speaks.
 */
const LOOK_AROUND = 500;

/** The empty camp of a new player. */
export class IntroWelcomeCampView extends View {
  constructor() {
    super("screen introWelcomeCampView");
  }

  protected override content() {
    return noTrap;
  }

  protected override onDOM(): void {
    this.later(LOOK_AROUND, () => {
      WexholtEventTracker.logEvent("view_camp_welcome_v3.0");
      playLesson(lessons.welcome);
    });
  }
}
