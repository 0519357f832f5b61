import { RESTClient } from "#core/RESTClient";
import type { Account } from "#models/AccountRecords";
import { accountSettings } from "#templates/views/AccountSettingView";
import { View } from "#ui/View";

/** Settings of the account that take effect as soon as they are changed. */
export class AccountSettingView extends View {
  protected override taps = { ".switchRow": this.onCheckboxClicked };
  protected override inputs = {
    select: (element: HTMLElement) => {
      const { name, value } = element as HTMLSelectElement;
      postActionAccountSetting(name, value);
    },
  };

  constructor(private readonly account: Account) {
    super("accountSettingView screen");
  }

  protected override content() {
    return accountSettings(this.account);
  }

  private onCheckboxClicked(): void {
    const isOpen = !this.account.open_map_invite;
    this.account.open_map_invite = isOpen;
    this.render();
    postActionAccountSetting("openMapInvite", isOpen);
  }
}

/** Sends one setting. Each change goes out, even if the one before is still on its way. */
const postActionAccountSetting = (key: string, value: string | boolean) =>
  RESTClient.post("action/accountsetting", { data: { key, value } });
