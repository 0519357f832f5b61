import { environments } from "./environments";
import { items } from "./items";
import { mice } from "./mice";

/** Looks a record up by its id, as a number or a text, or by its type. */
export function finder<Row extends { type: string }>(rows: Row[], idOf: (row: Row) => number) {
  const found = new Map(rows.flatMap(row => [[String(idOf(row)), row] as const, [row.type, row]]));
  return (idOrType: number | string | null | undefined): Row | undefined =>
    found.get(String(idOrType));
}

export const findItem = finder(Object.values(items).flat(), item => item.item_id);
export const findMouse = finder(mice, mouse => mouse.mouse_id);
export const findEnvironment = finder(environments, place => place.environment_id);
