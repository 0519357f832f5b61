import { openScreen } from "#controllers/openScreen";
import { getHunter } from "#core/player/getHunter";

export const TitlesController = {
  showTitles(): Promise<void> {
    return openScreen({
      title: "Hunter's Title",
      back: true,
      navButton: "titles",
      view: async () => {
        const { TitlesView } = await import("#views/TitlesView");
        return new TitlesView({ model: getHunter() });
      },
      options: { scrollerClassNames: ["parchment"] },
    });
  },
};
