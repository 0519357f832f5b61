import { Client } from "#core/Client";
import { titleScreen } from "#templates/views/intro_v2/IntroSequenceView";
import { View } from "#ui/View";

/** The title screen: the way in, for a new and for a returning player. */
export class IntroSequenceView extends View {
  constructor() {
    super("introSequenceView");
  }

  protected override content() {
    return titleScreen(Client.getEventSplashCss());
  }
}
