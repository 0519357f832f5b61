/*
 * Draws the login page and the separate page for resetting a password, which share the same
 * panels. On the login page two panels exist side by side, and the chosen state decides which of
 * them can be used. The forms are constants, as they depend on no data; what a tap on their
 * buttons does is up to the view that shows them.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { form, textField } from "#ui/form";
import back from "~icons/game-icons/plain-arrow";
import "./LoginView.css";

/**
 * "reset" and "sent" share the second place: the confirmation takes the place of the email form.
 */
export type LoginPanel = "login" | "reset" | "sent";

interface LoginPage {
  panel: LoginPanel;
  /** "grey": a tap tells what the sign-in needs. */
  apple: false | "" | "grey";
}

/**
 * The panel that isn't in use is inert, so neither taps nor the tab key reach it. For the Apple
 * button, false and the empty string differ: false leaves it out, while an empty string shows it
 * without an extra class. The comparison with false must therefore stay strict.
 */
export const loginPage = ({ panel, apple }: LoginPage): TemplateResult => html`
  <div class="card">
    ${
      panel === "login"
        ? html`<a class="back" href="#/intro" aria-label="back">${drawing(back)}</a>`
        : html`<button type="button" class="back resetBack" aria-label="back">${drawing(back)}</button>`
    }
    <div class="panels">
      <div ?inert=${panel !== "login"}>${loginPanel}</div>
      <div ?inert=${panel === "login"}>${panel === "sent" ? sentPanel({ text: "Ok" }) : resetPanel}</div>
    </div>
  </div>
  ${aquaButton({ text: "Log in with Facebook", class_name: "facebookButton blue medium fluid" })}
  ${
    apple === false
      ? nothing
      : aquaButton({
          text: "Sign in with Apple",
          class_name: `appleButton brown medium fluid ${apple}`,
        })
  }`;

export const resetPage = (isSent: boolean): TemplateResult => html`
  <div class="card">
    ${
      isSent
        ? sentPanel({ text: "OK", href: "#/intro" })
        : html`<a class="back" href="#/login" aria-label="back">${drawing(back)}</a>${resetPanel}`
    }
  </div>`;

const loginPanel = html`
  <h1>Login</h1>
  ${form(
    html`${textField({ label: "Username", name: "username", autocomplete: "username" })}
      ${textField({ label: "Password", name: "password", autocomplete: "current-password" })}
      <button type="button" class="forgotPassword">Forgot password?</button>`,
    { text: "Log in", class_name: "loginButton gold medium fluid" },
  )}`;

const resetPanel = html`
  <h1>Reset Password</h1>
  <p>Enter your email to reset your password.</p>
  ${form(textField({ label: "Email", name: "email", autocomplete: "email" }), {
    text: "Submit",
    class_name: "submitButton gold medium fluid",
  })}`;

/**
 * With an address the button is a link away from the page. Without one, as on the login page, a
 * tap handler has to react to its "okButton" class.
 */
const sentPanel = (button: { text: string; href?: string }): TemplateResult => html`
  <h1>Reset Password</h1>
  <p>Password reset email has been sent!<br>Please check your inbox or spam folder.</p>
  ${aquaButton({ ...button, class_name: "okButton gold medium fluid" })}`;
