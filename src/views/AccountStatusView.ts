/*
 * Shows an account's restrictions in two tabs, one for each list of the status it is given. The
 * outer view owns the tabs and handles taps on the help buttons, while a small inner view holds
 * the drawn list.
 */
import { HelpShiftManager } from "#core/HelpShiftManager";
import type { AccountStatus } from "#models/AccountRecords";
import { activeBans, pastBans } from "#templates/views/AccountStatusView";
import { TabsView } from "#ui/TabsView";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";

/** Features that the staff keep the player from, now or in the past. */
export class AccountStatusView extends View {
  protected override taps = {
    ".faq": () => HelpShiftManager.showFAQs(),
    ".contactUs": () => HelpShiftManager.showConversation(),
  };
  private readonly tabs: TabsView;

  constructor({ active_bans, inactive_bans }: AccountStatus) {
    super("accountStatusView");
    this.tabs = this.addChild(
      new TabsView([
        {
          name: "activeban",
          title: "Current Status",
          // The list is drawn when the tabs call this function, not when they are set up.
          view: () => new BansView(activeBans(active_bans)),
        },
        {
          name: "history",
          title: "Account History",
          view: () => new BansView(pastBans(inactive_bans)),
        },
      ]),
    ).render();
  }

  protected override content() {
    // The tabs were rendered in the constructor, so their element is handed over as it is.
    return this.tabs.element;
  }
}

class BansView extends View {
  constructor(private readonly bans: Content) {
    super("bans singleColumn");
  }

  protected override content() {
    return this.bans;
  }
}
