import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { showBox } from "#core/screen/showBox";
import type { UserModel } from "#models/UserModel";
import { connectButton } from "#templates/views/social/ConnectButtonView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";

export interface Network {
  name: string;
  colour: string;
  isConnected: (user: UserModel) => boolean;
  /** The reason why this account can't be connected, as the texts of a box. */
  getObstacle: (user: UserModel) => [title: string, message: string] | undefined;
  /** Connects the account. On a web page it tells that this needs the phone. */
  connect: () => void;
}

/**
 * Tells whether the player can log in with another network's account, and connects one. An account takes one
 * of them.
 */
export abstract class ConnectButtonView extends View {
  protected override taps = { ".oAuthButton": this.onTap };
  private readonly user = Session.getUser();

  constructor(
    className: string,
    private readonly network: Network,
  ) {
    super(className);
  }

  protected override content() {
    const { user, network } = this;
    if (!user) return undefined;
    const isConnected = network.isConnected(user);
    const state = isConnected ? "connected" : network.getObstacle(user) ? "grey" : "open";
    return connectButton(network, state);
  }

  private onTap(): void {
    const { user, network } = this;
    if (!user) return;
    const isConnected = network.isConnected(user);
    const obstacle = network.getObstacle(user);
    if (!Client.isNative() && !isConnected) network.connect();
    else if (obstacle) showBox(...obstacle, { showCloseButton: true });
    else if (!isConnected)
      ask(
        "Warning",
        "You can only connect one third-party login service to your Zanderfell account, are you sure you want to continue?",
        { yes: "Yes" },
        network.connect,
      );
  }
}
