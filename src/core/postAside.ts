import { type PostReply, post } from "#core/post";

/** What the thread beside the page's own answers to the request of this number. */
export interface Answer {
  id: number;
  reply?: PostReply;
  failure?: string;
}

/** The requests under way, by their numbers. */
const waiting = new Map<number, (answer?: Answer) => void>();
let lastId = 0;
let worker = startWorker();

/** Where a page may not have a thread beside its own, it does without. */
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

/** As `post`, beside the page's own thread: the lists of a start would keep an old phone from drawing for long. */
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
  // The thread is broken.
  if (!answer) return post(url, form, signal);
  if (!answer.reply) throw new TypeError(answer.failure);
  return answer.reply;
}
