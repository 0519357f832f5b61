import { globals } from "#globals";
import { JET_STREAM } from "#models/EventData";
import { jetStreamBanner, jetStreamOutOfArea } from "#templates/views/campBanners/jetStream";
import type { Banner } from "#views/campBanners/banner";
import { showClosedBox } from "#views/showClosedBox";

export const jetStream: Banner = {
  isOn: events => events[JET_STREAM]?.is_visible ?? false,
  show(events, user) {
    const islands = globals.objectFactory.getEnvironment("floating_islands")?.get("environment_id");
    return user.get("environment_id") === islands
      ? jetStreamBanner(events[JET_STREAM] ?? {})
      : jetStreamOutOfArea(islands);
  },
  taps: { ".jetStreamBannerView__moreInfo": showClosedBox },
};
