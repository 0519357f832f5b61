import { globals } from "#globals";
import { PLACES } from "#vars/places";

/** The picture of the place among these css classes, if there is one. */
export function findEnvironmentImage(classes: Iterable<string>): string | undefined {
  const type = [...classes].find(name => Object.hasOwn(PLACES, name));
  if (type === undefined) return undefined;
  const file = globals.environmentImages[type] ?? type + (PLACES[type]?.pictureEnding ?? ".jpg");
  return `${globals.callbackurl}images/environments/${file}`;
}
