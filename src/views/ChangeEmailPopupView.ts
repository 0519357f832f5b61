import { changeEmail } from "#templates/views/ChangeEmailPopupView";
import { AccountFormView, tell } from "#views/AccountFormView";

/** The pictures that come with an e-mail address. */
export interface EmailPictures {
  gravatar_profile_picture?: string;
  random_mouse_thumbnail?: string;
}

export class ChangeEmailPopupView extends AccountFormView {
  protected override taps = {
    ".saveButton": () =>
      this.save<EmailPictures>("change_email", reply => {
        tell("Successfully changed email!");
        this.onSaved(reply);
      }),
  };

  constructor(private readonly onSaved: (picture: EmailPictures) => void) {
    super("changeEmailPopupView");
  }

  protected override content() {
    return changeEmail(this.mistakes, this.isSaving);
  }

  protected override onDOM(): void {
    this.element.querySelector("input")?.focus();
  }
}
