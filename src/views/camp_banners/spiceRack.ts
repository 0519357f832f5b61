import { isEventYearOver } from "#core/server/eventYear";
import { BIG_ZOZ_SPICE_RACK } from "#models/EventData";
import type { Banner } from "#views/camp_banners/banner";
import { MiniEventBigZozBannerView } from "#views/MiniEventBigZozBannerView";

export const spiceRack: Banner = {
  isOn: events => events[BIG_ZOZ_SPICE_RACK] != null && !isEventYearOver(),
  show: (_events, model, place) => place(new MiniEventBigZozBannerView({ model })),
};
