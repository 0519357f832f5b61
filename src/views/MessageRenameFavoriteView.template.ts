/*
 * Draws the box for naming a trap setup in its three forms: saving the armed one, renaming a saved
 * one, and the message of success. The first two share `nameForm`.
 */
import { html, type TemplateResult } from "lit-html";
import type { TrapModel } from "#models/TrapModel";
import { aquaButton } from "#ui/aqua_button";
import { form, textField } from "#ui/form";
import { popupTitle } from "#ui/popupTitle";
import { parts, trapPart } from "#ui/trapPart";
import type { Content } from "#utils/markup";
import "./MessageRenameFavoriteView.css";

/**
 * The view reads the text back under the field's name "name" and listens for the class
 * `nameButton`, so both have to stay in step with it.
 */
const nameForm = (label: Content, text: string, colour: string) =>
  form(textField({ label, name: "name", maxlength: 20 }), {
    text,
    class_name: `nameButton ${colour} medium fluid`,
  });

export const saveSetup = (trap: TrapModel, slots: number): TemplateResult => html`
  ${popupTitle("Make it a favorite!")}
  <p>You can save your favourite trap set ups and use them anytime.</p>
  <div class="parts">${parts.map(slot => trapPart(slot, trap.getPart(slot)))}</div>
  ${nameForm("Give this trap setup a name!", "Save", "blue")}
  <p class="caption">You can save up to ${slots} trap set ups!</p>`;

export const renameSetup = (texts: { title: string; buttonText: string }): TemplateResult => html`
  ${popupTitle(texts.title)} ${nameForm("Name", texts.buttonText, "green")}`;

/**
 * Both buttons close the box through their classes; `viewButton` also leads to the list of setups.
 */
export const setupSaved = (): TemplateResult => html`
  ${popupTitle("Success!")}
  <p>Your current trap setup is saved!</p>
  ${aquaButton({ text: "View All", class_name: "viewButton blue medium fluid", href: "#/trap/favourites" })}
  ${aquaButton({ text: "Ok", class_name: "okButton gold medium fluid" })}`;
