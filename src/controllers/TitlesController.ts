/*
 * Opens the page of hunter's titles on a parchment background, with the player as the model and no
 * request of its own.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";

export const TitlesController = {
  showTitles(): Promise<void> {
    return openScreen({
      title: "Hunter's Title",
      back: true,
      navButton: "titles",
      view: async () => {
        const { TitlesView } = await import("#views/TitlesView");
        return new TitlesView({ model: getPlayer() });
      },
      scrollerClassNames: ["parchment"],
    });
  },
};
