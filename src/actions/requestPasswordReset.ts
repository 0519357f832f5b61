import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";

/** Anywhere in the text: a name, the at sign, a host, any character and two to four letters. */
const EMAIL = /[a-z0-9._%-]+@[a-z0-9.-]+.[a-z]{2,4}/i;

interface Options {
  /** Puts the keyboard away. */
  blur?: boolean;
  onSent: () => void;
}

/** Has the server send a new password's link to the address in the form's e-mail field. */
export function requestPasswordReset(form: HTMLElement, { blur, onSent }: Options): void {
  const input = form.querySelector<HTMLInputElement>("[name=email]");
  const email = input?.value ?? "";
  if (blur) input?.blur();
  if (EMAIL.test(email)) sendResetMail(email, onSent);
  else showBox("Invalid Email", "This email address is invalid.");
}

/** Does the same for an address. The player sees the same for an unknown address as for a known one. */
export function sendResetMail(email: string, onSent: () => void): void {
  runAction("action/resetpassword", {
    data: { email },
    message: "Sending email...",
    success: onSent,
    proof: "none",
    failed: ({ code }) => {
      if (code === RESTClient.ERROR_CODE_INVALID_IDENTIFIER) onSent();
      else showBox("An error has occurred", "Please try submitting again.");
    },
  });
}
