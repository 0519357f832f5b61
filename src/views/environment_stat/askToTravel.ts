import { travel } from "#actions/travel";
import { globals } from "#globals";
import { ask } from "#ui/ask";
import { markup } from "#utils/markup";

/** Asks whether to travel to another place. The tasks page then shows the new one. */
export function askToTravel(locationType: string): void {
  const place = globals.objectFactory.getEnvironment(locationType);
  if (!place) return;
  ask("Travel", markup(`Travel to the ${place.get("name")}?`), { yes: "Travel" }, () =>
    travel(place),
  );
}
