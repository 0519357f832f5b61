import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import { type Data, setData } from "#ui/setData";
import type { Content } from "#utils/markup";
import "./aqua_button.css";

export interface ButtonData {
  text: Content;
  /**
   * A colour (gold, green, blue, red, brown, grey), a size (tiny, small, medium), a layout (fluid, centered),
   * and the class by which its view knows the button. "disabled" greys it and ends its taps; "disabled
   * explains" greys it, and its tap tells the player why.
   */
  class_name?: string;
  /** Makes it a link, usually to an address of the app: "#/camp". */
  href?: string;
  target?: string;
  /** Makes it the button of the form that it stands in: the keyboard's return key taps it. */
  isSubmit?: boolean;
  data?: Data;
  /** A css width. */
  width?: string;
  /**
   * What a screen reader says after the text, to tell several alike apart. If the text is a drawing or other
   * markup, it is said in its place.
   */
  aria_label?: string;
}

/** A button. Its taps belong to the view that shows it. */
export function aquaButton(button: ButtonData): TemplateResult {
  const className = `aquaButton ${button.class_name ?? "gold"}`;
  const data = setData(button.data);
  const style = ifDefined(button.width && `width: ${button.width}`);
  const isMarkup = typeof button.text === "object";
  const label = isMarkup
    ? button.aria_label
    : button.aria_label && `${String(button.text)}: ${button.aria_label}`;
  const isDead = /\bdisabled\b/.test(className) && !/\bexplains\b/.test(className);
  const text = html`<span class="buttonText" aria-label=${ifDefined(label)}>${button.text}</span>`;

  return button.href === undefined
    ? html`<button type=${button.isSubmit ? "submit" : "button"} class=${className} style=${style} aria-disabled=${isDead || nothing}
        ${data}>${text}</button>`
    : html`<a class=${className} style=${style} href=${isDead ? nothing : button.href} target=${ifDefined(button.target)}
        aria-disabled=${isDead || nothing} ${data}>${text}</a>`;
}
