import type { CatalogueCollection } from "#collections/CatalogueCollection";
import type { Model } from "#models/Model";

/** An id or a type. The server's records may lack the one that points here. */
export type Key = string | number | null | undefined;

/** The records of a list by id and by type, made at the first search in it. */
const indexes = new WeakMap<object, Map<string, unknown>>();

/** The first record that has this id or this type. An id given as text equals the same number. */
export function findRecord<Row extends { type: string }, Item extends Model<Row>>(
  { models }: CatalogueCollection<Row, Item>,
  idName: keyof Row,
  idOrType: Key,
): Item | undefined {
  let index = indexes.get(models) as Map<string, Item> | undefined;
  if (!index) {
    index = new Map();
    for (const item of models)
      for (const key of [item.get(idName), item.get("type")])
        if (key != null && !index.has(String(key))) index.set(String(key), item);
    indexes.set(models, index);
  }
  return index.get(String(idOrType));
}
