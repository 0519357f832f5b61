import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import "./CreateUserNameView.css";

export type LoginField = "username" | "password" | "email";
/** A record tells what is wrong with what was typed. */
export type Step = "prompt" | "form" | "loading" | { title: string; message: string };

export function createUserName(
  step: Step,
  fields: Record<LoginField, string>,
  canConnect: boolean,
): TemplateResult {
  if (typeof step === "object")
    return html`
      <h2 class="title" id="messageBoxTitle">${step.title}</h2>
      <p>${step.message}</p>
      ${aquaButton({ text: "OK", class_name: "gold medium errorMessageOk" })}`;
  if (step === "prompt") return prompt(canConnect);
  return html`
    <div class="loginForm ${step}">
      ${field("Choose your username", "username", fields, "username")}
      ${field("Choose your password", "password", fields, "new-password")}
      ${field("Enter your email", "email", fields, "email")}
      ${aquaButton({ text: "Submit", class_name: "gold medium fluid submitButton" })}
    </div>`;
}

const prompt = (canConnect: boolean): TemplateResult => html`
  <h2 class="title" id="messageBoxTitle">Create a Login</h2>
  <p>Create a login to play Zanderfell from any device or browser!</p>
  <p>If you ever need to re-install Zanderfell, having a login will allow you to resume your game!</p>
  ${aquaButton({ text: "Sign up", class_name: "gold medium fluid signUpButton" })}
  ${
    canConnect
      ? html`<p class="caption">Or, create a login using Facebook</p>
          ${aquaButton({ text: "Facebook", class_name: "blue medium fluid facebookButton" })}`
      : nothing
  }`;

const field = (
  label: string,
  name: LoginField,
  fields: Record<LoginField, string>,
  autocomplete: "username" | "new-password" | "email",
): TemplateResult => html`
  <label>${label}
    <input name=${name} type=${name === "password" ? "password" : "text"} .value=${fields[name]}
      autocomplete=${autocomplete} autocapitalize="off" autocorrect="off" spellcheck="false">
  </label>`;
