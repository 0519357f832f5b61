/*
 * Turns the regions of the player's ghostship event into lists of places for the cruise template,
 * and travels to a place when its button is tapped. The button's data-place attribute links the
 * two halves: the template writes the environment id there and the tap handler passes it on.
 */
import { html } from "lit-html";
import { travel } from "#actions/travel";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { ghostshipOf, regionsOf } from "#models/events/ghostship";
import type { UserModel } from "#models/UserModel";
import { cursedCruise } from "#templates/views/past_events/MessageHalloweenStockpile2017View";
import { View } from "#ui/View";
import { toCountDownString } from "#utils/DateUtil";
import { markup } from "#utils/markup";

/** The places of the ghostships and the haunted places, region by region. */
export class MessageHalloweenStockpile2017View extends View {
  protected override taps = {
    ".travelHere": ({ dataset }: HTMLElement) => this.go(dataset.place),
  };

  constructor(private readonly options: { model: UserModel }) {
    super("halloweenStockpile2017View");
  }

  protected override content() {
    const event = ghostshipOf(this.options.model);
    if (!event) return undefined;
    return cursedCruise(
      Object.entries(regionsOf(event)).map(
        ([key, { name, description, environments, aura_extension }]) => {
          // A null value marks a plain ghostship place, another value a haunted one. From { a:
          // null, b: 3 }, find(true) takes b and find(false) takes a. Ids that the object factory
          // doesn't know vanish, since flatMap flattens the empty array.
          const find = (isHaunted: boolean) =>
            Object.entries(environments)
              .filter(([, haunted]) => (haunted !== null) === isHaunted)
              .flatMap(([id]) => globals.objectFactory.getEnvironment(id)?.attributes ?? []);
          return {
            key,
            name,
            description,
            haunted: find(true),
            ghostships: find(false),
            aura: toCountDownString(aura_extension),
          };
        },
      ),
    );
  }

  private go(id: string | undefined): void {
    // The dataset value may be undefined and an id may be unknown. Without a place the tap does
    // nothing.
    const place = globals.objectFactory.getEnvironment(id);
    if (!place) return;
    travel(place, {
      success: () =>
        showBox(html`You've arrived at the <br>${markup(place.get("name"))}!`, undefined),
    });
  }
}
