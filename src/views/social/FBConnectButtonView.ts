import { type ConnectOptions, connectToFacebook } from "#actions/logIn";
import { isYes } from "#models/Model";
import { ConnectButtonView } from "#views/social/ConnectButtonView";

export class FBConnectButtonView extends ConnectButtonView {
  constructor(options: ConnectOptions = {}) {
    super("fbConnectButtonView", {
      name: "Facebook",
      colour: "blue",
      isConnected: user => isYes(user.get("has_connected_facebook")),
      getObstacle: user =>
        isYes(user.get("has_connected_apple")) && !isYes(user.get("has_connected_facebook"))
          ? [
              "Unable to Connect",
              "You have already connected with Apple. Only one third-party login can be associated with your Zanderfell account.",
            ]
          : undefined,
      connect: () => connectToFacebook(options),
    });
  }
}
