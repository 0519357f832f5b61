import { goTo } from "#core/goTo";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { openSupport } from "#views/openSupport";

export const HelpController = {
  /** It is no screen of the game: behind it, the player is in his camp. */
  showHelp(): void {
    goTo("", { replace: true, opened: () => openSupport(() => HelpShiftManager.showFAQs()) });
  },
};
