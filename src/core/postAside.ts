import { type PostReply, post } from "#core/post";

let worker = startWorker();

/** Where a page may not have a thread beside its own, it does without. */
function startWorker(): Worker | undefined {
  try {
    return new Worker(new URL("./postWorker.ts", import.meta.url), { type: "module" });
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
  if (!worker) return post(url, form, signal);
  const sender = worker;
  const { port1: port, port2 } = new MessageChannel();
  const stop = () => port.postMessage("stop");
  let onBroken = () => {};
  try {
    return await new Promise<PostReply>((resolve, reject) => {
      port.onmessage = ({ data: { reply, failure } }) =>
        reply ? resolve(reply) : reject(new TypeError(failure));
      signal.addEventListener("abort", stop);
      onBroken = () => {
        worker = undefined;
        resolve(post(url, form, signal));
      };
      sender.addEventListener("error", onBroken);
      sender.postMessage({ url: new URL(url, document.baseURI).href, form }, [port2]);
    });
  } finally {
    sender.removeEventListener("error", onBroken);
    signal.removeEventListener("abort", stop);
    port.close();
  }
}
