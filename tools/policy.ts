import type { Plugin } from "vite";
import { settings } from "../settings.ts";

/** Lets the page talk to the servers of `settings.ts` besides its own: its security policy names each of them. */
export const policy: Plugin = {
  name: "policy",
  transformIndexHtml(html) {
    const { callbackurl, alternateCallbackurl, eventTrackerUrl } = settings;
    const servers = [callbackurl, alternateCallbackurl, eventTrackerUrl]
      .filter(Boolean)
      .map(address => new URL(address).origin);
    return html.replace(
      "connect-src 'self'",
      ["connect-src 'self'", ...new Set(servers)].join(" "),
    );
  },
};
