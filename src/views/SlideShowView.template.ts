import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawing, type Packed, picture } from "#ui/art";
import { type Content, markup } from "#ui/markup";
import "./SlideShowView.css";

interface Slide {
  title: string;
  text: Content;
  /** From 1 to `count`. */
  number: number;
  count: number;
  /** Addresses of pictures. */
  item?: string;
  mouse?: string;
  name?: string;
  drawing?: Packed;
}

export const slideShow = (slide: Slide): TemplateResult => {
  const { title, number, count } = slide;
  return html`
    <section class="card">
      <h2>${title}</h2>
      ${keyed(number, page(slide))}
      <footer>
        ${turn("prevBtn", "Previous", number > 1)}
        <span class="counter">${number} of ${count}</span>
        ${turn("nextBtn", "Next", number < count)}
      </footer>
    </section>`;
};

const page = ({ text, number, count, item, mouse, name, drawing: thing }: Slide) => html`
  <div class="slide panel" aria-live="polite">
    <b class="number" aria-hidden="true">${number}</b>
    <p>${text}</p>
    ${item ? html`<figure>${picture(item, name)} <figcaption>${markup(name)}</figcaption></figure>` : nothing}
    ${mouse ? html`<figure class="mouse"><img src=${mouse} alt=""></figure>` : nothing}
    ${thing ? html`<figure class="mouse">${drawing(thing)}</figure>` : nothing}
    ${number === count ? aquaButton({ text: "Back to Game", href: "#/tasks", class_name: "green medium fluid" }) : nothing}
  </div>`;

const turn = (className: string, text: string, isEnabled: boolean): TemplateResult =>
  aquaButton({
    text,
    class_name: `small brown ${className} ${isEnabled ? "enabled" : "disabled"}`,
  });
