/*
 * Builds the form for a new email, confirmed with the current password. Each field shows the
 * mistake kept under its own name, mistakes.form stands below both, and the class saveButton ties
 * the button to the view's tap.
 */
import { html, type TemplateResult } from "lit-html";
import type { Mistakes } from "#actions/saveAccount";
import { form, mistakeLine, textField } from "#ui/form";
import { popupTitle } from "#ui/popupTitle";

export const changeEmail = (mistakes: Mistakes, isSaving: boolean): TemplateResult => html`
  ${popupTitle("Change Email")}
  ${form(
    html`
      ${textField({
        label: "New Email",
        name: "email",
        autocomplete: "email",
        mistake: mistakes.email,
      })}
      ${textField({
        label: "Current Password",
        name: "current_password",
        autocomplete: "current-password",
        mistake: mistakes.current_password,
      })}
      ${mistakeLine(mistakes.form)}`,
    { text: "Save", class_name: "saveButton gold medium fluid" },
    isSaving,
  )}`;
