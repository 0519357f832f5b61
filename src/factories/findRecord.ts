import type { CatalogueCollection } from "#collections/CatalogueCollection";
import type { Model } from "#models/Model";

/** An id or a type. The server's records may lack the one that points here. */
export type Key = string | number | null | undefined;

type Index = Map<string | number, unknown>;

/** The records of a list by id and by type, made at the first search in it. */
const indexes = new WeakMap<object, Index>();

/** The first record that has this id or this type. An id given as text equals the same number. */
export function findRecord<Row extends { type: string }, Item extends Model<Row>>(
  list: CatalogueCollection<Row, Item>,
  idName: keyof Row,
  idOrType: Key,
): Item | undefined {
  if (idOrType == null || idOrType === "") return undefined;
  const { models } = list;
  let index = indexes.get(models);
  if (!index) {
    index = new Map();
    for (const item of models) {
      add(index, item.attributes[idName], item);
      add(index, item.attributes.type, item);
    }
    indexes.set(models, index);
  }
  const sameId = typeof idOrType === "number" ? String(idOrType) : Number(idOrType);
  return (index.get(idOrType) ?? index.get(sameId)) as Item | undefined;
}

function add(index: Index, key: unknown, item: object): void {
  const isKey = typeof key === "number" || typeof key === "string";
  if (isKey && !index.has(key)) index.set(key, item);
}
