import { html, type TemplateResult } from "lit-html";
import { numberField } from "#templates/snippets/number_field";

interface NumberInput {
  howManyPromptAction: string;
  defaultValue?: number | string;
  actionButtonName?: string;
  warning: string;
}

export const numberInput = (input: NumberInput): TemplateResult => html`
  <h2 class="title" id="messageBoxTitle">How many do you want to ${input.howManyPromptAction}?</h2>
  ${numberField({
    value: input.defaultValue || "",
    buttonText: input.actionButtonName || "Ok",
    warning: input.warning,
  })}`;
