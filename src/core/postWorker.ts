import { post } from "#core/post";
import type { Answer } from "#core/postAside";

const aborters = new Map<number, AbortController>();

/** The other end of `postAside`. A message with an id alone aborts that request. */
self.onmessage = async ({ data: { id, url, form } }: MessageEvent) => {
  if (!url) {
    aborters.get(id)?.abort();
    return;
  }
  const aborter = new AbortController();
  aborters.set(id, aborter);
  try {
    answer({ id, reply: await post(url, form, aborter.signal) });
  } catch (error) {
    answer({ id, failure: String(error) });
  }
  aborters.delete(id);
};

const answer = (message: Answer): void => self.postMessage(message);
