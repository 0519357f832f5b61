import { type PostReply, post } from "#core/post";

/** Where a page may not have a thread beside its own, it does without. */
const startWorker = (): Promise<Worker | undefined> =>
  new Promise(resolve => {
    const worker = new Worker(new URL("./postWorker.ts", import.meta.url), { type: "module" });
    worker.onmessage = () => resolve(worker);
    worker.onerror = () => resolve(undefined);
  }).catch(() => undefined) as Promise<Worker | undefined>;

const starting = typeof Worker === "undefined" ? undefined : startWorker();

/** As `post`, beside the page's own thread: the lists of a start would keep an old phone from drawing for long. */
export async function postAside(
  url: string,
  form: string,
  signal: AbortSignal,
): Promise<PostReply> {
  const worker = starting && (await starting);
  if (!worker) return post(url, form, signal);
  const { port1: port, port2 } = new MessageChannel();
  const stop = () => port.postMessage("stop");
  try {
    return await new Promise<PostReply>((resolve, reject) => {
      port.onmessage = ({ data: { reply, failure } }) =>
        reply ? resolve(reply) : reject(new TypeError(failure));
      signal.addEventListener("abort", stop);
      worker.postMessage({ url: new URL(url, document.baseURI).href, form }, [port2]);
    });
  } finally {
    signal.removeEventListener("abort", stop);
    port.close();
  }
}
