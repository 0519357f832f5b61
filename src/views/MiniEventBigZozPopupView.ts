/*
 * Gathers what a template needs to show a trade: the player's holdings of kegs, crafting items and
 * plants, a countdown, whether the player is in the area, and the id of the river. Nearly all of
 * it is derived from the one user model on each call of content, and the river's id comes from the
 * object factory.
 */
import { globals } from "#globals";
import { spiceRackOf } from "#models/events/spiceRack";
import { ownedItem } from "#models/ownedItem";
import { isInZeverOzivez } from "#models/places/tonicPlaces";
import type { UserModel } from "#models/UserModel";
import { bigZozPopup } from "#templates/views/MiniEventBigZozPopupView";
import { View } from "#ui/View";
import { DateCountdownView } from "#views/DateCountdownView";

/**
 * Yields queso_keg_small_convertible, then medium, then large. The template gets the kegs in this
 * order.
 */
const KEGS = ["small", "medium", "large"].map(size => `queso_keg_${size}_convertible`);

/** What Big Zoz trades, and for how long. */
export class MiniEventBigZozPopupView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("miniEventBigZozPopupView");
  }

  protected override content() {
    const { model } = this.options;
    const item = (type: string) => ownedItem(model, type);
    // Without a spice rack the countdown still gets a record, an empty one.
    const countdown = this.addChild(new DateCountdownView(spiceRackOf(model) ?? {}));
    return bigZozPopup({
      countdown: countdown.render().element,
      kegs: KEGS.map(item),
      exchanged: [item("medium_spice_crafting_item"), item("cork_bark_crafting_item")],
      plants: [item("bloom_spice_medium_convertible"), item("bloom_rubber_plant_convertible")],
      isInArea: isInZeverOzivez(model),
      riverId: globals.objectFactory.getEnvironment("queso_river")?.get("environment_id"),
    });
  }
}
