/*
 * Shows the Jet Stream banner while the event is visible, and picks its form by where the player
 * is: the stream's state on the islands, an invitation to travel elsewhere. The help popup's code
 * is loaded on a tap.
 */
import { globals } from "#globals";
import { jetStreamOf, readJetStream } from "#models/events/jetStream";
import { jetStreamBanner, jetStreamOutOfArea } from "#templates/views/camp_banners/jetStream";
import { openPopup } from "#ui/openPopup";
import type { Banner } from "#views/camp_banners/banner";

const ISLANDS = "floating_islands";

export const jetStream: Banner = {
  isOn: user => Boolean(jetStreamOf(user)?.is_visible),
  show(user) {
    const event = jetStreamOf(user);
    if (event && user.getPlaceType() === ISLANDS) return jetStreamBanner(event);
    return jetStreamOutOfArea(globals.objectFactory.getEnvironment(ISLANDS)?.get("environment_id"));
  },
  taps: {
    ".jetStreamBannerView__moreInfo": user =>
      openPopup(async () => {
        const { MessageJetStreamHelpPopupView } = await import(
          "#views/MessageJetStreamHelpPopupView"
        );
        // The event is read anew at the tap; if it is gone by then, a model read from an empty
        // record takes its place.
        return new MessageJetStreamHelpPopupView({ model: jetStreamOf(user) ?? readJetStream({}) });
      }),
  },
};
