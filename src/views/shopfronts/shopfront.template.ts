import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { itemPortrait } from "#ui/itemPortrait";
import { type Content, markup } from "#utils/markup";
import "./shopfront.css";

export interface Shopfront {
  /** A drawing of `drawKeeper`. */
  keeper: string;
  /** The goods on the shelves behind the keeper, then those on the counter. */
  goods: readonly Standing[];
}

export interface CounterOptions extends Shopfront {
  /** The shop, which gives the colours. */
  shop: string;
  /** The address of a place's picture: the keeper has come there, without the shelves. */
  place?: string;
  /** The words on the front of the counter. */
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

type Sold = Parameters<typeof itemPortrait>[0] & { thumbnail_transparent?: string };

/** A single thing on the counter of its shop, or on a "workbench". Its name stands on the front. */
export const onCounter = (thing: Sold, shop: string): TemplateResult => html`
  <header class="shopfront single ${shop} ${thing.thumbnail_transparent ? "cutOut" : ""}">
    <div class="room">
      ${itemPortrait({ ...thing, thumbnail: thing.thumbnail_transparent || thing.thumbnail })}
    </div>
    <h2 class="counter">${markup(thing.name)}</h2>
  </header>`;
