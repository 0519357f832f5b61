/*
 * Changes the user's password or, after a question, mails instructions to reset it. The save
 * button hands the account name and the new password to changeLogin(), and save() runs only in its
 * callback, with the proof given there. The login_token of the reply goes to Session.keepLogin().
 */
import { changeLogin } from "#actions/changeLogin";
import { sendResetMail } from "#actions/requestPasswordReset";
import { Session } from "#core/Session";
import type { UserModel } from "#models/UserModel";
import { changePassword } from "#templates/views/ChangePasswordPopupView";
import { ask } from "#ui/ask";
import { readForm } from "#ui/form";
import { AccountFormView, showSuccess } from "#views/AccountFormView";

export class ChangePasswordPopupView extends AccountFormView {
  protected override taps = {
    ".saveButton": () => {
      const { new_password = "" } = readForm(this.element);
      changeLogin(this.model.get("account_name"), new_password, proof =>
        this.save("change_password", {
          saved: ({ login_token }) => {
            showSuccess("Successfully changed password!");
            Session.keepLogin(login_token, this.model);
          },
          proof,
        }),
      );
    },
    ".forgotPassword": () =>
      ask(
        "Reset Password",
        `We will send instructions to reset your password to your email, ${this.email}`,
        { yes: "Send Email" },
        () => sendResetMail(this.email, () => showSuccess("Sent reset email!")),
      ),
  };
  /**
   * Read once, so the question and the mail use the same address even if the record changes while
   * the popup is open.
   */
  private readonly email: string;

  constructor(private readonly model: UserModel) {
    super("changePasswordPopupView");
    this.email = model.get("email");
  }

  protected override content() {
    // With an empty address there is nowhere to send the mail, so "Forgot?" isn't offered.
    return changePassword(this.mistakes, this.isSaving, this.email !== "");
  }
}
