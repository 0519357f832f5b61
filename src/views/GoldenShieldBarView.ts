import { showBox } from "#core/screen/showBox";
import { shieldBar, shieldPopup } from "#templates/views/GoldenShieldBarView";
import { View } from "#ui/View";

/** Tells in the premium shop what comes with every purchase. */
export class GoldenShieldBarView extends View {
  protected override taps = { button: () => showBox("Golden Shield", shieldPopup()) };

  constructor() {
    super("goldenShieldBarView");
  }

  protected override content() {
    return shieldBar();
  }
}
