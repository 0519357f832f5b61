import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import type { Content } from "#ui/markup";
import "./shopfront.css";

export interface Shopfront {
  /** A drawing of `drawKeeper`. */
  keeper: string;
  /** On the shelves behind him, then on the counter. */
  goods: readonly Standing[];
}

export interface CounterOptions extends Shopfront {
  /** Gives the colours. */
  shop: string;
  /** The address of a picture: he has come there, without his shelves. */
  place?: string;
  /** What stands on the front of the counter. */
  words: Content;
}

export const counter = ({
  keeper,
  goods,
  shop,
  place,
  words,
}: CounterOptions): TemplateResult => html`
  <header class="shopfront ${shop}">
    <div class="room">
      ${place ? html`<img src=${place} alt="">` : html`<i class="shelf"></i><i class="shelf"></i>`}
      <div class="keeper" aria-hidden="true">${drawing(keeper)}</div>
      ${diorama(place ? goods.filter(([, , bottom]) => bottom === 0) : goods)}
    </div>
    <div class="counter">${words}</div>
  </header>`;
