import { html, nothing, type TemplateResult } from "lit-html";
import { cornerMark, type Mark } from "#ui/mark";
import type { TapTarget } from "#ui/row";
import { setData } from "#ui/setData";
import { formatCount } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import "./tile.css";

export interface Tile extends TapTarget {
  /** A sign in the tile's upper corner. */
  mark?: Mark;
  /** Taps on the tile do nothing. */
  isDisabled?: boolean;
}

/** The number in a tile's corner, which leaves the picture in sight however large it is. A text shows as it is. */
export const cornerCount = (
  count: number | string,
  format?: (count: number) => string,
): TemplateResult =>
  html`<b class="count">${typeof count === "number" ? formatCount(count, format) : count}</b>`;

/** A picture that can be tapped. It has no words of its own, so `label` says them to a screen reader. */
export function tappable(
  image: Content,
  label: string,
  { class_name = "", href, data, mark, isDisabled }: Tile,
): TemplateResult {
  const className = `pictureTile ${class_name}`;
  const words = mark ? `${label}, ${mark}` : label;
  const content = html`${image}${mark ? cornerMark(mark) : nothing}`;
  if (href !== undefined)
    return html`<a class=${className} href=${href} aria-label=${words} ${setData(data)}>${content}</a>`;
  return data
    ? html`<button type="button" class=${className} aria-label=${words} aria-disabled=${isDisabled || nothing} ${setData(data)}>${content}</button>`
    : html`<span class=${className} role="img" aria-label=${words}>${content}</span>`;
}
