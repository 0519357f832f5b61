import { type PostReply, post } from "#core/server/post";

/** A form that `URLSearchParams` has written, and where it goes. */
export interface Request {
  url: string;
  form: string;
}

/** Messages to the worker: a request, the end of one, or the steps of what the game is going to ask for. */
export type Message = (Request & { id: number }) | { id: number } | { ahead: Request[][] };

/** The worker's answer to the request with this id. */
export interface Answer {
  id: number;
  reply?: PostReply;
  failure?: string;
}

/** The requests under way, by their ids. */
const waiting = new Map<number, (answer?: Answer) => void>();
let lastId = 0;
const first = window.firstRequests;
let worker = startWorker();

/** Undefined where the page may not have a worker: it then sends its requests itself. */
function startWorker(): Worker | undefined {
  try {
    const started =
      first?.worker ?? new Worker(new URL("./postWorker.ts", import.meta.url), { type: "module" });
    started.onmessage = ({ data }: MessageEvent<Answer>) => waiting.get(data.id)?.(data);
    started.onerror = () => {
      worker = undefined;
      for (const end of waiting.values()) end();
    };
    return started;
  } catch {
    return undefined;
  }
}

/** Like `post`, but in a worker: reading the long lists of a start would keep an old phone from drawing. */
export async function postAside(
  url: string,
  form: string,
  signal: AbortSignal,
): Promise<PostReply> {
  const address = new URL(url, document.baseURI).href;
  const handshake = takeHandshake(address, form);
  if (handshake) return handshake;
  const sender = worker;
  if (!sender) return post(url, form, signal);
  lastId += 1;
  const id = lastId;
  signal.addEventListener("abort", () => sender.postMessage({ id }));
  sender.postMessage({ id, url: address, form });
  const answer = await new Promise<Answer | undefined>(resolve => waiting.set(id, resolve));
  waiting.delete(id);
  // The worker has failed: the page sends the request itself.
  if (!answer) return post(url, form, signal);
  if (!answer.reply) throw new TypeError(answer.failure);
  return answer.reply;
}

/** The first handshake has left before the game was loaded. A second try is a new request. */
function takeHandshake(url: string, form: string): Promise<PostReply> | undefined {
  const handshake = first?.handshake;
  if (!first || handshake?.url !== url || handshake.form !== form) return undefined;
  first.handshake = undefined;
  return handshake.reply;
}
