/*
 * Shows the jet stream banner to users on the floating islands and another one elsewhere, which
 * receives the islands' id. The event must be marked visible.
 */
import { globals } from "#globals";
import { eventsOf, JET_STREAM } from "#models/EventData";
import { jetStreamBanner, jetStreamOutOfArea } from "#templates/views/campBanners/jetStream";
import type { Banner } from "#views/campBanners/banner";
import { openPopup } from "#views/openPopup";

export const jetStream: Banner = {
  isOn: events => events[JET_STREAM]?.is_visible ?? false,
  show(events, user) {
    const islands = globals.objectFactory.getEnvironment("floating_islands")?.get("environment_id");
    return user.get("environment_id") === islands
      ? jetStreamBanner(events[JET_STREAM] ?? {})
      : jetStreamOutOfArea(islands);
  },
  taps: {
    ".jetStreamBannerView__moreInfo": user =>
      openPopup(async () => {
        // Imported on tap, so the help popup's code stays out of the initial load.
        const { MessageJetStreamHelpPopupView } = await import(
          "#views/MessageJetStreamHelpPopupView"
        );
        return new MessageJetStreamHelpPopupView({ model: eventsOf(user)[JET_STREAM] ?? {} });
      }),
  },
};
