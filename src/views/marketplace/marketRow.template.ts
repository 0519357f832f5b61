import type { TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import { picture } from "#ui/art";
import { markup } from "#ui/markup";
import { type Place, row } from "#ui/row";
import { numberFormat } from "#utils/MathUtil";

/** An item with what it costs on average. */
export const marketRow = (
  { item_id = 0, name, thumbnail }: Partial<ItemRecord>,
  average: number | undefined,
  place: Place = { class_name: "marketRow", data: { itemid: item_id } },
): TemplateResult =>
  row(picture(thumbnail, name), markup(name), {
    ...place,
    text: `Avg Price: ${average === undefined ? "N/A" : `${numberFormat(average)} gold`}`,
  });
