import { type ConnectOptions, connectToFacebook } from "#actions/connect";
import { ConnectButtonView } from "#views/social/ConnectButtonView";

export class FBConnectButtonView extends ConnectButtonView {
  constructor(options: ConnectOptions = {}) {
    super("fbConnectButtonView", {
      name: "Facebook",
      colour: "blue",
      isConnected: user => user.get("has_connected_facebook"),
      getObstacle: user =>
        user.get("has_connected_apple") && !user.get("has_connected_facebook")
          ? [
              "Unable to Connect",
              "You have already connected with Apple. Only one third-party login can be associated with your Zanderfell account.",
            ]
          : undefined,
      connect: () => connectToFacebook(options),
    });
  }
}
