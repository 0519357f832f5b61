/*
 * Lists the places where the event's cheese can be gathered. The event of the given player names
 * the places, the object factory turns them into environment records, and the template links each
 * one to the map. Without an event there is no content.
 */
import { DUMPLINGS } from "#actions/lunarLantern";
import { globals } from "#globals";
import { lunarNewYearOf } from "#models/events/lunarNewYear";
import type { UserModel } from "#models/UserModel";
import { stockpiles } from "#templates/views/MessageLunarNewYearView";
import { View } from "#ui/View";

/** The places where the lantern is claimed and its cheese is found. */
export class MessageLunarNewYearView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("messageLunarNewYearView");
  }

  protected override content() {
    const event = lunarNewYearOf(this.options.model);
    const { objectFactory } = globals;
    if (!event) return undefined;
    // The empty array makes `flatMap` drop a place that the object factory doesn't know, while the
    // others keep their order.
    const places = event.stockpile_locations.flatMap(
      place => objectFactory.getEnvironment(place)?.attributes ?? [],
    );
    return stockpiles(objectFactory.getItem(DUMPLINGS[0])?.get("name"), places);
  }
}
