import { post } from "#core/post";

/** The other end of `postAside`. Each request has a port of its own: anything that comes through it ends the request. */
self.onmessage = async ({ data: { url, form }, ports: [port] }: MessageEvent) => {
  const aborter = new AbortController();
  port?.addEventListener("message", () => aborter.abort());
  port?.start();
  try {
    port?.postMessage({ reply: await post(url, form, aborter.signal) });
  } catch (error) {
    port?.postMessage({ failure: String(error) });
  }
};
