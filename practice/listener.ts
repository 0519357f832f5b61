import { join } from "node:path";
import { getRequestListener } from "@hono/node-server";
import { PROJECT } from "./folder";
import { createServer } from "./server";

const players = process.env.PRACTICE_PLAYERS ?? join(PROJECT, "practice/.players");
const server = createServer(players);

/** The practice server in the form of Node's own http server. */
export const listener = getRequestListener(server.fetch, { overrideGlobalObjects: false });
