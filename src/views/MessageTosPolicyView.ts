import { tosPolicy } from "#templates/views/MessageTosPolicyView";
import { View } from "#ui/View";
import { setAcceptedPolicy } from "#utils/TosPolicyUtil";

/** Nobody plays before he has agreed. */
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
}
