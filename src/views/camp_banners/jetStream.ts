import { globals } from "#globals";
import { eventsOf, JET_STREAM } from "#models/EventData";
import { jetStreamBanner, jetStreamOutOfArea } from "#templates/views/camp_banners/jetStream";
import { openPopup } from "#ui/openPopup";
import type { Banner } from "#views/camp_banners/banner";

const ISLANDS = "floating_islands";

export const jetStream: Banner = {
  isOn: events => events[JET_STREAM]?.is_visible ?? false,
  show(events, user) {
    if (user.getPlaceType() === ISLANDS) return jetStreamBanner(events[JET_STREAM] ?? {});
    return jetStreamOutOfArea(globals.objectFactory.getEnvironment(ISLANDS)?.get("environment_id"));
  },
  taps: {
    ".jetStreamBannerView__moreInfo": user =>
      openPopup(async () => {
        const { MessageJetStreamHelpPopupView } = await import(
          "#views/MessageJetStreamHelpPopupView"
        );
        return new MessageJetStreamHelpPopupView({ model: eventsOf(user)[JET_STREAM] ?? {} });
      }),
  },
};
