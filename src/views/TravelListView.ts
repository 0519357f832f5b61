/*
 * Lists the discovered locations and lets the player travel to them. The user's record says which
 * ones are known, while the details come from the object factory's collection. A tap finds the
 * location by the id in the button and starts the journey, and the change of the user then redraws
 * the list.
 */
import { travel } from "#actions/travel";
import { showBox, showReason } from "#core/screen/showBox";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { travelRow } from "#templates/views/TravelListView";
import { View } from "#ui/View";

/** All locations that the player has discovered, as a list in place of the map. */
export class TravelListView extends View {
  protected override taps = {
    ".travelButton": ({ dataset }: HTMLElement) => {
      // An id that the factory can't resolve ends the tap without a message.
      const place = globals.objectFactory.getEnvironment(dataset.environment_id);
      if (!place) return;
      const showArrival = () => showBox("Travel successful", "", { buttonText: "Close" });
      travel(place, {
        message: "traveling...",
        success: showArrival,
        // A failure is reported only if the player is not at the destination. If the model already
        // has the player there, the journey counts as a success in spite of the failed reply.
        failed: record => {
          if (this.options.model.getEnvironment() === place) showArrival();
          else showReason("Unable to travel", record.message);
        },
      });
    },
  };

  constructor(private readonly options: { model: UserModel }) {
    super("travelView screen singleColumn");
    // Listens to every change of the user, since both the known locations and the present one come
    // from that model.
    this.listenTo(options.model, "change", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    // Ids are compared as strings on both sides, so 7 and "7" match. The set keeps the lookup
    // quick for each location.
    const known = new Set(model.get("environments").map(place => String(place.environment_id)));
    const { objectFactory } = globals;
    // Filtering the collection, not the user's list, gives the rows the collection's order.
    return objectFactory.environmentCollection.models
      .filter(place => known.has(String(place.get("environment_id"))))
      .map(place =>
        travelRow({
          ...place.attributes,
          title: objectFactory.getTitle(place.get("title_id"))?.get("name"),
          isCurrent: place === model.getEnvironment(),
        }),
      );
  }
}
