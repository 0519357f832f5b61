import { runAction } from "#core/runAction";
import { globals } from "#globals";
import type { EnvironmentModel } from "#models/EnvironmentModel";
import { ask } from "#ui/ask";
import { markup } from "#ui/markup";

/** A way from one place to another. The tasks page then shows the new one. */
export function askToTravel(locationType: string): void {
  const place = globals.objectFactory.getEnvironment(locationType);
  if (!place) return;
  ask("Travel", markup(`Travel to the ${place.get("name")}?`), { yes: "Travel" }, () =>
    travel(place),
  );
}

export function travel(place: EnvironmentModel, arrived?: () => void): void {
  runAction(`action/travel/${place.get("environment_id")}`, {
    message: markup(`Traveling to the ${place.get("name")}...`),
    refusal: "Unable to travel",
    success: arrived,
  });
}
