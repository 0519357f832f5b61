import { Client, WEB_STORE } from "#core/Client";
import { credentialsFor } from "#core/credentials";
import { encodeForm, type Fields } from "#core/form";
import { HANDSHAKE, type InfoReply, protocolFields } from "#core/handshake";
import { type PostReply, post } from "#core/post";
import type { Message, Request } from "#core/postAside";
import { catalogueSources } from "#factories/catalogueSources";
import { globals } from "#globals";
import { nativeRuntime } from "#plugins/NativeRuntime";
import { chooseServer } from "#start/chooseServer";

/*
 * Stands in the head of a built web page: while the game itself is still loading, the server is asked for
 * the handshake, then for the catalogue, then for the player, each when the one before has answered.
 * The game goes the same way a little later and finds these requests under way.
 */

/** The worker's script, by its name in the build. */
declare const WORKER: string;

declare global {
  interface Window {
    firstRequests?: {
      worker: Worker | undefined;
      handshake: (Request & { reply: Promise<PostReply> }) | undefined;
      /** The worker has been told how to go on, or there is nothing to go on with. */
      areUnderWay: Promise<void>;
    };
  }
}

if (!nativeRuntime && window.Worker) {
  chooseServer();
  const handshake = write("info", HANDSHAKE);
  // The page sends this one itself, because the worker is not there yet.
  const reply = post(handshake.url, handshake.form);
  const worker = new Worker(WORKER, { type: "module" });
  const goOn = ({ ok, text }: PostReply): void => {
    if (ok) worker.postMessage({ ahead: writeSteps(JSON.parse(text)) } satisfies Message);
  };
  const first: Window["firstRequests"] = {
    worker,
    handshake: { ...handshake, reply },
    // Of a failure hears the game, which takes the reply.
    areUnderWay: reply.then(goOn, () => {}),
  };
  window.firstRequests = first;
  worker.onerror = () => {
    first.worker = undefined;
  };
}

function writeSteps({ game_version }: InfoReply): Request[][] {
  const fields = protocolFields(game_version, Client.identify(), null);
  const catalogue = catalogueSources(WEB_STORE).map(([, path]) => write(`get/${path}`, fields));
  return [catalogue, [write("get/user/me", { ...fields, login_token: globals.loginToken })]];
}

function write(path: string, fields: Fields): Request {
  const url = `${globals.callbackurl}api/${path}`;
  return { url, form: encodeForm({ ...fields, ...credentialsFor(url) }).toString() };
}
