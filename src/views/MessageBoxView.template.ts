/*
 * Draws the standard message box around one of two contents: a finished view's element, or a
 * message with a row of buttons. A title can stand above either. With a view inside, the message
 * and the box's own buttons are left out.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { MessageBoxOptions } from "#core/Dispatcher";
import { aquaButton } from "#ui/aqua_button";
import { popupTitle } from "#ui/popupTitle";
import type { Content } from "#utils/markup";
import "./MessageBoxView.css";

/**
 * The view arrives here as its rendered element, not as the view object that the options carry.
 */
type Box = Omit<MessageBoxOptions, "view"> & { view?: HTMLElement };

export const messageBox = (box: Box): TemplateResult => html`
  <div class="messageBox ${box.extraMessageBoxClassName ?? ""}" role="dialog">
    <div class="messageBoxContent">${box.view ? html`${heading(box)} ${box.view}` : text(box)}</div>
    ${
      box.showCloseButton === false
        ? nothing
        : html`<button type="button" class="closeButton" aria-label="Close message box"></button>`
    }
  </div>`;

const heading = ({ title }: Box): Content => (title ? popupTitle(title) : nothing);

/**
 * The whole row depends on `buttonText`: without it the extra buttons aren't drawn either.
 */
const text = ({ message, ...box }: Box): Content => html`
  ${heading(box)}
  ${message ? html`<div class="message">${message}</div>` : nothing}
  ${box.buttonText ? html`<div class="buttonsRow">${buttons(box)}</div>` : nothing}`;

/**
 * Extra buttons come before the main one. Each carries its index, by which the view finds the
 * matching option when it is tapped.
 */
const buttons = (box: Box): TemplateResult[] => [
  ...(box.extraButtons ?? []).map((button, index) =>
    aquaButton({
      text: button.buttonText,
      class_name: `extraButton ${button.buttonClassName ?? "green medium"}`,
      href: button.buttonHref,
      data: { index },
    }),
  ),
  aquaButton({
    text: box.buttonText,
    class_name: `button ${box.buttonClassName ?? "gold medium centered"}`,
    href: box.buttonHref,
  }),
];
