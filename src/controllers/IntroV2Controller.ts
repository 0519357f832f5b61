import { openPage } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { setAmbientMusic } from "#utils/SoundUtil";
import { MAIN_THEME } from "#vars/AudioIdentifiers";

export const IntroV2Controller = {
  /** The title screen, for whoever has no player yet. */
  async showIntroSequence(): Promise<void> {
    await openPage({
      view: async () => new (await import("#views/intro_v2/IntroSequenceView")).IntroSequenceView(),
    });
    Dispatcher.trigger("navigate", { back: false, title: "Welcome to Zanderfell" });
    setAmbientMusic(MAIN_THEME);
  },
};
