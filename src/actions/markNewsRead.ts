import { type PostOptions, RESTClient } from "#core/RESTClient";

/** Marks the news as read, up to this post. Resolves when that has ended. */
export const markNewsRead = (
  id: number | string,
  answers?: Pick<PostOptions<unknown>, "error">,
): Promise<unknown> =>
  RESTClient.post("action/newsposts", { data: { id }, is_recoverable: true, ...answers }).reply;
