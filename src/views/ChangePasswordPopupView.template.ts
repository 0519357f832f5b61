/*
 * Builds the form for a new password, with the current one and a confirmation. Each field shows
 * the mistake kept under its name, and mistakes.form stands below them. When canReset is set, a
 * "Forgot?" button follows the current password; its type is "button" because a button in a form
 * would otherwise submit it.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Mistakes } from "#actions/saveAccount";
import { form, mistakeLine, textField } from "#ui/form";
import { popupTitle } from "#ui/popupTitle";

export const changePassword = (
  mistakes: Mistakes,
  isSaving: boolean,
  canReset: boolean,
): TemplateResult => html`
  ${popupTitle("Change Password")}
  ${form(
    html`
      ${textField({
        label: "Current Password",
        name: "current_password",
        autocomplete: "current-password",
        mistake: mistakes.current_password,
      })}
      ${canReset ? html`<button type="button" class="forgotPassword">Forgot?</button>` : nothing}
      ${textField({
        label: "New Password",
        name: "new_password",
        autocomplete: "new-password",
        mistake: mistakes.new_password,
      })}
      ${textField({
        label: "Password Confirmation",
        name: "confirm_password",
        autocomplete: "new-password",
        mistake: mistakes.confirm_password,
      })}
      ${mistakeLine(mistakes.form)}`,
    { text: "Save", class_name: "saveButton gold medium fluid" },
    isSaving,
  )}`;
