/*
 * Draws one step of the login popup: a message, the offer to sign up, or the form. The steps
 * "form" and "loading" share the same form, and differ only in the flag that form() receives. The
 * classes of the buttons are what the view's taps listen to.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { form, textField } from "#ui/form";
import { popupTitle } from "#ui/popupTitle";

/**
 * These names are also the names of the inputs, so the view can lay what it reads from the form
 * over such a record.
 */
export interface LoginFields {
  username: string;
  password: string;
  email: string;
}
/** The step that is shown. A record tells what is wrong with what was typed. */
export type Step = "prompt" | "form" | "loading" | { title: string; message: string };

interface CreateLogin {
  step: Step;
  fields: LoginFields;
  /** The player has a login already, and changes it. */
  isChange: boolean;
  canConnect: boolean;
}

export function createUserName({
  step,
  fields,
  isChange,
  canConnect,
}: CreateLogin): TemplateResult {
  // The record is tested first, which leaves only the three strings for the lines below.
  if (typeof step === "object")
    return html`
      ${popupTitle(step.title)}
      <p>${step.message}</p>
      ${aquaButton({ text: "OK", class_name: "gold medium errorMessageOk" })}`;
  // Only this step uses canConnect; the form has no Facebook button.
  if (step === "prompt") return prompt(canConnect);
  // A change reads "Change your username" and "Change your email", a new login "Choose your
  // username" and "Enter your email".
  const [choose, enter] = isChange ? ["Change", "Change"] : ["Choose", "Enter"];
  // The inputs start with the values in fields, so what was typed is there again after a message.
  return html`
    ${popupTitle(isChange ? "Your Login" : "Create a Login")}
    ${form(
      html`
      ${textField({
        label: `${choose} your username`,
        name: "username",
        autocomplete: "username",
        value: fields.username,
      })}
      ${textField({
        label: `${choose} your password`,
        name: "password",
        autocomplete: "new-password",
        value: fields.password,
      })}
      ${textField({
        label: `${enter} your email`,
        name: "email",
        autocomplete: "email",
        value: fields.email,
      })}`,
      { text: "Submit", class_name: "gold medium fluid submitButton" },
      step === "loading",
    )}`;
}

const prompt = (canConnect: boolean): TemplateResult => html`
  ${popupTitle("Create a Login")}
  <p>Create a login to play Zanderfell from any device or browser!</p>
  <p>If you ever need to re-install Zanderfell, having a login will allow you to resume your game!</p>
  ${aquaButton({ text: "Sign up", class_name: "gold medium fluid signUpButton" })}
  ${
    canConnect
      ? html`<p class="caption">Or, create a login using Facebook</p>
          ${aquaButton({ text: "Facebook", class_name: "blue medium fluid facebookButton" })}`
      : nothing
  }`;
