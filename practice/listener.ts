import { join } from "node:path";
import { getRequestListener } from "@hono/node-server";
import { createServer } from "./server";

const players = process.env.PRACTICE_PLAYERS ?? join(import.meta.dirname, ".players");
const server = createServer(players);

/** The practice server in the form of Node's own http server. */
export const listener = getRequestListener(server.fetch, { overrideGlobalObjects: false });
