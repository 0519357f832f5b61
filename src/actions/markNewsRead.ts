import { RESTClient } from "#core/RESTClient";

/**
 * Marks the news as read, up to this post. Resolves when that has ended: a failure shows nothing, because the
 * player doesn't wait for it.
 */
export const markNewsRead = (id: number | string): Promise<unknown> =>
  RESTClient.post("action/newsposts", { data: { id }, error: () => {} }).reply;
