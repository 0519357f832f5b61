/*
 * Blows a catalogue up to fixed sizes by going round its rows again, then rebuilds what refers to
 * them. Items are flattened, repeated and sorted back by classification; the mouse groups get
 * their mouse_ids anew from the longer list of mice.
 */
import type { Catalogue } from "./index";

/** Makes as many records as asked for: the same ones again and again, each time under new ids. */
function repeat<Row extends { type: string; name: string }>(
  rows: Row[],
  count: number,
  withId: (row: Row, round: number) => Partial<Row>,
): Row[] {
  // The count is exact: surplus rows are cut off. With a count above zero, rows must not be empty,
  // or there is no row to read.
  return Array.from({ length: count }, (_, index) => {
    const row = rows[index % rows.length] as Row;
    // With 3 rows, index 7 takes row 1 in round 2, and its type ends in _3.
    const round = Math.floor(index / rows.length);
    // The first round hands back the original objects, so known ids and types still work.
    if (round === 0) return row;
    const name = `${row.name} ${round + 1}`;
    // Type and name come last and win over withId.
    return { ...row, ...withId(row, round), type: `${row.type}_${round + 1}`, name };
  });
}

/**
 * Ids stay distinct only while the originals differ and lie below 100,000: 12 becomes 200,012 in
 * round 2.
 */
const idOf = (id: number, round: number): number => id + round * 100_000;

/** The catalogue for measuring: 3,000 items, 1,000 mice and 100 locations. */
export function enlarge(catalogue: Catalogue): Catalogue {
  const items = repeat(Object.values(catalogue.items).flat(), 3000, (item, round) => ({
    item_id: idOf(item.item_id, round),
  }));
  const mice = repeat(catalogue.mice, 1000, (mouse, round) => ({
    mouse_id: idOf(mouse.mouse_id, round),
  }));
  const environments = repeat(catalogue.environments, 100, (place, round) => ({
    environment_id: idOf(place.environment_id, round),
    display_order: idOf(place.display_order, round),
  }));
  // Taken from the original keys, so a classification without items keeps its empty list.
  const classifications = Object.keys(catalogue.items) as (keyof Catalogue["items"])[];
  return {
    ...catalogue,
    environments,
    mice,
    mouseGroups: catalogue.mouseGroups.map(group => ({
      ...group,
      mouse_ids: mice.filter(mouse => mouse.group === group.type).map(mouse => mouse.mouse_id),
    })),
    items: Object.fromEntries(
      classifications.map(classification => [
        classification,
        items.filter(item => item.classification === classification),
      ]),
    ) as Catalogue["items"],
  };
}
