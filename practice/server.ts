/*
 * Builds the HTTP server that answers the game's API and draws its pictures. Each feature brings
 * paths with functions, and one shared wrapper reads the settings and the form, runs the function,
 * saves the players and sends the reply. Errors thrown on the way end in one handler, which tells
 * refusals from failures. Pictures take a separate way, without settings or players.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { setTimeout } from "node:timers/promises";
import { type Context, Hono } from "hono";
import { getCookie } from "hono/cookie";
import { Call } from "./call";
import type { Action } from "./feature";
import { features } from "./features";
import { PROJECT } from "./folder";
import { onTheWay } from "./onTheWay";
import { drawPicture } from "./pictures";
import { ERROR, Form, Refusal } from "./protocol";
import { readSettings } from "./settings";
import { makeUserRecord } from "./userRecord";
import { openWorlds } from "./world";

/** The map's pieces, which the app has, too. */
const MAP_TILES = join(PROJECT, "public/assets/map_tiles");

/**
 * An empty code becomes 35, `featureUnavailable`; "100" is sent as 100.
 */
const switchedOff = (code: string) => ({
  error: {
    code: Number(code || ERROR.featureUnavailable),
    message: "This feature is switched off.",
  },
});

/**
 * One more than the number of path parameters: "a/b" gives 1 and "a/:id" gives 2. Only the order
 * of the results matters.
 */
const countGaps = (path: string): number => path.split("/:").length;

/** Makes the game server. `directory` keeps the players. */
export function createServer(directory: string): Hono {
  const openWorld = openWorlds(directory);
  const server = new Hono({ strict: false });

  // The order counts. The user's record is made after `run`, so it shows what the action changed.
  // Files are written last, so an action that throws saves nothing through this call. The delay
  // follows the writing.
  const answer = (path: string, run: Action) => async (context: Context) => {
    const { pathname, search } = new URL(context.req.url);
    const settings = readSettings(search || getCookie(context, "practice"));
    // Turns "/api/action/x/" into "action/x". An empty code still means switched off, hence the
    // comparison with undefined below.
    const code = settings.off.get(pathname.replace(/^\/api\/|\/$/g, ""));
    if (code !== undefined) return context.json(switchedOff(code), 404);
    const form = new Form(await context.req.text());
    const call = new Call(context.req.param(), form, settings, openWorld(settings.catalogue));
    const reply = run(call) ?? {};
    const player = call.getCaller();
    const isWanted = path.startsWith("action/") || form.flag("return_user");
    const told = player && isWanted ? { ...reply, user: makeUserRecord(player, call) } : reply;
    call.players.files.write();
    if (settings.slow) await setTimeout(settings.slow * 1000);
    return context.json(told);
  };
  // Hono runs handlers in the order of their registration, so this has to come before the posts.
  server.use("/api/action/*", onTheWay(openWorld));
  const paths = features.flatMap(feature => Object.entries(feature.paths));
  // A whole path goes before a pattern that it fits.
  for (const [path, run] of paths.sort(([one], [other]) => countGaps(one) - countGaps(other)))
    server.post(`/api/${path}`, answer(path, run));

  // Has to stand before the general picture route, which would match these addresses too.
  server.get("/images/map/tiles/:name{\\d+\\.jpg}", context =>
    context.body(readFileSync(join(MAP_TILES, context.req.param("name"))), 200, {
      "content-type": "image/jpeg",
      "cache-control": "max-age=3600",
    }),
  );
  // For a .php address the query is part of what names the picture.
  server.get("/images/*", context => {
    const { pathname, search } = new URL(context.req.url);
    return sendPicture(context, pathname.endsWith(".php") ? pathname + search : pathname);
  });
  server.get("/profilepicture.php", context =>
    sendPicture(context, `/images/hunter/${context.req.query("sn_user_id")}.svg`),
  );

  // `sendPicture` ends here as well when there is no drawing.
  server.notFound(context => {
    const message = `The practice server doesn't know ${context.req.path} yet.`;
    return context.json({ error: { code: ERROR.featureUnavailable, message } }, 400);
  });
  server.onError((error, context) => {
    if (error instanceof Refusal)
      return context.json({ error: { code: error.code, message: error.message } }, 400);
    console.error(error);
    return context.json({ error: { code: 0, message: String(error) } }, 500);
  });
  return server;
}

/**
 * A browser takes in each svg like a small page of its own, unlike the pictures of a real server. So a
 * measurement can name a png that stands for all pictures. With "blank" they are empty, for tests that look
 * at none.
 */
const { PRACTICE_PICTURE } = process.env;

async function sendPicture(context: Context, path: string): Promise<Response> {
  if (PRACTICE_PICTURE && PRACTICE_PICTURE !== "blank")
    return context.body(readFileSync(PRACTICE_PICTURE), 200, { "content-type": "image/png" });
  const picture = await drawPicture(path);
  if (!picture) return context.notFound();
  // Keeps the opening svg tag with its attributes and drops the content.
  const content = PRACTICE_PICTURE ? picture.replace(/(<svg[^>]*>).*/s, "$1</svg>") : picture;
  return context.body(content, 200, {
    "content-type": "image/svg+xml",
    "cache-control": "max-age=3600",
  });
}
