import { credentialsFor } from "#core/server/credentials";
import { encodeForm, type Fields } from "#core/server/form";
import { postAside } from "#core/server/postAside";
import { globals } from "#globals";

/** The request as its callbacks see it. Status 0: no reply came, and `statusText` says why. */
export interface ServerRequest {
  /** Requests are numbered as they leave: a reply tells how things stood no earlier than that. */
  number: number;
  /** The login with which the request left. Another player may be logged in when the reply comes. */
  loginToken: string | null;
  status: number;
  statusText: string;
  responseText: string;
  contentType: string;
  abort(): void;
}

export interface RequestOptions<Reply> {
  data?: Fields;
  /** Milliseconds. */
  timeout?: number;
  /** Hands over the reply as text, without parsing it. */
  isText?: boolean;
  success?: (reply: Reply, statusText: string, request: ServerRequest) => void;
  error?: (request: ServerRequest, statusText: string, thrown: string) => void;
}

const DEFAULT_TIMEOUT = 18_000;

/** HTTP statuses with which a gateway answers in place of the server, which is down or too slow. */
export const GATEWAY_STATUSES = [502, 503, 504];

/** Fields that every request carries; a request's own field of the same name wins. */
export const requestDefaults: Fields = {};

/** Requests under way. */
export const xhrPool = {
  requests: new Set<ServerRequest>(),
  abortAll(): void {
    for (const request of [...xhrPool.requests]) request.abort();
  },
};

let numSent = 0;
export const countSent = (): number => numSent;

/** Posts a form and reads the reply as JSON. Every request to a server goes through here. */
export function sendRequest<Reply>(url: string, options: RequestOptions<Reply>): ServerRequest {
  const aborter = new AbortController();
  const request: ServerRequest = {
    number: ++numSent,
    loginToken: globals.loginToken,
    status: 0,
    statusText: "",
    responseText: "",
    contentType: "",
    abort: () => giveUp("abort"),
  };
  /** Ends the request. Returns false if it had ended before. */
  const end = (): boolean => {
    clearTimeout(timer);
    return xhrPool.requests.delete(request);
  };
  const giveUp = (reason: string): void => {
    if (!end()) return;
    aborter.abort();
    request.statusText = reason;
    options.error?.(request, reason, reason);
  };
  const timer = setTimeout(giveUp, options.timeout ?? DEFAULT_TIMEOUT, "timeout");
  const fields = { ...requestDefaults, ...options.data, ...credentialsFor(url) };
  const form = encodeForm(fields).toString();

  const ask = async (): Promise<Reply> => {
    const { ok, text, ...reply } = await postAside(url, form, aborter.signal);
    Object.assign(request, reply, { responseText: text });
    if (!ok) throw new Error(reply.statusText);
    if (options.isText) return text as Reply;
    // A reply of null counts as a record without any field.
    return JSON.parse(text) ?? {};
  };
  /** Callbacks run outside the promise, so that one that throws is an error of the page like any other. */
  const answer = (callBack: () => void): void => {
    if (end()) queueMicrotask(callBack);
  };

  xhrPool.requests.add(request);
  ask().then(
    reply => answer(() => options.success?.(reply, "success", request)),
    error => {
      request.statusText ||= "error";
      answer(() => options.error?.(request, "error", String(error)));
    },
  );
  return request;
}
