import { PLACES as LOOKS } from "#vars/places";
import { PLACES } from "../../../practice/catalogue/places.ts";
import { ROADS } from "./geography.ts";

/** What the painted map shows of the places: `painted.json` has it as it was when the map was last painted. */
export const shown = {
  places: Object.fromEntries(
    Object.entries(PLACES).map(([type, { at }]) => [
      type,
      `${LOOKS[type]?.landmark} in ${LOOKS[type]?.land} at ${at.join(", ")}`,
    ]),
  ),
  roads: ROADS,
};
