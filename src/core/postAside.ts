import { type PostReply, post } from "#core/post";

/** What the worker answers to the request with this id. */
export interface Answer {
  id: number;
  reply?: PostReply;
  failure?: string;
}

/** The requests under way, by their ids. */
const waiting = new Map<number, (answer?: Answer) => void>();
let lastId = 0;
let worker = startWorker();

/** Undefined where the page may not have a worker: it then sends its requests itself. */
function startWorker(): Worker | undefined {
  try {
    const started = new Worker(new URL("./postWorker.ts", import.meta.url), { type: "module" });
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
  const sender = worker;
  if (!sender) return post(url, form, signal);
  lastId += 1;
  const id = lastId;
  signal.addEventListener("abort", () => sender.postMessage({ id }));
  sender.postMessage({ id, url: new URL(url, document.baseURI).href, form });
  const answer = await new Promise<Answer | undefined>(resolve => waiting.set(id, resolve));
  waiting.delete(id);
  // The worker has failed.
  if (!answer) return post(url, form, signal);
  if (!answer.reply) throw new TypeError(answer.failure);
  return answer.reply;
}
