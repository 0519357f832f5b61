import { numberFormat } from "#utils/MathUtil";

/** An average price in words. What nobody has traded yet has none, and nothing is sold for 0 gold. */
export const averagePrice = (price: number | null | undefined, unit = ""): string =>
  price ? `${numberFormat(price)}${unit}` : "N/A";
