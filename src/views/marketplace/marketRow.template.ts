/*
 * Builds two kinds of rows for an item and its average price: a plain item row and a row for
 * searchable lists. Both take their price text from averageText(), so they word it alike.
 */
import type { TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import { searchRow, searchRowBody } from "#templates/views/GenericSearchView";
import { itemRow } from "#ui/item";
import { markup } from "#utils/markup";
import { averagePrice } from "#views/marketplace/averagePrice";

type Item = Partial<ItemRecord>;

/**
 * The unit appears only with a price: 500 gives "Avg Price: 500 gold", while 0 or null gives "Avg
 * Price: N/A".
 */
const averageText = (average: number | null | undefined): string =>
  `Avg Price: ${averagePrice(average, " gold")}`;

/** An item with its average price. */
export const marketRow = (item: Item, average: number | null | undefined): TemplateResult =>
  itemRow(item, {
    class_name: "marketRow",
    data: { itemid: item.item_id },
    text: averageText(average),
  });

/** An item's row in a list that can be searched. */
export const marketSearchRow = (
  { name = "", thumbnail }: Item,
  average: number | null | undefined,
  index: number,
): TemplateResult =>
  searchRow({
    index,
    thumbnail,
    name,
    body: searchRowBody({ text: markup(name), subtext: averageText(average) }),
  });
