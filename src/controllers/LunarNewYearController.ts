import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { redirectTo } from "#core/screen/goTo";
import { lunarNewYearOf } from "#models/events/lunarNewYear";

export const LunarNewYearController = {
  /** Shows the player's lantern. While the event is off, the address leads to the camp. */
  showLantern(): Promise<void> {
    return openScreen({
      title: "Lunar New Year",
      back: true,
      navButton: "teams",
      view: async () => {
        const model = getPlayer();
        if (!lunarNewYearOf(model)) return redirectTo("camp");
        const { LunarNewYearView } = await import("#views/LunarNewYearView");
        return new LunarNewYearView({ model });
      },
    });
  },
};
