/*
 * Opens the page of royal challenges with the player as its model; it makes no request of its own
 * and imports the view on demand.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";

/** The King's challenges, a few new ones each week. */
export const SuperSeptemberController = {
  showSuperSeptember(): Promise<void> {
    return openScreen({
      title: "Royal Challenges",
      back: true,
      view: async () => {
        const { SuperSeptemberView } = await import("#views/SuperSeptemberView");
        return new SuperSeptemberView({ model: getPlayer() });
      },
    });
  },
};
