import { Client, WEB_STORE } from "#core/Client";
import { credentialsFor } from "#core/server/credentials";
import { encodeForm, type Fields } from "#core/server/form";
import { HANDSHAKE, type InfoReply, PLAYER, protocolFields } from "#core/server/handshake";
import { type PostReply, post } from "#core/server/post";
import type { Message, Request } from "#core/server/postAside";
import { catalogueSources } from "#factories/catalogueSources";
import { globals } from "#globals";
import { nativeRuntime } from "#plugins/NativeRuntime";
import { chooseServer } from "#start/chooseServer";

/*
 * Stands in the head of a built web page: before the game itself starts, the server is asked for
 * the handshake, then for the catalogue, then for the player, each when the one before has answered.
 * The game goes the same way a little later and finds these requests under way.
 */

/** The scripts of the worker and of the game, by their names in the build. */
declare const WORKER: string;
declare const GAME: string;

/** Milliseconds until a player who waits for the server is shown the first box. */
const PATIENCE = 200;

declare global {
  interface Window {
    firstRequests?: {
      worker: Worker | undefined;
      handshake: (Request & { reply: Promise<PostReply> }) | undefined;
    };
  }
}

/**
 * Sends the first requests. Ends when the worker knows how to go on, or when there is nothing to go on with.
 */
async function sendFirstRequests(): Promise<void> {
  chooseServer();
  const handshake = write("info", HANDSHAKE);
  // The page sends the handshake itself, because the worker is not there yet.
  const reply = post(handshake.url, handshake.form);
  const worker = new Worker(WORKER, { type: "module" });
  const first: Window["firstRequests"] = { worker, handshake: { ...handshake, reply } };
  window.firstRequests = first;
  worker.onerror = () => {
    first.worker = undefined;
  };
  // The game hears of a failure when it takes the reply.
  const { ok, text } = await reply.catch(() => ({ ok: false, text: "" }));
  if (ok) worker.postMessage({ ahead: writeSteps(JSON.parse(text)) } satisfies Message);
}

/**
 * Loads the game only after the handshake, whose reply would have to wait for the game's start. The long
 * lists travel meanwhile.
 */
async function loadGame(): Promise<void> {
  if (!nativeRuntime && window.Worker)
    await Promise.race([
      sendFirstRequests().catch(() => {}),
      new Promise(resolve => setTimeout(resolve, PATIENCE)),
    ]);
  await untilParsed();
  const script = document.createElement("script");
  script.type = "module";
  script.src = GAME;
  script.onerror = showOffline;
  document.head.append(script);
}

async function untilParsed(): Promise<void> {
  if (document.readyState === "loading")
    await new Promise(resolve => document.addEventListener("DOMContentLoaded", resolve));
}

/** For whoever has the page, but no connection to fetch the game. Who is merely slow doesn't read it. */
function showOffline(): void {
  const box = document.querySelector<HTMLTemplateElement>("#offline")?.content;
  box?.querySelector("button")?.addEventListener("click", () => location.reload());
  if (box) document.getElementById("app")?.prepend(box);
}

function writeSteps({ game_version }: InfoReply): Request[][] {
  const fields = protocolFields(game_version, Client.identify(), null);
  const catalogue = catalogueSources(WEB_STORE).map(([, path]) => write(`get/${path}`, fields));
  return [catalogue, [write(PLAYER, { ...fields, login_token: globals.loginToken })]];
}

function write(path: string, fields: Fields): Request {
  const url = `${globals.callbackurl}api/${path}`;
  return { url, form: encodeForm({ ...fields, ...credentialsFor(url) }).toString() };
}

/** Without the page's own css, which is the first of all, nobody can play. Each screen looks after its own. */
async function checkStyle({ target }: Event): Promise<void> {
  if (target !== document.querySelector('[rel="stylesheet"]')) return;
  await untilParsed();
  showOffline();
  // The game would lie over the button.
  document.querySelector(".appContent")?.setAttribute("hidden", "");
}

document.addEventListener("error", checkStyle, true);
loadGame();
