import { Client } from "#core/Client";
import { sendRequest } from "#core/server/ServerRequest";
import { globals } from "#globals";
import { Analytics } from "#plugins/Analytics";
import { Device } from "#plugins/Device";
import { DynamicLinks } from "#plugins/DynamicLinks";

/** From this version on, iOS wants the player's consent before anything is collected. */
const IOS_CONSENT_VERSION = 14;

/** Tells the makers what brings players to the game. */
export const Attribution = {
  switchAnalytics(): void {
    const version = Number.parseFloat(Device.version);
    Analytics.setEnabled(!(Client.isiOS() && version >= IOS_CONSENT_VERSION));
  },

  /** Tells the server which link opened the app. The answer is ignored. */
  reportDeepLink(): void {
    DynamicLinks.getPending(link => {
      if (link?.deepLink)
        sendRequest(`${globals.callbackurl}api/action/setutmparameters`, {
          data: { deep_link_url: link.deepLink },
        });
    });
  },
};
