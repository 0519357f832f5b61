/*
 * Draws one slide of a show as a card: title, scene, text and the buttons for turning. The caller
 * passes a single slide with its number and the count, and from these two come the state of the
 * buttons and the way back to the game on the last slide.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { aquaButton } from "#ui/aqua_button";
import { drawing, type Packed, picture } from "#ui/art";
import { placeScene } from "#ui/placeScene";
import { sceneFrame } from "#ui/scene";
import { type Content, markup } from "#utils/markup";
import "./SlideShowView.css";

interface Slide {
  title: string;
  place: string;
  text: Content;
  /** The slide's number, from 1 to `count`. */
  number: number;
  count: number;
  /** The address of a picture, and its name. */
  image?: string;
  name?: string;
  /**
   * Used when there is no image; if both are given, the image wins.
   */
  drawing?: Packed;
}

export const slideShow = (slide: Slide): TemplateResult => {
  const { title, number, count } = slide;
  // Keyed by number, so each turn builds the slide's elements anew instead of changing the old
  // ones in place.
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

const page = (slide: Slide): TemplateResult => html`
  <div class="slide" aria-live="polite">
    ${sceneFrame([placeScene(slide.place), subject(slide)])}
    <p>${slide.text}</p>
    ${
      slide.number === slide.count
        ? aquaButton({ text: "Back to Game", href: "#/tasks", class_name: "green medium fluid" })
        : nothing
    }
  </div>`;

/** The picture of what the slide is about, in front of its place. */
const subject = ({ image, name, drawing: thing }: Slide): TemplateResult => html`
  <figure>
    ${image ? picture(image, name) : thing ? drawing(thing) : nothing}
    ${name ? html`<figcaption>${markup(name)}</figcaption>` : nothing}
  </figure>`;

/**
 * Both buttons stay in place at the ends of the show and are just marked disabled. On slide 1 of
 * 3, 1 > 1 is false for Previous and 1 < 3 is true for Next.
 */
const turn = (className: string, text: string, isEnabled: boolean): TemplateResult =>
  aquaButton({
    text,
    class_name: `small brown quickTaps ${className} ${isEnabled ? "" : "disabled"}`,
  });
