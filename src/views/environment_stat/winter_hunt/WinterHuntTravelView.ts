/*
 * Turns a tap on a place's button into a journey there, and builds the list of places from `AREAS`
 * for the template to draw.
 */
import { travel } from "#actions/travel";
import { globals } from "#globals";
import { winterTravel } from "#templates/views/environment_stat/winter_hunt/WinterHuntTravelView";
import { View } from "#ui/View";

/** Place → what the player does there. */
const AREAS = {
  winter_hunt_grove: "Collect Compressed Cinnamon!",
  winter_hunt_workshop: "Forge Golem Parts!",
  winter_hunt_fortress: "Destroy the Ice Shield!",
};

/** Leads from one winter place to the others. */
export class WinterHuntTravelView extends View {
  protected override taps = {
    ".areaButton": ({ dataset }: HTMLElement) => {
      const place = globals.objectFactory.getEnvironment(dataset.type);
      // An unknown type returns before `close`, so the popup stays open.
      if (!place) return;
      this.close();
      travel(place);
    },
  };

  constructor(private readonly here: string) {
    super("winterTravel");
  }

  protected override content() {
    return winterTravel(
      Object.entries(AREAS).flatMap(([type, text]) => {
        // A place without a record becomes an empty array, which `flatMap` drops, so no button
        // appears for it.
        const place = globals.objectFactory.getEnvironment(type)?.attributes;
        return place ? [{ ...place, text, isHere: type === this.here }] : [];
      }),
    );
  }
}
