import { globals } from "#globals";
import type { JetStream } from "#models/events/jetStream";
import { jetStreamGuide } from "#templates/views/MessageJetStreamHelpPopupView";
import { View } from "#ui/View";
import { now } from "#utils/DateUtil";

const MINUTE = 60_000;

/** How the wind of the sky islands is used, and how long it still blows. */
export class MessageJetStreamHelpPopupView extends View {
  constructor(private readonly options: { model: JetStream }) {
    super("messageJetStreamHelpPopup");
  }

  protected override content() {
    const { js_formatted_date, bonus_cells_looted } = this.options.model;
    const wind = globals.objectFactory.getItem("bottled_wind_stat_item")?.attributes;
    return jetStreamGuide({ timeLeft: readTimeLeft(js_formatted_date), bonus_cells_looted, wind });
  }
}

/**
 * The two largest units of the time that is left: days and hours, or hours and minutes. Both are 0 when the
 * end has passed, or isn't known.
 */
function readTimeLeft(end: string): [large: string, small: string] {
  const minutes = Math.floor(Math.max(0, Date.parse(end) - now().getTime() || 0) / MINUTE);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  return days > 0 ? [`${days}d`, `${hours % 24}h`] : [`${hours}h`, `${minutes % 60}m`];
}
