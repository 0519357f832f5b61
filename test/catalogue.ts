import { ObjectFactory } from "#factories/ObjectFactory";
import { globals } from "#globals";

/** Gives the app a catalogue that holds these records: the name of a list to its rows. */
export function giveCatalogue(lists: Record<string, object[]>): void {
  globals.objectFactory = new ObjectFactory(null);
  for (const [name, rows] of Object.entries(lists)) {
    const list = globals.objectFactory.objectCollectionMapping[name];
    if (!list) throw new Error(`The catalogue has no list "${name}"`);
    list.reset(rows);
  }
}
