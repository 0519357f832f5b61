import type { Plugin } from "vite";
import { settings } from "../settings.ts";

/** Writes the servers of `settings.ts` into the page's security policy, so that the page may talk to them. */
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
