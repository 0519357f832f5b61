import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import type { Content } from "#utils/markup";
import "./MessageCharacterBoxView.css";

/** The hunting instructor's face. */
export const rezuv = () => import("./rezuv.svg?raw");

interface Speech {
  message: Content;
  buttonText?: Content;
  buttonHref?: string;
  /** Without a backdrop the box doesn't take the focus, so that its text has to be told. */
  makesRoom?: boolean;
}

export const characterBox = ({
  message,
  buttonText,
  buttonHref,
  makesRoom,
}: Speech): TemplateResult => html`
  <div class="character">${drawing(rezuv)}</div>
  <div class="woodBg" role="dialog" aria-label="Rezuv">
    <div class="text" role=${makesRoom ? "alert" : nothing}>${message}</div>
    ${
      buttonText
        ? aquaButton({
            text: buttonText,
            href: buttonHref,
            class_name: "button quickTaps gold small fluid",
          })
        : nothing
    }
  </div>`;
