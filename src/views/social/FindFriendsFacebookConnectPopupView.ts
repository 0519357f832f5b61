import { html } from "lit-html";
import { View } from "#ui/View";
import { FBConnectButtonView } from "#views/social/FBConnectButtonView";
import "./FindFriendsFacebookConnectPopupView.css";

/** Offers a login of the other network, without leaving the page. */
export class FindFriendsFacebookConnectPopupView extends View {
  private readonly button = this.addChild(new FBConnectButtonView({ do_not_return_to_camp: true }));

  constructor() {
    super("findFriendsFacebookConnectPopupView");
  }

  protected override content() {
    return html`
      <p>Please connect your facebook account to continue with this feature.</p>
      ${this.button.render().element}`;
  }
}
