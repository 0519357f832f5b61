/*
 * Offers a short way between the canyon's places. `content` narrows `WAYS` down to the places that
 * are open to the player, and a tap on a button travels there by the type in its data.
 */
import { travel } from "#actions/travel";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import {
  quesoCanyonTravel,
  type Way,
} from "#templates/views/environment_stat/QuesoCanyonTravelPopupView";
import { View } from "#ui/View";

/** Place → what the player does there. */
const WAYS: Record<string, string> = {
  queso_river: "Collect Queso!",
  queso_plains: "Gather Spices!",
  queso_quarry: "Mine Nachore!",
  queso_geyser: "Hunt Dragons!",
};

/** Leads from one place of the canyon to another, without the map. */
export class QuesoCanyonTravelPopupView extends View {
  protected override taps = {
    ".okButton": () => this.close(),
    ".travelButton": ({ dataset }: HTMLElement) => {
      // An unknown type leaves the popup open and goes nowhere. Otherwise the popup closes before
      // the journey starts.
      const place = globals.objectFactory.getEnvironment(dataset.type);
      if (!place) return;
      this.close();
      travel(place);
    },
  };

  constructor(private readonly model: UserModel) {
    super("quesoCanyonTravelPopupView");
  }

  protected override content() {
    // Open places are known by their id, but `WAYS` by type, so each type is looked up first.
    const open = this.model.get("environments").map(({ environment_id }) => environment_id);
    const here = this.model.getPlaceType();
    return quesoCanyonTravel(
      Object.entries(WAYS).flatMap(([type, text]): Way[] => {
        // A place that is unknown, has no id or isn't open yields an empty list, which `flatMap`
        // drops. The rest keep the order of `WAYS`.
        const place = globals.objectFactory.getEnvironment(type)?.attributes;
        return place?.environment_id && open.includes(place.environment_id)
          ? [
              {
                type,
                name: place.name ?? "",
                thumbnail: place.thumbnail,
                text,
                isHere: type === here,
              },
            ]
          : [];
      }),
    );
  }
}
