/*
 * Offers travel to two fixed places, each with a text and a few of its mice. Places are looked up
 * at each drawing, and again on a tap by the id on the button.
 */
import { travel } from "#actions/travel";
import { showBox } from "#core/screen/showBox";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import {
  arrivalTitle,
  harbourTravel,
} from "#templates/views/environment_stat/HarbourTravelMessageView";
import { View } from "#ui/View";

/** The places to which the pirates' map leads. */
const WAYS: [type: string, text: string][] = [
  ["mountain", "Discover charms and defeat the Abominable Snow Mouse!"],
  ["calm_clearing", "Chase down the secrets of the Calm Clearing and defeat the Cyclops mouse!"],
];

export class HarbourTravelMessageView extends View {
  protected override taps = {
    ".travelButton": ({ dataset }: HTMLElement) => {
      const place = globals.objectFactory.getEnvironment(dataset.environment_id);
      if (!place) return;
      WexholtEventTracker.logEvent("harbour_click_travel", true, {
        environment: place.get("type"),
      });
      // The popup closes before the journey starts; the box about the arrival waits for its
      // success.
      this.close();
      travel(place, {
        success: () => showBox(arrivalTitle(place.get("name")), undefined),
      });
    },
  };

  constructor() {
    super("harbourTravelMessageView");
  }

  protected override content() {
    const { objectFactory } = globals;
    return harbourTravel(
      WAYS.flatMap(([type, text]) => {
        const place = objectFactory.getEnvironment(type);
        if (!place) return [];
        // The strongest mice are the last of the list, and stay a surprise.
        const mice = place.getMouseIds().slice(-9, -4).reverse();
        // Of 12 mice the slice takes indexes 3 to 7, and index 7 comes first. A list of four or
        // fewer gives none, and unknown ids are dropped.
        return {
          ...place.attributes,
          text,
          mice: mice.flatMap(id => objectFactory.getMouse(id)?.attributes ?? []),
        };
      }),
    );
  }
}
