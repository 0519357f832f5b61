import { type PostReply, post } from "#core/server/post";
import type { Answer, Message, Request } from "#core/server/postAside";

const aborters = new Map<number, AbortController>();

/** Requests that have left before the game asked for them, by address and form. */
const ahead = new Map<string, Promise<PostReply>>();

/** The other end of `postAside`. */
self.onmessage = ({ data }: MessageEvent<Message>) => {
  // The game hears of a failure when it takes the reply.
  if ("ahead" in data) sendAhead(data.ahead).catch(() => {});
  else if ("url" in data) send(data);
  else aborters.get(data.id)?.abort();
};

async function send({ id, url, form }: Request & { id: number }): Promise<void> {
  const aborter = new AbortController();
  aborters.set(id, aborter);
  try {
    answer({ id, reply: await (takeAhead({ url, form }) ?? post(url, form, aborter.signal)) });
  } catch (error) {
    answer({ id, failure: String(error) });
  }
  aborters.delete(id);
}

const answer = (message: Answer): void => self.postMessage(message);

/** Each step leaves when the one before it has answered. */
async function sendAhead(steps: Request[][]): Promise<void> {
  for (const step of steps) {
    const replies = step.map(request => {
      const reply = post(request.url, request.form);
      ahead.set(keyOf(request), reply);
      return reply;
    });
    if (!(await Promise.all(replies)).every(({ ok }) => ok)) return;
  }
}

/** The reply to a request that has left ahead. It can be taken once: a second try is a new request. */
function takeAhead(request: Request): Promise<PostReply> | undefined {
  const reply = ahead.get(keyOf(request));
  ahead.delete(keyOf(request));
  return reply;
}

const keyOf = ({ url, form }: Request): string => `${url} ${form}`;
