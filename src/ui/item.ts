import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { picture, type Tint } from "#ui/art";
import { type Row, row } from "#ui/row";
import { cornerCount, type Tile, tappable } from "#ui/tile";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";

/** An item from `ownedItem`, or the same fields of a reward. */
type Item = Partial<Pick<OwnedItem, "name" | "thumbnail">> & {
  quantity?: number | string;
};

/** How a number is written. Default "1,250"; `formatShortHand` gives "1.2k", `String` "1250". */
interface Written {
  format?: (count: number) => string;
}

/** A text such as "x3" shows as it is. */
export const countText = (
  quantity: number | string = "",
  format: (count: number) => string = numberFormat,
): string => (typeof quantity === "number" ? format(quantity) : quantity);

/** An item's picture with its number in the corner. It is paler when there is none. */
export function itemTile(
  { name = "", thumbnail, quantity = "" }: Item,
  { tint, format, ...place }: Tile & Written & { tint?: Tint } = {},
): TemplateResult {
  const words = plainText(name);
  const count = countText(quantity, format);
  const image = html`${picture(thumbnail, words, tint)}${count ? cornerCount(quantity, format) : nothing}`;
  return tappable(image, `${words}${count && `: ${count}`}`, {
    ...place,
    class_name: `${quantity === 0 ? "none" : ""} ${place.class_name ?? ""}`,
  });
}

/** An item in a list. Below its name stands how many the player has, or another `text`. */
export const itemRow = (
  { name = "", thumbnail, quantity }: Item,
  { format, ...more }: Row & Written = {},
): TemplateResult =>
  row(picture(thumbnail, name), markup(name), {
    text: `You have ${countText(quantity, format)}`,
    ...more,
  });
