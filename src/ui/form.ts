import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton, type ButtonData } from "#ui/aqua_button";
import { type Content, plainText } from "#utils/markup";
import "./form.css";

/** Values that a browser or a password manager may fill in. */
type AutoFill =
  "username" | "current-password" | "new-password" | "email" | "given-name" | "family-name";

/** The types of fields that aren't plain text. */
const TYPES: Partial<Record<AutoFill, string>> = {
  "current-password": "password",
  "new-password": "password",
  email: "email",
};

interface Field {
  label: Content;
  name: string;
  /** A message below the field, which is marked. */
  mistake?: Content;
  /** Marks the field without a message, because that stands at the field before. */
  isWrong?: boolean;
}

interface TextField extends Field {
  /** Absent: nothing can be filled in, because only the player knows the value. */
  autocomplete?: AutoFill;
  /** The most letters that it takes. */
  maxlength?: number;
  /** The first value. What the player types stays until another value comes. */
  value?: string;
}

/**
 * A form. The return key of the keyboard taps the button. `isBusy`: what was typed is on its way, and nothing
 * can be changed.
 */
export const form = (fields: Content, button: ButtonData, isBusy = false): TemplateResult => html`
  <form class="form" novalidate ?inert=${isBusy} aria-busy=${isBusy} @submit=${onSubmit}>
    ${fields} ${aquaButton({ ...button, isSubmit: true })}
  </form>`;

/** Keeps the page, and closes the keyboard: a second return would send it all again. */
function onSubmit(event: Event): void {
  event.preventDefault();
  const { activeElement } = document;
  if (activeElement instanceof HTMLInputElement) activeElement.blur();
}

/** The values of the fields below `element`, by their names. */
export const readForm = (element: HTMLElement): Record<string, string> =>
  Object.fromEntries(
    [...element.querySelectorAll<HTMLInputElement>("input, select, textarea")].map(
      ({ name, value }) => [name, value],
    ),
  );

/** Leads the player to the first field that is wrong. */
export const focusMistake = (element: HTMLElement): void =>
  element.querySelector<HTMLElement>("[aria-invalid]")?.focus();

export const textField = ({
  autocomplete,
  maxlength,
  value = "",
  ...field
}: TextField): TemplateResult =>
  labelled(
    field,
    html`<input name=${field.name} type=${(autocomplete && TYPES[autocomplete]) ?? "text"}
      autocomplete=${autocomplete ?? "off"} maxlength=${maxlength ?? nothing}
      autocapitalize=${autocomplete?.endsWith("-name") ? "words" : "off"}
      autocorrect="off" spellcheck="false" aria-invalid=${field.mistake || field.isWrong ? "true" : nothing}
      .value=${value}>`,
  );

/** A field for more than a line. */
export const textArea = ({ value = "", ...field }: Pick<TextField, keyof Field | "value">) =>
  labelled(field, html`<textarea name=${field.name} rows="4" .value=${value}></textarea>`);

interface Choice extends Field {
  /** What is sent → what the player reads, from top to bottom. */
  options: Record<string, string>;
  value: string;
}

/** A list to choose from. If `value` isn't among the options, the first one is chosen. */
export const choice = ({ options, value, ...field }: Choice): TemplateResult =>
  labelled(
    field,
    html`<select name=${field.name} aria-invalid=${field.mistake ? "true" : nothing}>
      ${Object.entries(options).map(
        ([key, text]) =>
          html`<option value=${key} ?selected=${isSame(key, value)}>${plainText(text)}</option>`,
      )}
    </select>`,
  );

/** The server may write the key "5.0" and the value 5. */
const isSame = (key: string, value: string): boolean =>
  key === value || (key !== "" && value !== "" && Number(key) === Number(value));

interface FixedField extends Partial<Field> {
  value?: string;
  /** A button that leads to where the value can be changed. */
  button?: ButtonData;
  class_name?: string;
}

/** A value that the form shows and sends, but doesn't change. */
export const fixedField = ({
  label,
  name,
  value,
  button,
  class_name,
  mistake,
}: FixedField): TemplateResult => html`
  <div class="field fixed ${class_name ?? ""}">
    <span class="label">${label}</span> <b>${value}</b>
    ${name ? html`<input type="hidden" name=${name} .value=${value ?? ""}>` : nothing}
    ${button ? aquaButton(button) : nothing}
    ${mistakeLine(mistake)}
  </div>`;

const labelled = ({ label, mistake }: Field, control: TemplateResult): TemplateResult => html`
  <div class="field"><label>${label} ${control}</label>${mistakeLine(mistake)}</div>`;

export const mistakeLine = (mistake: Content) =>
  mistake ? html`<p class="mistake" role="alert">${mistake}</p>` : nothing;
