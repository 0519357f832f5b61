import { openScreen } from "#controllers/openScreen";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";

/** What is bought for money. */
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
