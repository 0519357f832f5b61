import { openScreen } from "#controllers/openScreen";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";

export const TrapController = {
  showTrapControl(): Promise<void> {
    return openScreen({
      title: "Trap Control",
      back: true,
      backHref: "#/camp",
      view: async () => {
        const { TrapControlView } = await import("#views/TrapControlView");
        return new TrapControlView({ model: Session.getUser() ?? new UserModel() });
      },
      options: { scrollerClassNames: ["blueprint"] },
    });
  },
};
