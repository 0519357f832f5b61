import { html, type TemplateResult } from "lit-html";
import { aquaButton, type ButtonData } from "#ui/aqua_button";
import "./answers.css";

interface Answers {
  /** The word that takes the place of the buttons: "Accepted". */
  given?: string | undefined;
  /** The given word is a refusal. */
  isNo?: boolean;
  /** The answer is on its way. */
  isBusy?: boolean;
  buttons: ButtonData[];
}

/** Buttons with which the player answers somebody. Once given, the answer takes their place. */
export const answers = ({
  given,
  isNo = false,
  isBusy = false,
  buttons,
}: Answers): TemplateResult => html`
  <div class="answers" ?inert=${isBusy} aria-busy=${isBusy}>
    ${given ? html`<span class="state ${isNo ? "" : "good"}" role="status">${given}</span>` : ""}
    ${buttons.map(button => aquaButton({ ...button, class_name: `small ${button.class_name}` }))}
  </div>`;
