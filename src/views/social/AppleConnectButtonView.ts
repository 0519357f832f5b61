import { connectToApple } from "#actions/connect";
import { canAppleConnect } from "#actions/socialLogin";
import { Client } from "#core/Client";
import { ConnectButtonView } from "#views/social/ConnectButtonView";

/** The button to connect with Apple. It is shown on Apple's own phones, and to developers on the web page. */
export class AppleConnectButtonView extends ConnectButtonView {
  constructor() {
    super("appleConnectButtonView", {
      name: "Apple",
      colour: "brown",
      isConnected: user => user.get("has_connected_apple"),
      getObstacle(user) {
        if (!canAppleConnect())
          return [
            "iOS Device Not Compatible",
            "Connect with Apple requires iOS 13 and above. You can try connecting your Zanderfell account using facebook instead.",
          ];
        return user.get("has_connected_facebook") && !user.get("has_connected_apple")
          ? [
              "Unable to Connect",
              "You have connected your Zanderfell account using Facebook. Only one third-party login service can be associated with your account.",
            ]
          : undefined;
      },
      connect: () => connectToApple(),
    });
  }

  protected override content() {
    const isOffered = Client.isiOS() || (Client.isDevMode() && !Client.isNative());
    return isOffered ? super.content() : undefined;
  }
}
