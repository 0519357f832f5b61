import { tosPolicy } from "#templates/views/MessageTosPolicyView";
import { View } from "#ui/View";
import { setAcceptedPolicy } from "#utils/TosPolicyUtil";

/** Asks the player to agree to the terms. Nobody plays before that. */
export class MessageTosPolicyView extends View {
  protected override taps = {
    ".acceptButton": () => {
      setAcceptedPolicy();
      this.close();
    },
  };

  constructor() {
    super("tosPolicyView");
  }

  protected override content() {
    return tosPolicy;
  }

  /** There is no way past the question. */
  override dismiss(): void {}
}
