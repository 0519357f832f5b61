/*
 * Takes a new email and sends it with the inherited save(), whose mistakes and isSaving feed each
 * drawing. A saved change shows a message and passes the reply to the onSaved callback.
 */
import { getPlayer } from "#core/player/getPlayer";
import type { SavedAccount } from "#models/AccountRecords";
import { changeEmail } from "#templates/views/ChangeEmailPopupView";
import { AccountFormView, showSuccess } from "#views/AccountFormView";

export class ChangeEmailPopupView extends AccountFormView {
  protected override taps = {
    ".saveButton": () => {
      const readEmail = () => getPlayer().get("email");
      // Read before the request, because proof compares it with the email at the time of asking: a
      // different one shows that the change was made.
      const before = readEmail();
      this.save("change_email", {
        saved: reply => {
          showSuccess("Successfully changed email!");
          this.onSaved(reply);
        },
        proof: () => readEmail() !== before,
      });
    },
  };

  constructor(private readonly onSaved: (picture: SavedAccount) => void) {
    super("changeEmailPopupView");
  }

  protected override content() {
    return changeEmail(this.mistakes, this.isSaving);
  }

  protected override onDOM(): void {
    this.element.querySelector("input")?.focus();
  }
}
