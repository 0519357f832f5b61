import { setTimeout } from "node:timers/promises";
import type { MiddlewareHandler } from "hono";
import { getCookie } from "hono/cookie";
import { award } from "./award";
import { Call } from "./call";
import { soundFriendsHorn } from "./features/hunt";
import { Form } from "./protocol";
import { readSettings } from "./settings";
import type { World } from "./world";

/**
 * What a tester lets happen to the player's actions on their way to the server and back. Each meets it once:
 * the same action again is answered at once, as if the player had left the tunnel.
 */
export function onTheWay(openWorld: (catalogue: string) => World): MiddlewareHandler {
  const met = new Set<string>();
  return async (context, next) => {
    const { pathname, search } = new URL(context.req.url);
    const settings = readSettings(search || getCookie(context, "practice"));
    const { lost, late, friend, gift, opened, catalogue } = settings;
    const body = await context.req.text();
    const action = `${opened} ${pathname} ${body}`;
    if (!(lost || late || friend || gift.size > 0) || met.delete(action)) return next();
    met.add(action);

    if (friend || gift.size > 0) {
      const call = new Call({}, new Form(body), settings, openWorld(catalogue));
      if (friend) soundFriendsHorn(call);
      award(call, Object.fromEntries([...gift].map(([type, count]) => [type, Number(count || 1)])));
      call.players.files.write();
    }
    await setTimeout(late * 1000);
    if (lost !== "before") await next();
    // The reply breaks off: browsers send a request again by themselves if nothing at all has come.
    if (lost)
      context.res = new Response("{", { headers: { "content-length": "2", connection: "close" } });
  };
}
