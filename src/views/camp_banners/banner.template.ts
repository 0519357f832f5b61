import { html, type TemplateResult } from "lit-html";
import { drawing, picture } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "../../ui/aqua_button.css";
import "./banner.css";

/** An event's item: its picture and name from the catalogue, and how many of it there are. */
export interface CountedItem {
  name: string | undefined;
  thumbnail: string | undefined;
  quantity: number;
}

interface EventBanner {
  /** Colours the banner; `banner.css` has one such class for each event. */
  className: string;
  title: Content;
  /** Woodcuts in its background, the large one first. */
  scenery: string[];
  content?: Content;
}

/** The festive frame of every event. */
export const eventBanner = (banner: EventBanner): TemplateResult => html`
  <section class="eventBanner ${banner.className}">
    <div class="scenery">${banner.scenery.map(drawing)}</div>
    <h2>${banner.title}</h2>
    ${banner.content}
  </section>`;

/** A title whose tap area is the whole banner, except for what can be tapped by itself. */
export const wideButton = (className: string, title: Content): TemplateResult =>
  html`<button type="button" class="wide ${className}">${title}</button>`;

/** The number of an item that the player has. The mark at its end says what a tap does. */
export const counter = (
  className: string,
  { name, thumbnail, quantity }: CountedItem,
  text: Content = numberFormat(quantity),
): TemplateResult => html`
  <button type="button" class="counter ${className}">
    ${picture(thumbnail, name)} <span class="name">${markup(name)}</span> <b>${text}</b>
    <span class="plus" aria-hidden="true">+</span>
  </button>`;
