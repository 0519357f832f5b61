import { HelpShiftManager } from "#core/HelpShiftManager";
import { goTo } from "#core/screen/goTo";

export const HelpController = {
  /** Shows the help, which is no screen of the game: behind it, the player is in the camp. */
  showHelp(): void {
    goTo("", { replace: true, opened: HelpShiftManager.showFAQs });
  },
};
