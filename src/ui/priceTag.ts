import { html, type TemplateResult } from "lit-html";
import "./priceTag.css";

/** A price in real money, on a plate of brass. */
export const priceTag = (price: string | undefined): TemplateResult =>
  html`<span class="priceTag">${price}</span>`;
