import { HelpShiftManager } from "#core/HelpShiftManager";
import { goTo } from "#core/screen/goTo";
import { openSupport } from "#ui/openSupport";

export const HelpController = {
  /** It is no screen of the game: behind it, the player is in his camp. */
  showHelp(): void {
    goTo("", { replace: true, opened: () => openSupport(() => HelpShiftManager.showFAQs()) });
  },
};
