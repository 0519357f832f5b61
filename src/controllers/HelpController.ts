import { Dispatcher } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { openSupport } from "#views/openSupport";

export const HelpController = {
  /** It is no screen of the game: behind it, the player is in his camp. */
  showHelp(): void {
    Dispatcher.trigger("route.navigate", "", {
      replace: true,
      trigger: true,
      opened: () => openSupport(() => HelpShiftManager.showFAQs()),
    });
  },
};
