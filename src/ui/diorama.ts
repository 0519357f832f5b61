import { html, type TemplateResult } from "lit-html";
import { drawing, type Packed } from "#ui/art";
import "./diorama.css";

/** A drawing that stands in a landscape: percents from its left and its foot, its size in rem. */
export type Standing = readonly [
  what: Packed,
  left: number,
  bottom: number,
  size: number,
  class_name?: string,
];

/** Things in a landscape, from the farthest to the nearest. */
export const diorama = (things: readonly Standing[]): TemplateResult => html`
  <div class="diorama" aria-hidden="true">${things.map(
    ([what, left, bottom, size, class_name]) =>
      html`<i class=${class_name ?? ""} style="left: ${left}%; bottom: ${bottom}%; width: ${size}rem">${drawing(what)}</i>`,
  )}</div>`;
