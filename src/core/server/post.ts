/** A reply, read to its end. */
export interface PostReply {
  ok: boolean;
  status: number;
  statusText: string;
  contentType: string;
  text: string;
}

/** Posts a form that `URLSearchParams` has written. */
export async function post(url: string, form: string, signal?: AbortSignal): Promise<PostReply> {
  const body = new URLSearchParams(form);
  const response = await fetch(url, { method: "POST", body, signal });
  return {
    ok: response.ok,
    status: response.status,
    statusText: response.statusText,
    contentType: response.headers.get("content-type") ?? "",
    text: await response.text(),
  };
}
