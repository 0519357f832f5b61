/*
 * Posts a setting whenever a select or the switch changes, without a button to save the form. Both
 * ways end in `save`, which pairs the setting's key with its value.
 */
import { postSetting } from "#core/server/postSetting";
import type { Account } from "#models/AccountRecords";
import { accountSettings } from "#templates/views/AccountSettingView";
import { View } from "#ui/View";

/** Settings of the account that take effect as soon as they are changed. */
export class AccountSettingView extends View {
  protected override taps = { ".switchRow": this.onCheckboxClicked };
  protected override inputs = {
    select: (element: HTMLElement) => {
      const choice = element as HTMLSelectElement;
      save(choice.name, () => choice.value);
    },
  };

  constructor(private readonly account: Account) {
    super("accountSettingView screen");
  }

  protected override content() {
    return accountSettings(this.account);
  }

  private onCheckboxClicked(): void {
    const { account } = this;
    // The model changes before the drawing, since the template reads the switch's state from it.
    account.open_map_invite = !account.open_map_invite;
    this.render();
    save("openMapInvite", () => account.open_map_invite);
  }
}

/**
 * Takes a function, so the value is read when `postSetting` asks for the data.
 */
const save = (key: string, getValue: () => string | boolean): void =>
  postSetting("action/accountsetting", () => ({ key, value: getValue() }));
