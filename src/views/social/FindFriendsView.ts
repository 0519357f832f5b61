import { RESTClient } from "#core/RESTClient";
import { askHere } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { readHunterId } from "#models/HunterRecords";
import type { UserModel } from "#models/UserModel";
import { Facebook, type FacebookAnswer } from "#plugins/Facebook";
import { findFriends } from "#templates/views/social/FindFriendsView";
import { ask } from "#ui/ask";
import { readForm } from "#ui/form";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { profileHref } from "#utils/HunterLinks";
import { FindFriendsFacebookConnectPopupView } from "#views/social/FindFriendsFacebookConnectPopupView";

const PERMISSIONS = ["public_profile", "user_friends"];
const UNKNOWN = "No user matching this hunter ID.";

interface Events {
  /** The access token for the list of the network's friends. It goes into no address. */
  fbFriendsTokenReady: [accessToken: string];
}

/** Finds other hunters, by their number or from another network. */
export class FindFriendsView extends View<Events> {
  protected override taps = {
    ".searchButton": () => this.search(),
    ".facebookButton": () => this.onFBButtonClicked(),
  };

  constructor(private readonly options: { model: UserModel }) {
    super("findFriendsView screen");
  }

  protected override content() {
    return findFriends(this.options.model.get("user_id"));
  }

  private async search(): Promise<void> {
    const number = Number(readForm(this.element).hunterId?.trim());
    if (!Number.isSafeInteger(number) || number <= 0) {
      showBox("Find Friend", UNKNOWN);
      return;
    }
    const hunter = await askHere(`get/usersnuid/${number}`, {
      read: readHunterId,
      message: "Finding User...",
      error: ({ code }) => {
        const isUnknown = code === RESTClient.ERROR_CODE_INVALID_USER;
        showBox("Find Friend", isUnknown ? UNKNOWN : "Could not find user. Try again later.");
      },
    });
    if (hunter && !this.isClosed) goTo(profileHref(hunter.sn_user_id));
  }

  private onFBButtonClicked(): void {
    if (!this.options.model.hasFacebookConnected()) {
      showPopup(new FindFriendsFacebookConnectPopupView());
      return;
    }
    if (!Facebook.isPresent) return;
    Facebook.getLoginStatus(true, answer => {
      if (answer.status !== "connected") {
        this.askToLogin("Login", "Log in to Facebook and allow");
        return;
      }
      const askAgain = () => this.askToLogin("OK", "Allow");
      Facebook.checkPermissions(
        ["user_friends"],
        areGranted => (areGranted ? this.handOver(answer) : askAgain()),
        askAgain,
      );
    });
  }

  private askToLogin(yes: string, please: string): void {
    ask(
      "Retrieve your Facebook friends?",
      `${please} Zanderfell to retrieve a list of your Facebook friends that play Zanderfell?`,
      { yes, yesClassName: "green small fluid", no: "Cancel" },
      () =>
        Facebook.login(
          PERMISSIONS,
          answer => this.handOver(answer),
          () => {},
        ),
    );
  }

  private handOver({ authResponse }: FacebookAnswer): void {
    if (authResponse && !this.isClosed)
      this.trigger("fbFriendsTokenReady", authResponse.accessToken);
  }
}
