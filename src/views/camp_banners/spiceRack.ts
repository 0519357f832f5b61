/*
 * Places a ready-made view in the banner while the player has the event's data and the event year
 * isn't over.
 */
import { isEventYearOver } from "#core/server/eventYear";
import { spiceRackOf } from "#models/events/spiceRack";
import type { Banner } from "#views/camp_banners/banner";
import { MiniEventBigZozBannerView } from "#views/MiniEventBigZozBannerView";

export const spiceRack: Banner = {
  isOn: user => spiceRackOf(user) !== undefined && !isEventYearOver(),
  show: (model, place) => place(new MiniEventBigZozBannerView({ model })),
};
