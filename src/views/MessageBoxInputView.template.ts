/*
 * Draws the question, the number field and its warning; a missing or zero default leaves the field
 * empty, and a missing button text becomes "Ok".
 */
import { html, type TemplateResult } from "lit-html";
import { numberField } from "#ui/numberField";
import { popupTitle } from "#ui/popupTitle";

interface NumberInput {
  howManyPromptAction: string;
  defaultValue?: number | string;
  actionButtonName?: string;
  warning: string;
}

export const numberInput = (input: NumberInput): TemplateResult => html`
  ${popupTitle(html`How many do you want to ${input.howManyPromptAction}?`)}
  ${numberField({
    value: input.defaultValue || "",
    buttonText: input.actionButtonName || "Ok",
    warning: input.warning,
  })}`;
