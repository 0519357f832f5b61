import { openScreen } from "#controllers/openScreen";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";

/** What is sold for money, and what comes with it. */
export const premiumShops = {
  showGoldenShield(): Promise<void> {
    return openScreen({
      title: "Golden Shield",
      back: true,
      message: "loading...",
      view: async () => {
        const { GoldenShieldView } = await import("#views/GoldenShieldView");
        return new GoldenShieldView({ model: Session.getUser() ?? new UserModel() });
      },
    });
  },
};
