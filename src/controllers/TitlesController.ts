import { openScreen } from "#controllers/openScreen";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";

export const TitlesController = {
  showTitles(): Promise<void> {
    return openScreen({
      title: "Hunter's Title",
      back: true,
      navButton: "titles",
      view: async () => {
        const { TitlesView } = await import("#views/TitlesView");
        return new TitlesView({ model: Session.getUser() ?? new UserModel() });
      },
      options: { scrollerClassNames: ["parchment"] },
    });
  },
};
