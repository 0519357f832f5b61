/*
 * Lists the forest's places in a popup and sends the player to the one tapped. The constructor's
 * `here` is compared with each type in `content`, which lets the template mark the place where the
 * player already is.
 */
import { travel } from "#actions/travel";
import { globals } from "#globals";
import { BOOK_PLACES, FOREST, type ForestPlace } from "#models/places/folkloreForest";
import { forestTravel } from "#templates/views/environment_stat/FolkloreForestTravelPopupView";
import { View } from "#ui/View";

/** Leads from one of the forest's places to another. */
export class FolkloreForestTravelPopupView extends View {
  protected override taps = {
    ".travelButton": ({ dataset }: HTMLElement) => {
      const place = globals.objectFactory.getEnvironment(dataset.type ?? "");
      // Without a matching environment the tap does nothing and the popup stays open. Otherwise
      // the popup closes before the journey starts.
      if (!place) return;
      this.close();
      travel(place);
    },
    ".continueButton": () => this.close(),
  };

  constructor(private readonly here: ForestPlace) {
    super("folkloreForestTravelPopupView");
  }

  protected override content() {
    return forestTravel(
      BOOK_PLACES.map(type => ({
        type,
        name: FOREST[type].name,
        image: globals.objectFactory.getEnvironment(type)?.get("mobile_header_large"),
        isHere: type === this.here,
      })),
    );
  }
}
