/*
 * Shows the reset page and, once a request reports back through onSent, draws it again in its sent
 * state. isSent never returns to false, so asking afresh takes a new view.
 */
import { requestPasswordReset } from "#actions/requestPasswordReset";
import { Client } from "#core/Client";
import { resetPage } from "#templates/views/LoginView";
import { View } from "#ui/View";

/** Asks for a new password, behind the link of the e-mail. */
export class ResetPasswordView extends View {
  private isSent = false;
  protected override taps = { ".submitButton": this.onSubmit };

  constructor() {
    super("loginView resetPasswordView splash");
    this.element.classList.add(Client.getEventSplashCss());
  }

  protected override content() {
    return resetPage(this.isSent);
  }

  private onSubmit(): void {
    requestPasswordReset(this.element, {
      onSent: () => {
        this.isSent = true;
        this.render();
      },
    });
  }
}
