import { DUMPLINGS } from "#actions/lunarLantern";
import { globals } from "#globals";
import { lunarNewYearOf } from "#models/events/lunarNewYear";
import type { UserModel } from "#models/UserModel";
import { stockpiles } from "#templates/views/MessageLunarNewYearView";
import { View } from "#ui/View";
import { toList } from "#utils/ObjectUtil";

/** The places where the lantern is claimed and its cheese is found. */
export class MessageLunarNewYearView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("messageLunarNewYearView");
  }

  protected override content() {
    const event = lunarNewYearOf(this.options.model);
    const { objectFactory } = globals;
    const places = toList(event?.stockpile_locations).flatMap(
      place => objectFactory.getEnvironment(place)?.attributes ?? [],
    );
    return event && stockpiles(objectFactory.getItem(DUMPLINGS[0])?.get("name"), places);
  }
}
