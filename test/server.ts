/** The game server as a unit test plays it: it gives the answers it was told and notes what it was sent. */

export interface SentRequest {
  /** The path after "api/"; the whole address when the request went elsewhere. */
  path: string;
  /** The form as it was meant: `name[inner]` is a record again, `name[]` a list. */
  fields: Record<string, unknown>;
}

type Reply = object | string | ((request: SentRequest) => unknown);
type Answer = { reply: Reply; status: number };

/** The requests that the test has sent, the latest last. */
export const requests: SentRequest[] = [];

/** A reply that never comes. */
export const silence = new Promise<never>(() => {});

/** A reply that is lost on its way, since the connection fails. */
export function loseAnswer(): never {
  throw new TypeError("The connection is gone");
}

const answers = new Map<string, Answer>();
const unexpected: string[] = [];

/**
 * Answers every request to `path` from now on. A text goes out as it is, everything else as JSON.
 * A function is asked at each request; when it throws, the connection fails (see `loseAnswer`).
 */
export function answer(path: string, reply: Reply, { status = 200 } = {}): void {
  answers.set(path, { reply, status });
}

/** Forgets everything; returns the paths that were asked for and had no answer. */
export function resetServer(): string[] {
  answers.clear();
  requests.length = 0;
  return unexpected.splice(0);
}

/** Stands in for the page's `fetch`. */
export async function answerFetch(
  input: RequestInfo | URL,
  { body, signal }: RequestInit = {},
): Promise<Response> {
  const address = input instanceof Request ? input.url : String(input);
  const path = address.replace(/^.*?\/api\/(.*?)\/?$/, "$1");
  const request = { path, fields: decodeForm(new URLSearchParams(String(body ?? ""))) };
  requests.push(request);

  const known = answers.get(path);
  if (!known) {
    unexpected.push(path);
    throw new TypeError(`The test gives no answer to "${path}"`);
  }
  const { reply, status } = known;
  const aborted = new Promise<never>((_, reject) => {
    signal?.addEventListener("abort", () => reject(signal.reason));
  });
  const content = await Promise.race([
    typeof reply === "function" ? reply(request) : reply,
    aborted,
  ]);
  return typeof content === "string"
    ? new Response(content, { status })
    : Response.json(content, { status });
}

function decodeForm(form: URLSearchParams): SentRequest["fields"] {
  const fields: SentRequest["fields"] = {};
  for (const [name, value] of form) {
    const keys = name.replaceAll("]", "").split("[");
    const last = keys.pop() ?? "";
    let place = fields;
    for (const [index, key] of keys.entries()) {
      const isList = last === "" && index === keys.length - 1;
      place[key] ??= isList ? [] : {};
      place = place[key] as typeof fields;
    }
    if (Array.isArray(place)) place.push(value);
    else place[last] = value;
  }
  return fields;
}
